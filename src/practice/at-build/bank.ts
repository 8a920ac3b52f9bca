/** Questions in the form of the bank: some come with the page, the others stand in the database. */
import { diceFor, shuffled } from '@/lib/chance';
import { wordKey } from '@/lib/progress/review-key';
import type { BankRow } from '@/questions/bank-row';
import { partsOf } from '@/questions/explained';
import { type Level, levels, rank } from '@/syllabus/base/official';
import { poolOf } from '@/syllabus/items';
import type { Candidate } from '@/syllabus/items/pool';
import { grammarQuestions } from './grammar';
import { partsFor } from './lines';

/**
 * The place of an option gives its id, so a question can have four options at most.
 */
const ids = 'abcd';

const base = (level: Level, word: string) => ({
  level: String(rank(level)),
  question_type: 'singleChoice',
  tags: [],
  metadata: {},
  target_vocabulary: [wordKey(word)],
  source: 'korvanest',
  is_published: true,
});

/** Sentences of grammar points with a gap. They come with the page. */
export const grammarRows = (): BankRow[] =>
  levels.flatMap((level) =>
    grammarQuestions(level).map(({ fr: item, en: twin }): BankRow => {
      // The whole sentence stands only in the analysis, as sentence, pinyin in brackets and
      // meaning; partsOf takes it apart again. Both languages share the sentence, so the twin
      // gives just its meaning.
      const sentence = partsOf(item.analysis.text);
      const other = partsOf(twin.analysis.text).meaning;
      // Replacing the first match is enough: grammarItems passes only sentences that contain the
      // word exactly once.
      const gap = sentence.zh.replace(item.words[0]!, '____');
      return {
        ...base(level, item.words[0]!),
        id: item.id,
        difficulty: 1,
        presentation_type: 'grammar',
        prompt: {
          zh: `${gap}\n${sentence.meaning} / ${other}`,
          fr: `${gap}\n${sentence.meaning}`,
          en: `${gap}\n${other}`,
        },
        options: item.options!.map(({ content }, i) => ({ id: ids[i]!, text: content })),
        correct_answer: String(item.correct).toLowerCase(),
        explanation: {
          fr: `${item.analysis.text}\n${item.why}`,
          en: `${twin.analysis.text}\n${twin.why}`,
        },
      };
    }),
  );

/** So many a level are plenty beside what pages bring themselves. */
const most = 150;

/** What a sentence means, among four that say different things. */
export const sentenceRows = (): BankRow[] =>
  levels.flatMap((level) => {
    const { words, level: number } = poolOf(level);
    const all = words.flatMap((word) =>
      word.sentences.slice(0, 1).map((sentence) => ({ word, sentence, signs: [...new Set(sentence.zh)] })),
    );
    // For a sentence of 9 signs, others may have 6 to 12 and share at most 2 different signs with
    // it, a full stop included. Without the limit on length the right one would stand out; without
    // the one on signs, two options could mean nearly the same.
    const isOther = (word: Candidate, zh: string) => (one: (typeof all)[number]) =>
      one.word !== word &&
      Math.abs(one.sentence.zh.length - zh.length) < 4 &&
      one.signs.filter((sign) => zh.includes(sign)).length < zh.length / 3;
    // Only the first 150 are asked about, but wrong options come from all sentences of the level.
    return all.slice(0, most).flatMap(({ word, sentence }): BankRow[] => {
      const fitting = all.filter(isOther(word, sentence.zh));
      const others = shuffled(fitting, diceFor('wrong sentences', sentence.id)).slice(0, 3);
      // A sentence with fewer than three fitting others is left out, as the question promises four
      // options.
      if (others.length < 3) return [];
      // The sentence itself stays among the options as the same object, because indexOf finds the
      // right answer by identity: in third place it gives c.
      const options = shuffled(
        [sentence, ...others.map((one) => one.sentence)],
        diceFor('places of sentences', sentence.id),
      );
      const { pinyin } = partsFor(sentence, number, 'fr');
      // The same form as the analysis of grammar questions. Pinyin doesn't depend on the reader,
      // so it is made once and only the meaning changes.
      const explained = (meaning: string) => `${sentence.zh} (${pinyin}) ${meaning}`;
      return [
        {
          ...base(level, word.text),
          id: `${sentence.id}b`,
          difficulty: 2,
          presentation_type: 'sentence',
          prompt: { zh: `${sentence.fr} / ${sentence.en}`, fr: sentence.fr, en: sentence.en },
          options: options.map(({ zh }, i) => ({ id: ids[i]!, text: zh })),
          correct_answer: ids[options.indexOf(sentence)]!,
          explanation: {
            zh: explained(`${sentence.fr} / ${sentence.en}`),
            fr: explained(sentence.fr),
            en: explained(sentence.en),
          },
        },
      ];
    });
  });
