/** The questions of plain texts, before they take the form of their exam. */
import type { Explanation } from '../paper-format';
import { type BlockPlan, groupsIn, type KindName } from './kinds';
import { gapsIn, unmarked, withGaps } from './marks';
import type { Block, Written } from './written';

export type Item = {
  kind: KindName;
  /** What is heard or read, a paragraph or a turn each line. The gap that is asked for is ____, others have their numbers. */
  text: string;
  ask: string;
  /** Answers with the right one first, parts in their order, or a model. */
  answers: string[];
  /** The words of the text that prove the answer. */
  proofs: string[];
};

const lined = (text: string) => text.replaceAll(' / ', '\n').replace(/ (?=[男女AB]：)/g, '\n');

function itemOf(kind: KindName, text: string, fields: string[], proofs: string[] = []): Item {
  const [first = '', ...others] = fields;
  const isAsked = kind === 'asked' || kind === 'judged';
  return {
    kind,
    text: kind === 'use' || kind === 'clauses' || kind === 'words' ? text : lined(text),
    ask: isAsked ? first : '',
    answers: kind === 'clauses' || kind === 'words' ? text.split(' / ') : isAsked ? others : fields,
    proofs,
  };
}

function itemsAbout(group: Written[], kind: KindName): Item[] {
  const { text, proofs } = unmarked(group[0]!.text);
  if (kind !== 'gaps') return group.map(({ fields }, i) => itemOf(kind, text, fields, proofs[i]));
  return gapsIn(text).map((words, i) => {
    const shown = withGaps(text, (_, place) => (place === i ? '____' : `（${place + 1}）`));
    return itemOf(kind, shown, words, proofs[i]);
  });
}

export const itemsOf = (block: Block, plan: BlockPlan): Item[] =>
  groupsIn(block, plan).flatMap((group) => itemsAbout(group, plan.kind));

/** Quotes what proves an answer, or gives the whole sentence where there is nothing to quote. */
export function explained({ kind, answers, proofs }: Item, isHeard: boolean): Explanation {
  const isOrder = kind === 'words' || kind === 'clauses';
  const said = (isOrder ? [answers.join(kind === 'words' ? '' : '，')] : proofs).map((words) =>
    words.replace(/[，。；：]$/, ''),
  );
  const [zh, en, fr] = isOrder
    ? ['正确的顺序是', 'In order', 'Dans l’ordre']
    : isHeard
      ? ['听到的是', 'One hears', 'On entend']
      : ['原文说', 'The text says', 'Le texte dit'];
  return {
    zh: `${zh}：${said.map((words) => `“${words}”`).join('、')}。`,
    en: `${en}: ${said.map((words) => `“${words}”`).join(', ')}.`,
    fr: `${fr} : ${said.map((words) => `« ${words} »`).join(', ')}.`,
  };
}
