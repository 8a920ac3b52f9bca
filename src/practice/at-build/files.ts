/** The files that the runner fetches. */
import { combined } from '@/lib/combined';
import { grouped } from '@/lib/grouped';
import { partsOf } from '@/questions/explained';
import { type Level, levels, officialWords, rank, wordByNumber } from '@/syllabus/base/official';
import { ofGroups, ofOne, poolOf, questionsAbout } from '@/syllabus/items';
import type { LiteQuestionRecord, Reader } from '@/syllabus/items/item';
import type { Pool } from '@/syllabus/items/pool';
import type { Item } from '../item';
import { createPack } from '../pack';
import { errorItems } from './errors';
import { grammarQuestions } from './grammar';
import { madeOf } from './parts';
import { folderOf, forReaders } from './readers';
import { spokenAndDrawn } from './spoken-and-drawn';
import { inOrder } from './words';

/** The words that share a file of items: enough for a series, and quickly there on a phone. */
const together = 50;

/** Into how many files the items of each level go. */
export const itemFiles: Record<string, number> = Object.fromEntries(
  levels.map((level) => {
    const { length } = officialWords.filter((word) => word.level === level);
    return [rank(level), Math.ceil(length / together)];
  }),
);

const gap: Record<Reader, string> = {
  fr: 'Choisissez le mot qui manque',
  en: 'Choose the missing word',
  all: '选择正确的词填进空格',
};

/** What a sentence with a gap means stands below it, and not in the task. */
const laidOut = (item: LiteQuestionRecord, reader: Reader): Item =>
  item.type === 'read_cloze_pick'
    ? combined(item, {
        stem: gap[reader],
        materials: [...item.materials, { text: partsOf(item.analysis.text).meaning }],
      })
    : item;

/** An item that is worded for everybody already. */
type Worded = ReturnType<typeof grammarQuestions>[number];

/** What takes a level as a whole: its groups of words, sentences beside each other, its grammar. */
const itemsOfWhole = (level: Level): Worded[] => [
  ...questionsAbout(poolOf(level), ofGroups).map((question) => forReaders((reader) => question(reader)!)),
  ...errorItems(poolOf(level)).map((unworded) => forReaders(unworded)),
  ...grammarQuestions(level),
];

/** Everything that can be asked about some words and their sentences, one by one in the words of a reader. */
function itemsAbout(words: Pool, worded: Worded[]): (reader: Reader) => Iterable<Item> {
  const questions = ofOne.flatMap((type) => questionsAbout(words, type));
  const own = spokenAndDrawn(words);
  return function* items(reader) {
    for (const question of questions) {
      const item = question(reader);
      if (item) yield laidOut(item, reader);
    }
    for (const item of worded) yield item[folderOf(reader)];
    for (const question of own) yield question(reader);
  };
}

/** Few sentences can be judged once somebody has translated them: a file that has less than these gets some of the others. */
const translations = { types: ofOne.filter((type) => type.startsWith('translate')), fewest: 10 };

/** Translations of all the level for each file in turn, beside those of its own words. */
function moreTranslations(pool: Pool): (own: Pool, nth: number) => Worded[] {
  const ofLevel = translations.types.map((type) =>
    questionsAbout(pool, type).flatMap((question) =>
      question('fr') && question('en') ? forReaders((reader) => question(reader)!) : [],
    ),
  );
  return (own, nth) => {
    const known = new Set(own.examples.map(({ id }) => id));
    return ofLevel.flatMap((all) => {
      const others = all.filter(({ fr }) => !known.has(fr.sourceRef));
      const lacking = Math.max(0, translations.fewest - (all.length - others.length));
      const from = (nth * translations.fewest) % (others.length || 1);
      return [...others.slice(from), ...others.slice(0, from)].slice(0, lacking);
    });
  };
}

export const itemsOf = (level: Level) => itemsAbout(poolOf(level), itemsOfWhole(level));

/** The items of a level for each reader, by the number of their file. A file is made anew when one of its sentences changes. */
export function packsOf(level: Level) {
  const pool = poolOf(level);
  const place = new Map(inOrder(pool.words).map(({ text }, i) => [text, Math.floor(i / together)]));
  const words = grouped(pool.words, ({ text }) => [place.get(text)]);
  const worded = grouped(itemsOfWhole(level), ({ fr }) => [place.get(fr.words[0]!)]);
  const more = moreTranslations(pool);
  const nameOf = new Map(pool.words.map(({ n, text }) => [text, wordByNumber.get(n)!.text]));

  const packs = Array.from({ length: itemFiles[rank(level)]! }, (_, i) => {
    const own = pool.part(words.get(i) ?? []);
    const others = [...(worded.get(i) ?? []), ...more(own, i)];
    const make = () => {
      const items = itemsAbout(own, others);
      return forReaders((reader) => {
        const { pack, add } = createPack(rank(level));
        for (const item of items(reader))
          add(combined(item, { words: item.words.map((word) => nameOf.get(word) ?? word) }));
        return Buffer.from(JSON.stringify(pack));
      });
    };
    return madeOf(own, import.meta.url, `items-${rank(level)}-${i}`, make, others);
  });
  return forReaders((reader) =>
    Object.fromEntries(packs.map((pack, i) => [`${rank(level)}-${i}`, pack[folderOf(reader)]])),
  );
}
