/** Questions about sentences that one hears. */
import { type Dice, shuffled } from '@/lib/chance';
import type { Locale } from '@/lib/locale';
import type { BankSentence, SentenceBank } from './bank';

export type Mode = 'zh2en' | 'zh2zh' | 'dictation' | 'mixed';
export type ListeningQuestion = {
  type: Exclude<Mode, 'mixed'>;
  /** The meaning to find, or the sentence itself. */
  answer: string;
  zh: string;
  pinyin: string;
  level: string;
  refId: string;
  meaning: string;
  words: string[];
};

/** What is asked, and in which language its meanings stand. */
export type Choice = { mode: Mode; level: string; locale: Locale };

/** In the reader's language where we have it. */
const meaningOf = ({ fr, en, grammar }: BankSentence, locale: Locale): string =>
  (locale === 'fr' && fr) || en || grammar || '';

const sentencesOf = ({ byLevel }: SentenceBank, level: string): BankSentence[] =>
  (level === 'all' ? Object.keys(byLevel) : [level]).flatMap((key) => byLevel[key] ?? []);

const typesOf: Record<Mode, ListeningQuestion['type'][]> = {
  zh2en: ['zh2en'],
  zh2zh: ['zh2zh'],
  dictation: ['dictation'],
  mixed: ['zh2en', 'zh2zh'],
};

/** `canHear` says whether this device can let a sentence be heard. */
export function generateQuestions(
  bank: SentenceBank,
  { mode, level, locale }: Choice,
  canHear: (sentence: BankSentence) => boolean = () => true,
  dice?: Dice,
): ListeningQuestion[] {
  const questions = sentencesOf(bank, level)
    .filter(canHear)
    .flatMap((sentence) => {
      const meaning = meaningOf(sentence, locale);
      const { zh, pinyin, level, refId = '', words = [] } = sentence;
      return typesOf[mode]
        .filter((type) => type !== 'zh2en' || meaning)
        .map((type) => ({
          type,
          answer: type === 'zh2en' ? meaning : zh,
          zh,
          pinyin,
          level,
          refId,
          meaning,
          words,
        }));
    });
  return shuffled(questions, dice);
}

/** The answer among three others of the same levels; a dictation has none. */
export function generateOptions(
  bank: SentenceBank,
  { level, locale }: Choice,
  { type, answer }: ListeningQuestion,
  dice?: Dice,
): string[] {
  if (type === 'dictation') return [];
  const texts = sentencesOf(bank, level).map((sentence) =>
    type === 'zh2en' ? meaningOf(sentence, locale) : sentence.zh,
  );
  const others = [...new Set(texts)].filter((text) => text && text !== answer);
  return shuffled([answer, ...shuffled(others, dice).slice(0, 3)], dice);
}
