/** The cards of the quick practice, made from the base of words. */
import { shuffled } from '@/lib/chance';
import { partsOf } from '@/questions/explained';
import { levels, rank } from '@/syllabus/at-build/official';
import { stored } from '@/syllabus/at-build/stored';
import { generators, poolOf } from '@/syllabus/items';
import { diceOf } from '@/syllabus/items/item';
import type { Pool } from '@/syllabus/items/pool';
import { addQuickItems, type QuickItem } from '../quick/data';
import { practiceTextsOf, writtenLevels } from './files';
import { wordsOf } from './words';

/** So many cards of each kind last for a while, and are there at once. */
const most = 150;

function cardsOf(pool: Pool): Record<string, QuickItem[]> {
  const [fr, en] = (['fr', 'en'] as const).map((reader) => wordsOf(pool, reader));
  const english = new Map(en!.map((word) => [word.text, word]));
  /** All readings of words that are equally long. */
  const readings = new Map<number, Set<string>>();
  for (const { text, pinyin } of new Map(fr!.map((word) => [word.text, word])).values())
    readings.set(text.length, (readings.get(text.length) ?? new Set()).add(pinyin));

  const vocab = fr!.flatMap((word): QuickItem[] => {
    const twin = english.get(word.text)!;
    if (word.others.length < 3) return [];
    const options = shuffled([word.meaning, ...word.others.map(([, meaning]) => meaning)], diceOf(word.text));
    const inEnglish = new Map([
      [word.meaning, twin.meaning],
      ...word.others.map(([, meaning], i) => [meaning, twin.others[i]![1]] as const),
    ]);
    return [
      {
        q: word.text,
        opts: options.map((meaning) => ({ fr: meaning, en: inEnglish.get(meaning)! })),
        ans: options.indexOf(word.meaning),
        speak: word.text,
        explain: {
          word: word.text,
          trans: { fr: word.meaning, en: twin.meaning },
          def: '',
          gram: word.pinyin,
          tip: '',
        },
      },
    ];
  });

  const reading = fr!.flatMap((word): QuickItem[] => {
    const others = [...readings.get(word.text.length)!].filter((own) => own !== word.pinyin);
    const wrong = shuffled(others, diceOf(`${word.text}p`)).slice(0, 3);
    if (wrong.length < 3 || /[/（]/.test(word.pinyin)) return [];
    const opts = shuffled([word.pinyin, ...wrong], diceOf(`${word.text}q`));
    const [card] = vocab.filter(({ q }) => q === word.text);
    return card ? [{ ...card, opts, ans: opts.indexOf(word.pinyin) }] : [];
  });

  const sentence = generators.read_cloze_pick(pool).flatMap((question): QuickItem[] => {
    const [item, twin] = [question('fr')!, question('en')!];
    const { materials, options = [], correct, words } = item;
    const [material] = materials;
    if (!material || !('text' in material)) return [];
    const { zh, pinyin: read, meaning } = partsOf(item.analysis.text);
    const trans = { fr: meaning, en: partsOf(twin.analysis.text).meaning };
    return [
      {
        q: material.text,
        opts: options.map(({ content }) => content),
        ans: options.findIndex(({ key }) => key === correct),
        speak: zh,
        explain: { word: words[0]!, trans, def: zh, gram: read, tip: '' },
      },
    ];
  });

  const some = (cards: QuickItem[], seed: string) => shuffled(cards, diceOf(seed)).slice(0, most);
  return { vocab: some(vocab, 'v'), pinyin: some(reading, 'p'), sentence: some(sentence, 's') };
}

/** A script for each written level. */
export const quickScripts = (): Record<string, string> =>
  Object.fromEntries(
    levels.flatMap((level) => {
      const number = String(rank(level));
      if (!writtenLevels()[number]) return [];
      const cards = stored(import.meta.url, `quick-${level}`, practiceTextsOf(level), () =>
        cardsOf(poolOf(level)),
      );
      return [[number, `(${addQuickItems})(${JSON.stringify(number)},${JSON.stringify(cards)});`]];
    }),
  );
