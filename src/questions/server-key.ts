import { type Locale, locales, pick } from '@/lib/locale';
import { isRecord } from '@/lib/storage';
import { graders } from './grading';
import { keywordRule } from './grading/text';
import { materialsText } from './in-words';
import type { ExamQuestionRecord, RawAnswer, SectionKey } from './record';
import { keyOf, modeOf, unify } from './unified';

/** What a result screen shows of a question that was answered wrong, in one language. */
export type QuestionSnapshot = {
  title: string;
  stem: string;
  options: { key: string; label: string }[];
  correct: RawAnswer;
  analysis: string;
};

export type ServerKey = {
  qid: string;
  section: SectionKey;
  mode: string;
  /** Every raw answer that is right. */
  accepted: RawAnswer[];
  /**
   * For typed answers, in place of `accepted`: the answer is right when, in lower case and without blanks and punctuation,
   * it contains at least `minHits` of the keywords.
   */
  keywords?: string[];
  minHits?: number;
  snapshots: Record<Locale, QuestionSnapshot>;
};

const sections: Record<string, SectionKey> = { l: 'listening', r: 'reading', w: 'writing' };

/** What the server needs to grade a question, made from the same key that the pages grade with. */
export function serverKey(question: ExamQuestionRecord): ServerKey {
  const { mode } = question.scoring;
  const key = keyOf(question);
  const typed = isRecord(key) && 'keywords' in key ? keywordRule(key) : undefined;
  const accepted = graders[modeOf(question)].accepted?.(key) ?? [];

  const snapshot = (locale: Locale): QuestionSnapshot => {
    const { options, partners, analysis } = unify(question, 'hsk', '', locale);
    // Exams send "T" and "F" where the scoring mode is true or false.
    const named = [...options, ...partners].map(({ key, content }, place) => ({
      key: mode === 'true_false' ? 'TF'[place]! : key,
      label: content,
    }));
    const right = named[options.findIndex((option) => option.key === key)];
    return {
      title: pick(question.title, locale),
      stem: materialsText(question.content.items),
      options: named,
      correct: typed?.keywords.join(' / ') ?? right?.key ?? (key as RawAnswer),
      analysis,
    };
  };
  return {
    qid: question.id,
    section: sections[question.id.match(/_([lrw])_/)?.[1] ?? ''] ?? 'reading',
    mode,
    accepted,
    ...typed,
    snapshots: Object.fromEntries(
      locales.map((locale) => [locale, snapshot(locale)]),
    ) as ServerKey['snapshots'],
  };
}
