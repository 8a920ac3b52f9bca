/** The files that the runner fetches. */
import { courseFolder } from '@/lessons/at-build/course';
import { combined } from '@/lib/combined';
import { partsOf } from '@/questions/explained';
import { grammarFiles } from '@/syllabus/at-build/base';
import { type Level, levels, officialWords, rank, wordByNumber } from '@/syllabus/at-build/official';
import { poolOf, questionsByType } from '@/syllabus/items';
import type { LiteQuestionRecord, Reader } from '@/syllabus/items/item';
import type { Item } from '../item';
import { createPack } from '../pack';
import { errorItems } from './errors';
import { grammarItems } from './grammar';
import { forReaders } from './readers';
import { spokenAndDrawn } from './spoken-and-drawn';
import { inOrder } from './words';

/** The texts that are written for practice alone. */
export const ownTexts = ['dialogues', 'idioms', 'pictures', 'stories'].map(
  (name) => `src/practice/${name}.txt`,
);
/** What items are made from beside the words of their level. */
export const itemTexts = [...grammarFiles, courseFolder];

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

/** Everything that can be asked about the words and sentences of a level, one by one in the words of a reader. */
export function itemsOf(level: Level): (reader: Reader) => Iterable<Item> {
  const pool = poolOf(level);
  const own = [...errorItems(pool), ...grammarItems(level, pool), ...spokenAndDrawn(pool)];
  return function* items(reader) {
    for (const question of Object.values(questionsByType(level)).flat()) {
      const item = question(reader);
      if (item) yield laidOut(item, reader);
    }
    for (const question of own) yield question(reader);
  };
}

/** The items of a level for each reader, by the number of their file. */
export function packsOf(level: Level) {
  const words = inOrder(level).map(({ word }) => word);
  const place = new Map(words.map(({ text }, i) => [text, Math.floor(i / together)]));
  const nameOf = new Map(words.map(({ n, text }) => [text, wordByNumber.get(n)!.text]));
  const items = itemsOf(level);
  return forReaders((reader) => {
    const packs = Array.from({ length: itemFiles[rank(level)]! }, () => createPack(rank(level)));
    for (const item of items(reader)) {
      const named = item.words.map((word) => nameOf.get(word) ?? word);
      packs[place.get(item.words[0]!) ?? 0]!.add(combined(item, { words: named }));
    }
    return Object.fromEntries(packs.map(({ pack }, i) => [`${rank(level)}-${i}`, pack]));
  });
}
