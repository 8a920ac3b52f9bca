/** How questions and answers read in results and in the error book. */
import { localised, t } from '@/i18n/t';
import { isRecord } from '@/lib/storage';
import { letter, materialsText, pairsText } from '@/questions/in-words';
import type { ExamQuestionRecord, QuestionOption, RawAnswer } from '@/questions/record';

/** Icon, title and materials of a question; what was heard or seen stands in words behind its sign. */
export function questionStem({ title, content }: ExamQuestionRecord, icon?: string): string {
  return [icon, localised(title), materialsText(content.items)].filter(Boolean).join('  ');
}

/** An option by the letter of its place and its text. Papers may have the letter in the text already. */
function named(options: QuestionOption[], place: number): string {
  const own = letter(place);
  const label = localised(options[place]?.label);
  return !label || label === own || ['. ', ' '].some((gap) => label.startsWith(own + gap))
    ? label
    : `${own}. ${label}`;
}

export function correctAnswer({ scoring, interaction }: ExamQuestionRecord): string {
  const schema = scoring?.correct_answer_schema;
  if (!schema) return '—';
  const { value, values, text } = schema;
  const keywords = schema.keywords ?? (isRecord(value) ? value['keywords'] : undefined);
  switch (scoring.mode) {
    case 'single_choice':
    case 'true_false': {
      const options = interaction.options ?? [];
      const place = options.findIndex((option) => String(option.value) === String(value));
      return named(options, place) || String(value);
    }
    case 'multiple_choice':
    case 'set_match':
      return Array.isArray(values) ? values.join(', ') : '';
    case 'keyword_match':
    case 'keywords':
      return Array.isArray(keywords) ? keywords.join(' / ') : '';
    case 'ordered_match':
      if (Array.isArray(values)) return values.join(' → ');
      if (values) return pairsText(values);
  }
  return String(value ?? text ?? JSON.stringify(values) ?? '—');
}

/** With its question, a chosen letter is followed by what it stands for. */
export function userAnswer(answer: RawAnswer, question?: ExamQuestionRecord): string {
  if (answer === undefined || answer === null || answer === '')
    return t('learn.hskResult.noAnswer', '（未作答）');
  if (typeof answer === 'boolean') return answer ? '对 / True' : '错 / False';
  if (Array.isArray(answer)) return answer.join(', ');
  if (typeof answer === 'object') return pairsText(answer);
  const options = question?.interaction.options ?? [];
  const place = options.findIndex(({ key }, i) => key === answer || letter(i) === answer);
  return named(options, place) || String(answer);
}
