/** What the server needs to grade a question and to explain it, made from the same key that the pages grade with. */
import { type Locale, locales } from '@/lib/locale';
import { keptQuestion } from '../grader';
import { askedOf } from '../in-words';
import type { ExamQuestionRecord, ExamSectionRecord } from '../record';
import { sentAnswer } from '../sent';
import { typeOf } from '../types';
import { unify } from '../unified';

/** A row of `exam_question`. What doesn't depend on the language stands in it once. */
export function serverKey(question: ExamQuestionRecord, section: ExamSectionRecord, level: string) {
  const unifiedIn = (locale: Locale) => unify(question, 'hsk', level, locale);
  const unified = unifiedIn('zh-CN');
  const type = typeOf(unified.responseMode);
  const { qid, stem, options, analysis, ...kept } = keptQuestion(unified);

  const textsIn = (locale: Locale) => {
    const { options, partners, analysis } = unifiedIn(locale);
    return {
      title: askedOf(question, section.key, locale).title,
      /** What an answer may name. */
      options: [...options, ...partners].map(({ key, content }) => ({
        key: sentAnswer(question, key),
        label: content,
      })),
      analysis,
    };
  };
  return {
    qid,
    section: section.key,
    icon: section.icon,
    mode: question.scoring.mode,
    rule: type.rule(unified) ?? null,
    correct: sentAnswer(question, type.model(unified)) ?? null,
    stem,
    items: question.content.items,
    kept,
    texts: Object.fromEntries(locales.map((locale) => [locale, textsIn(locale)])),
  };
}
