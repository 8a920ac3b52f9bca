import { choices, diceOf, type Generator, meaningFor, stemFor } from './item';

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

/** What a word means, and which word means this. */
export const vocabPick: Generator = (pool, reader) =>
  pool.words.flatMap((word) => {
    const ref = `w${word.n}`;
    const others = pool.others(word, diceOf(ref));
    // A meaning in brackets only names a use: (general measure word).
    if (!others.length || !word.senses.en.length || !word.senses.fr.length) return [];
    const base = {
      type: 'vocab_pick' as const,
      rm: 'select_one' as const,
      sourceRef: ref,
      level: pool.level,
      words: [word.text],
      analysis: { text: `${word.text} (${word.pinyin}) : ${meaningFor(word, reader)}` },
    };
    const meaning = meaningFor(word, reader);
    return [
      {
        ...base,
        id: `${ref}m`,
        stem: stemFor(stems.meaning, reader),
        materials: [{ text: word.text }],
        ...choices(
          meaning,
          others.map((other) => meaningFor(other, reader)),
          `${ref}m`,
        ),
      },
      {
        ...base,
        id: `${ref}w`,
        stem: stemFor(stems.word, reader),
        materials: [{ text: meaning }],
        ...choices(
          word.text,
          others.map(({ text }) => text),
          `${ref}w`,
        ),
      },
    ];
  });
