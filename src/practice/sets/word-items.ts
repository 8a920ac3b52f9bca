/** Items about single words. Their ids stay the same, so that the error book keeps each question once. */
import { type Dice, shuffled } from '@/lib/chance';
import type { Item, PracticeWord } from '../item';
import { say } from './texts';

const explained = ({ text, pinyin, meaning }: PracticeWord) => ({ text: `${text} (${pinyin}) : ${meaning}` });

const base = (word: PracticeWord, level: string) => ({
  level: Number(level),
  words: [word.name ?? word.text],
  sourceRef: `word-${word.text}`,
  analysis: explained(word),
});

function choice(right: string, wrong: string[], dice?: Dice) {
  const contents = shuffled([right, ...new Set(wrong.filter((one) => one !== right))], dice);
  const options = contents.map((content, i) => ({ key: 'ABCD'[i]!, content }));
  return { rm: 'select_one' as const, options, correct: 'ABCD'[contents.indexOf(right)]! };
}

/** What a word means, among so many wrong answers. */
export const meaningOf = (word: PracticeWord, level: string, wrong = 3): Item => ({
  ...base(word, level),
  id: `word-${word.text}-meaning`,
  type: 'vocab_pick',
  stem: say('meaning'),
  materials: [{ text: word.text }],
  ...choice(
    word.meaning,
    word.others.slice(0, wrong).map(([, meaning]) => meaning),
  ),
});

/** Which word means this. */
export const wordFor = (word: PracticeWord, level: string): Item => ({
  ...base(word, level),
  id: `word-${word.text}-word`,
  type: 'vocab_pick',
  stem: say('word'),
  materials: [{ text: word.meaning }],
  ...choice(
    word.text,
    word.others.map(([text]) => text),
  ),
});

/** A word before it is asked for the first time. */
export const introduction = (word: PracticeWord, level: string): Item => ({
  ...base(word, level),
  id: `word-${word.text}-new`,
  type: 'meet',
  rm: 'meet',
  stem: say('newWord'),
  materials: word.sentence
    ? [{ text: `${word.sentence.zh} (${word.sentence.pinyin}) ${word.sentence.meaning}` }]
    : [],
  correct: '',
});
