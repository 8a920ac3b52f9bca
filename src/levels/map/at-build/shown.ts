/*
 * Turns a finished village into lines of plain text. For each type it gives a heading, then for
 * each item its question with the answer, its options as translated where there are any, and its
 * explanation. `answersOf` picks the form of the answer by the type of the item, while the French
 * and English are found by the item's place in its list.
 */
import type { LevelMapItemRecord } from '../level-data';
import type { MadeVillage } from './village';

function answersOf(item: LevelMapItemRecord): string {
  const marked = (texts: string[], right: number[]) =>
    texts.map((text, i) => (right.includes(i) ? `[${text}]` : text)).join(' / ');
  switch (item.type) {
    case 'dictation':
      return `${item.answer} / ${item.alt.join(' / ')} (${item.hint})`;
    case 'sort':
      return `${item.blocks.join(' ')} → ${item.speak}`;
    case 'findErr':
      return marked(
        item.tokens.map(({ t }) => t),
        [item.ans],
      );
    case 'illSent':
      return `${item.sentence} ${item.valid ? '✓' : '✗'}`;
    default:
      // `ans` may be one index or a list of them; wrapping and flattening lets `marked` treat both
      // alike.
      return marked(item.opts, [item.ans].flat());
  }
}

/** Every question of a village as a learner gets it, the right answer in brackets, and its explanation. */
export const shownQuestions = ({ v, bank, french, english }: MadeVillage): string[] =>
  Object.entries(bank).flatMap(([type, items]) => [
    `\n${v} ${type}`,
    ...items.flatMap((item, i) => {
      const { word, trans, def, tip } = item.ex;
      const own = french[item.type][i]!;
      const translated = english[item.type][i]!.opts ?? own.opts;
      return [
        `${i + 1}. ${item.type === 'read' ? `${item.passage} ` : ''}${'q' in item ? item.q : ''}  ${answersOf(item)}`,
        ...(translated ? [`   ${(own.opts ?? translated).join(' / ')}`] : []),
        `   ${word} | ${own.trans} | ${trans} | ${def} | ${tip}`,
      ];
    }),
  ]);
