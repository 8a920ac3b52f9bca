/** Items about single words. Their ids stay the same, so that the error book keeps each question once. */
import { shuffled } from '@/lib/chance';
import type { Item, PracticeWord } from '../item';
import { explained, lettered } from './options';
import { say } from './texts';

const base = (word: PracticeWord, level: string) => ({
  level: Number(level),
  words: [word.name ?? word.text],
  sourceRef: `word-${word.text}`,
  analysis: explained({ ...word, zh: word.text }),
});

/** Other wrong answers each time, so that nobody learns the question in place of the word. */
const drawnFrom = ({ others }: PracticeWord, count: number) => shuffled(others).slice(0, count);

/** What a word means, among so many wrong answers. */
export const meaningOf = (word: PracticeWord, level: string, wrong = 3): Item => ({
  ...base(word, level),
  id: `word-${word.text}-meaning`,
  type: 'vocab_pick',
  rm: 'select_one',
  stem: say('meaning'),
  materials: [{ text: word.text }],
  ...lettered(
    word.meaning,
    drawnFrom(word, wrong).map(([, meaning]) => meaning),
  ),
});

/** Which word means this. */
export const wordFor = (word: PracticeWord, level: string): Item => ({
  ...base(word, level),
  id: `word-${word.text}-word`,
  type: 'vocab_pick',
  rm: 'select_one',
  stem: say('word'),
  materials: [{ text: word.meaning }],
  ...lettered(
    word.text,
    drawnFrom(word, 3).map(([text]) => text),
  ),
});

/** A word before it is asked for the first time. */
export const introduction = (word: PracticeWord, level: string): Item => ({
  ...base(word, level),
  id: `word-${word.text}-new`,
  type: 'meet',
  rm: 'meet',
  stem: say('newWord'),
  materials: word.sentence ? [explained(word.sentence)] : [],
  correct: '',
});

/** So many new words are shown before the first of them is asked. */
const atOnce = 3;

/** What is new, a few at a time: seen, then asked in each way. */
export const taught = <T>(all: T[], show: (one: T) => Item, ...ask: ((one: T) => Item)[]): Item[] =>
  Array.from({ length: Math.ceil(all.length / atOnce) }, (_, i) =>
    all.slice(i * atOnce, (i + 1) * atOnce),
  ).flatMap((few) => [...few.map(show), ...ask.flatMap((way) => shuffled(few).map(way))]);

/** Words and their meanings, to be put together. */
export function pairsOf(words: PracticeWord[], level: string): Item {
  const options = words.map(({ text }, i) => ({ key: 'ABCDEF'[i]!, content: text }));
  const partners = words.map(({ meaning }, i) => ({ key: `${i + 1}`, content: meaning }));
  return {
    id: `pairs-${words.map(({ text }) => text).join('-')}`,
    type: 'pairs',
    rm: 'pairs',
    stem: say('pairs'),
    materials: [],
    options,
    partners: shuffled(partners),
    correct: Object.fromEntries(options.map(({ key }, i) => [key, `${i + 1}`])),
    analysis: { text: words.map(({ text, meaning }) => `${text} ${meaning}`).join(' · ') },
    sourceRef: 'pairs',
    level: Number(level),
    words: words.map(({ name, text }) => name ?? text),
  };
}
