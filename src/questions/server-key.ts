/** What the server needs to grade a question and to explain it, made from the same key that the pages grade with. */
import { type Locale, locales, pick } from '@/lib/locale';
import { answerInWords, rightAnswer } from './grader';
import { letter, materialsText } from './in-words';
import type { ExamQuestionRecord, SectionKey } from './record';
import { sentAnswer } from './sent';
import { typeOf } from './types';
import { unify } from './unified';

const sections: Record<string, [key: SectionKey, icon: string]> = {
  l: ['listening', '🎧'],
  r: ['reading', '📖'],
  w: ['writing', '✍️'],
};

export function serverKey(question: ExamQuestionRecord) {
  const [section, icon] = sections[question.id.match(/_([lrw])_/)?.[1] ?? 'r']!;
  const type = typeOf(unify(question, 'hsk', '', 'fr').responseMode);

  const textsIn = (locale: Locale) => {
    const unified = unify(question, 'hsk', '', locale);
    const { options, partners, correct, level, analysis } = unified;
    const title = pick(question.title, locale);
    const stem = materialsText(question.content.items);
    const place = options.findIndex((option) => option.key === correct);
    return {
      /** What a result screen shows. */
      snapshot: {
        title,
        stem,
        /** What an answer may name, as it reads there. */
        options: [...options, ...partners].map(({ key }) => ({
          key: sentAnswer(question, key),
          label: answerInWords(unified, key) || answerInWords(unified, [key]) || key,
        })),
        correct: sentAnswer(question, type.model(unified)),
        analysis,
      },
      right: rightAnswer(unified),
      /** How the error book keeps a question, here and on the device. */
      book: {
        stem: [icon, title, stem].join('  '),
        materials: [],
        options: options.map((option) => option.content),
        correct: place < 0 ? '' : letter(place),
        level,
        cat: 'exam',
        analysis,
      },
    };
  };
  return {
    qid: question.id,
    section,
    mode: question.scoring.mode,
    /** Missing when a person marks the answers. */
    rule: type.rule(unify(question, 'hsk', '', 'zh-CN')),
    texts: Object.fromEntries(locales.map((locale) => [locale, textsIn(locale)])),
  };
}
