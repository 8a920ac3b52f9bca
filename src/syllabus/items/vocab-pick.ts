import { choices, diceOf, type Generator, meaningFor, stemFor, type Wording } from './item';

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
export const vocabPick: Generator = (pool) =>
  pool.words.flatMap((word) => {
    const ref = `w${word.n}`;
    const others = pool.others(word, diceOf(ref));
    // A meaning in brackets only names a use: (general measure word).
    if (!others.length || !word.senses.en.length || !word.senses.fr.length) return [];
    const base = (reader: Wording) => ({
      type: 'vocab_pick' as const,
      rm: 'select_one' as const,
      sourceRef: ref,
      level: pool.level,
      words: [word.text],
      analysis: { text: `${word.text} (${word.pinyin}) : ${meaningFor(word, reader)}` },
    });
    return [
      (reader) => ({
        ...base(reader),
        id: `${ref}m`,
        stem: stemFor(stems.meaning, reader),
        materials: [{ text: word.text }],
        ...choices(
          meaningFor(word.told, reader),
          others.map((other) => meaningFor(other.told, reader)),
          `${ref}m`,
        ),
      }),
      (reader) => ({
        ...base(reader),
        id: `${ref}w`,
        stem: stemFor(stems.word, reader),
        materials: [{ text: meaningFor(word.told, reader) }],
        ...choices(
          word.text,
          others.map(({ text }) => text),
          `${ref}w`,
        ),
      }),
    ];
  });
