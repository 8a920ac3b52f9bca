import { readCourse } from '@/lessons/at-build/course';
import { readGroups, readSame, readWords } from '@/syllabus/at-build/base';
import { type Level, levels, rank } from '@/syllabus/at-build/official';
import { pinyinOf } from '@/syllabus/at-build/pinyin';
import { diceOf, meaningFor, type Reader } from '@/syllabus/items/item';
import { createPool } from '@/syllabus/items/pool';
import type { PracticeWord } from '../item';

const quiet = () => undefined;

/** The place at which the course teaches a word; words that it doesn't teach yet come last. */
function teachingOrder(): (name: string) => number {
  const taught = new Map(
    readCourse(quiet)
      .flatMap(({ words }) => words)
      .map((name, place) => [name, place]),
  );
  return (name) => taught.get(name) ?? taught.size;
}

/** The words of a level that are written already, in the order in which one learns them. */
export function wordsOf(level: Level, reader: Reader): PracticeWord[] {
  const words = readWords(quiet);
  const place = teachingOrder();
  const of = (wanted?: Level) => words.filter((word) => word.level === wanted);
  const before = levels[levels.indexOf(level) - 1];
  const pool = createPool(rank(level), of(level), of(before), readGroups(), readSame());
  const inOrder = [...pool.words].sort((a, b) => place(a.word) - place(b.word));
  return inOrder.map((word) => {
    const dice = diceOf(`w${word.n}`);
    const near = pool.others(word, dice);
    // A particle has few others of its kind, and any noun is wrong beside it.
    const others = near.length ? near : pool.others({ ...word, kind: '名' }, dice);
    const [sentence] = word.sentences;
    const name = words.find(({ n }) => n === word.n)!.text;
    return {
      text: word.text,
      ...(name !== word.text && { name }),
      pinyin: word.pinyin,
      meaning: meaningFor(word, reader),
      others: others.map((other) => [other.text, meaningFor(other, reader)]),
      ...(sentence && {
        sentence: {
          zh: sentence.zh,
          pinyin: pinyinOf(sentence.source, rank(level), word),
          meaning: meaningFor(sentence, reader),
        },
      }),
    };
  });
}
