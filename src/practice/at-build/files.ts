/** The files that the runner fetches. */
import { courseFolder } from '@/lessons/at-build/course';
import { partsOf } from '@/questions/explained';
import { baseFiles } from '@/syllabus/at-build/base';
import { type Level, levels, officialWords, rank } from '@/syllabus/at-build/official';
import { stored } from '@/syllabus/at-build/stored';
import { poolOf, questionsOf, textsOf } from '@/syllabus/items';
import type { LiteQuestionRecord, Reader } from '@/syllabus/items/item';
import type { Item, PracticeWord } from '../item';
import { type Pack, packed } from '../pack';
import { errorItems } from './errors';
import { grammarItems } from './grammar';
import { idiomsFor } from './idioms';
import { picturesOf } from './pictures';
import { spokenAndDrawn } from './spoken-and-drawn';
import { storiesOf } from './stories';
import { talksOf } from './talks';
import { wordsOf } from './words';

/** The texts that are written for practice alone. */
export const ownTexts = ['dialogues', 'idioms', 'pictures', 'stories'].map(
  (name) => `src/practice/${name}.txt`,
);
/** All that the files of the runner are made from. */
export const practiceTexts = [...baseFiles, courseFolder, ...ownTexts];
/** What the words and items of a level are made from. */
export const practiceTextsOf = (level: Level) => [...textsOf(level), 'src/syllabus/grammar', courseFolder];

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
    ? {
        ...item,
        stem: gap[reader],
        materials: [...item.materials, { text: partsOf(item.analysis.text).meaning }],
      }
    : item;

/** Everything that can be asked about the words and sentences of a level. */
export function itemsOf(level: Level, reader: Reader): Item[] {
  const pool = poolOf(level);
  const own = [...errorItems(pool), ...grammarItems(level, pool), ...spokenAndDrawn(pool)];
  return [
    ...questionsOf(level, reader).map((item) => laidOut(item, reader)),
    ...own.map((unworded) => unworded(reader)),
  ];
}

function packsOf(level: Level, reader: Reader, words: PracticeWord[]): Pack[] {
  const place = new Map(words.map(({ text }, i) => [text, Math.floor(i / together)]));
  const nameOf = new Map(words.map(({ text, name }) => [text, name ?? text]));
  const packs: Item[][] = Array.from({ length: Math.ceil(words.length / together) }, () => []);
  for (const item of itemsOf(level, reader))
    packs[place.get(item.words[0]!) ?? 0]!.push({
      ...item,
      words: item.words.map((word) => nameOf.get(word) ?? word),
    });
  return packs.map(packed);
}

/** The words and items of a level, as the texts of their files. */
const madeOf = (level: Level, reader: Reader): Record<string, string> =>
  stored(import.meta.url, `practice-${level}-${reader}`, practiceTextsOf(level), () => {
    const words = wordsOf(poolOf(level), reader);
    const packs = packsOf(level, reader, words);
    return Object.fromEntries([
      [`words-${rank(level)}`, JSON.stringify(words)],
      ...packs.map((pack, i) => [`items-${rank(level)}-${i}`, JSON.stringify(pack)]),
    ]);
  });

/** What is made of a level for a reader. */
function filesOf(level: Level, reader: Reader): Record<string, unknown> {
  const number = rank(level);
  return {
    ...madeOf(level, reader),
    [`talks-${number}`]: talksOf(number, reader),
    [`stories-${number}`]: storiesOf(level, number, reader),
    [`pictures-${number}`]: picturesOf(number, reader),
  };
}

/** Everything that the runner fetches for a reader. */
export function practiceFiles(reader: Reader): Record<string, unknown> {
  return Object.assign({ idioms: idiomsFor(reader) }, ...levels.map((level) => filesOf(level, reader)));
}
