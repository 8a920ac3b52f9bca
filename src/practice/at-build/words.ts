import { readCourse } from '@/lessons/at-build/course';
import { byName, firstExamples } from '@/lessons/at-build/files';
import { LESSONS } from '@/levels/path/units';
import { shown } from '@/syllabus/base/cut';
import { type Level, officialWords, rank, wordByNumber } from '@/syllabus/base/official';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { poolOf } from '@/syllabus/items';
import { meaningFor } from '@/syllabus/items/item';
import type { Candidate, Pool } from '@/syllabus/items/pool';
import type { PracticeWord } from '../item';
import { forReaders } from './readers';

const quiet = () => undefined;

/** Words that are written like an earlier one and read otherwise: their characters alone don't tell which one is meant. */
const doubles = new Set<number>();
const firstReading = new Map<string, string>();
for (const { n, text, pinyin } of officialWords)
  if (!firstReading.has(text)) firstReading.set(text, pinyin);
  else if (firstReading.get(text) !== pinyin) doubles.add(n);

/** The place at which the course teaches a word; words that it doesn't teach yet come last. */
function placeTaught(): (word: { n: number }) => number {
  const words = byName(officialWords);
  const taught = new Map(
    readCourse(quiet, '')
      .flatMap((lesson) => lesson.words)
      .map((name, place) => [words.get(name)?.n, place]),
  );
  return ({ n }) => taught.get(n) ?? taught.size;
}

/** The unit of its learning path to which each word of a level belongs, by the lesson that teaches it. */
function unitsOfWords(level: Level): Map<number | undefined, number> {
  const named = byName(officialWords);
  const lessons = new Map(readCourse(quiet, '').map((lesson) => [lesson.id, lesson]));
  return new Map(
    (LESSONS[level] ?? []).flatMap((ids, unit) =>
      ids.flatMap((id) => lessons.get(id)!.words.map((name) => [named.get(name)?.n, unit] as const)),
    ),
  );
}

/** The words of a level, in the order in which one learns them. */
export function inOrder(words: Candidate[]): Candidate[] {
  const place = placeTaught();
  return [...words].sort((a, b) => place(a) - place(b));
}

/** A word with wrong answers for it, the same in every language. */
export type Asked = { word: Candidate } & Pick<ReturnType<Pool['rivals']>, 'others'>;

export function askedOf(level: Level): Asked[] {
  const pool = poolOf(level);
  return inOrder(pool.words).map((word) => ({ word, others: pool.rivals(word).others }));
}

/** The words of a level for each reader, by its number. */
export function wordsOf(level: Level) {
  const shownFirst = firstExamples(level);
  const asked = askedOf(level);
  const units = unitsOfWords(level);
  return forReaders((reader) => ({
    [rank(level)]: asked.map(({ word, others }): PracticeWord => {
      const sentence = shownFirst.get(word.n) ?? word.sentences[0];
      const { text: name } = wordByNumber.get(word.n)!;
      return {
        text: word.text,
        ...(name !== word.text && { name }),
        ...(units.has(word.n) && { unit: units.get(word.n)! }),
        pinyin: word.pinyin,
        ...(doubles.has(word.n) && { isDouble: true }),
        meaning: meaningFor(word.told, reader),
        others: others.map(({ text, told }) => [text, meaningFor(told, reader)]),
        ...(sentence && {
          sentence: {
            zh: shown(sentence.source),
            pinyin: pinyinOf(sentence.source, rank(level), word),
            meaning: meaningFor(sentence, reader),
          },
        }),
      };
    }),
  }));
}
