/*
 * Makes two questions of each suitable word, one from the word to its meaning and one back, both
 * with the same wrong answers. Those come from the pool, which keeps them by the number of the
 * word, and the texts are put together only once the reader is known.
 */
import {
  choices,
  type Generator,
  meaningFor,
  type Question,
  type Reader,
  stemFor,
  type Wording,
} from './item';

const stems = {
  meaning: {
    all: '这个词是什么意思？',
    fr: 'Que signifie ce mot ?',
    en: 'What does this word mean?',
  },
  word: {
    all: '哪个词是这个意思？',
    fr: 'Quel mot correspond à ce sens ?',
    en: 'Which word has this meaning?',
  },
};

/** What is shown, and the answers to choose from. */
type Parts = { text: string; right: string; wrong: string[] };

/** What a word means, and which word means this. */
export const vocabPick: Generator = (pool) =>
  pool.words.flatMap((word) => {
    const ref = `w${word.n}`;
    const { others: all, areOfKind } = pool.rivals(word);
    // The pool may hold up to eight rivals; the first three serve here, so both questions stay the
    // same each time.
    const others = all.slice(0, 3);
    // A meaning in brackets only names a use: (general measure word).
    if (!areOfKind || !word.senses.en.length || !word.senses.fr.length) return [];
    const ask =
      (id: string, stem: Record<Reader, string>, partsFor: (reader: Wording) => Parts): Question =>
      (reader) => {
        const { text, right, wrong } = partsFor(reader);
        // The explanation gives the meaning of the word itself, while the question and its answers
        // use the told one.
        return {
          type: 'vocab_pick',
          rm: 'select_one',
          sourceRef: ref,
          level: pool.level,
          words: [word.text],
          analysis: { text: `${word.text} (${word.pinyin}) ${meaningFor(word, reader)}` },
          id,
          stem: stemFor(stem, reader),
          materials: [{ text }],
          ...choices(right, wrong, id),
        };
      };
    // A word with number 12 gives w12m and w12w, both with w12 as their source.
    return [
      ask(`${ref}m`, stems.meaning, (reader) => ({
        text: word.text,
        right: meaningFor(word.told, reader),
        wrong: others.map(({ told }) => meaningFor(told, reader)),
      })),
      ask(`${ref}w`, stems.word, (reader) => ({
        text: meaningFor(word.told, reader),
        right: word.text,
        wrong: others.map(({ text }) => text),
      })),
    ];
  });
