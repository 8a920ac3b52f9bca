import { currentLocale } from '@/i18n/t';
import type {} from '@/questions/components';
import { unify } from '@/questions/unified';

window.QuestionAdapter = {
  fromExamPaper: (question, series, level) => unify(question, series, level, currentLocale()),
};
