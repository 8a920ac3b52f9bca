import { readCourse } from '@/lessons/at-build/course';
import { firstExamples } from '@/lessons/at-build/files';
import { shown } from '@/syllabus/at-build/cut';
import { wordByNumber } from '@/syllabus/at-build/official';
import { pinyinOf } from '@/syllabus/at-build/pinyin';
import { diceOf, meaningFor, type Reader, untold } from '@/syllabus/items/item';
import type { Candidate, Pool } from '@/syllabus/items/pool';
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

const chosen = new WeakMap<Candidate, Candidate[]>();

/** Three wrong answers for a word, the same in every language. */
function othersOf(word: Candidate, pool: Pool): Candidate[] {
  const known = chosen.get(word);
  if (known) return known;
  const dice = diceOf(`w${word.n}`);
  const near = pool.others(word, dice);
  // A particle has few others of its kind, and any noun is wrong beside it.
  const others = near.length ? near : pool.others({ ...word, kind: '名' }, dice);
  chosen.set(word, others);
  return others;
}

let shownFirst: ReturnType<typeof firstExamples> | undefined;

/** The words of a level that are written already, in the order in which one learns them. */
export function wordsOf(pool: Pool, reader: Reader): PracticeWord[] {
  const place = teachingOrder();
  const { level } = pool;
  const inOrder = [...pool.words].sort((a, b) => place(a.word) - place(b.word));
  shownFirst ??= firstExamples();
  return inOrder.map((word) => {
    const sentence = shownFirst!.get(word.n) ?? word.sentences[0];
    const { text: name } = wordByNumber.get(word.n)!;
    return {
      text: word.text,
      ...(name !== word.text && { name }),
      pinyin: word.pinyin,
      meaning: meaningFor(untold(word), reader),
      others: othersOf(word, pool).map((other) => [other.text, meaningFor(untold(other), reader)]),
      ...(sentence && {
        sentence: {
          zh: shown(sentence.source),
          pinyin: pinyinOf(sentence.source, level, word),
          meaning: meaningFor(sentence, reader),
        },
      }),
    };
  });
}
