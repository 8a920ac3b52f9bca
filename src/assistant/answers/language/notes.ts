/** What learners ask most about the grammar, told in two sentences and shown in one. */
import { readFileSync } from 'node:fs';
import { once } from '@/lib/once';
import { simple } from '@/lib/text';
import type { Line, Meaning } from '../talk';

export type Note = Meaning & { words: string[]; named?: RegExp; example: Line };

const notes = once((): Note[] =>
  readFileSync('src/assistant/answers/language/notes.txt', 'utf8')
    .trim()
    .split(/\n+(?=#)/)
    .map((group) => {
      const [head = '', fr = '', en = '', shown = ''] = group.split('\n');
      const [words = '', named] = head.slice(2).split(/ \| (.+)/);
      const [zh = '', french = '', english = ''] = shown.split(' | ');
      return {
        words: words.split(' '),
        named: named ? new RegExp(`(?<![a-z])(?:${named})(?![a-z])`) : undefined,
        fr,
        en,
        example: [zh, french, english],
      };
    }),
);

/** 一个 is about 个. */
export const noteOn = (word: string): Note | undefined =>
  notes().find(({ words }) => words.includes(word)) ??
  (word === '你呢' ? noteOn('呢') : undefined) ??
  notes().find(({ words }) => /^[一两三]/.test(word) && words[0] === '个' && words.includes(word.slice(1)));

/** The note that a question in French or English names: “the past tense”, « le pluriel ». */
export const noteNamed = (question: string): Note | undefined => {
  const asked = simple(question);
  return notes().find(({ named }) => named?.test(asked));
};

/** All words that have a note. */
export const notedWords = once(() => notes().flatMap(({ words }) => words));
