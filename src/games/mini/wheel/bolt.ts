/** Quick questions: do these characters and this meaning belong together? */
import { type Dice, pick } from '@/lib/chance';
import { plain } from '@/lib/text';
import type { Alike } from '../../shared/alike';
import { type GameWord, meaningOf, type PairKind } from '../words';

export type Question = {
  word: GameWord;
  /** The word whose meaning, or pinyin, is shown. */
  gloss: GameWord;
  ok: boolean;
};

const glossText = (word: GameWord, kind: PairKind, locale: string): string =>
  kind === 'trans' ? meaningOf(word, locale) : word.pinyin;

const wordsIn = ({ trans }: GameWord): string[] =>
  plain(`${trans?.fr} ${trans?.en}`).match(/[a-z]{4,}/g) ?? [];

/** Is 中学生 a pupil? Yes and no: such words are never set against each other. */
function areNear(a: GameWord, b: GameWord): boolean {
  const words = wordsIn(b);
  return (
    [...a.hanzi].some((sign) => b.hanzi.includes(sign)) || wordsIn(a).some((word) => words.includes(word))
  );
}

/** Half of the questions are right. A wrong one is wrong beyond doubt: neither meaning nor reading would do for the word. */
export function nextQuestion(
  words: readonly GameWord[],
  kind: PairKind,
  locale: string,
  alike: Alike,
  isReadingOf: (pinyin: string, hanzi: string) => boolean,
  dice: Dice = Math.random,
): Question | null {
  const textOf = (word: GameWord) => glossText(word, kind, locale);
  const known = words.filter(textOf);
  const word = pick(known, dice);
  if (!word || known.length < 2) return null;
  const isWrong = (other: GameWord) =>
    other.hanzi !== word.hanzi &&
    textOf(other) !== textOf(word) &&
    (kind === 'trans'
      ? !alike(other.hanzi, word.hanzi) && !areNear(other, word)
      : !isReadingOf(other.pinyin, word.hanzi));
  const other = dice() < 0.5 ? undefined : pick(known.filter(isWrong), dice);
  return { word, gloss: other ?? word, ok: !other };
}
