/** What the server needs to grade a question and to explain it, made from the same key that the pages grade with. */
import { type Locale, locales } from '@/lib/locale';
import { answerInWords, keptQuestion, rightAnswer } from './grader';
import { askedOf } from './in-words';
import type { ExamQuestionRecord, ExamSectionRecord } from './record';
import { sentAnswer } from './sent';
import { typeOf } from './types';
import { unify } from './unified';

export function serverKey(
  question: ExamQuestionRecord,
  { key: section, icon }: ExamSectionRecord,
  level: string,
) {
  const unifiedIn = (locale: Locale) => unify(question, 'hsk', level, locale);
  const type = typeOf(unifiedIn('fr').responseMode);

  const textsIn = (locale: Locale) => {
    const unified = unifiedIn(locale);
    const asked = askedOf(question, section, locale);
    return {
      /** What a result screen shows. */
      snapshot: {
        title: asked.title,
        stem: unified.stem,
        /** What an answer may name, as it reads there. */
        options: [...unified.options, ...unified.partners].map(({ key }) => ({
          key: sentAnswer(question, key),
          label: answerInWords(unified, key) || answerInWords(unified, [key]) || key,
        })),
        correct: sentAnswer(question, type.model(unified)),
        analysis: unified.analysis,
        asked,
      },
      right: rightAnswer(unified),
      book: {
        ...keptQuestion({ ...unified, stem: [icon, asked.title, unified.stem].join('  ') }),
        asked,
      },
    };
  };
  return {
    qid: question.id,
    section,
    mode: question.scoring.mode,
    /** Missing when a person marks the answers. */
    rule: type.rule(unifiedIn('zh-CN')),
    texts: Object.fromEntries(locales.map((locale) => [locale, textsIn(locale)])),
  };
}
