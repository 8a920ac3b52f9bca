/** What questions with one right option have in common. */
import type { ComponentChildren } from 'preact';
import type { ExamQuestionRecord } from '../record';
import { type Gradable, type ViewProps, verdict } from './type';

export const chooseOne = {
  fr: 'Choisissez une réponse',
  en: 'Choose one answer',
  'zh-CN': '选择一个答案',
};

/** The place of the right option, or -1. Papers name it by its key, its value, or both. */
export function rightPlace({ scoring, interaction }: ExamQuestionRecord): number {
  const { key, value } = scoring?.correct_answer_schema ?? {};
  const options = interaction.options ?? [];
  const byKey = key ? options.findIndex((option) => option.key === key) : -1;
  if (byKey >= 0) return byKey;
  const wanted = String(value ?? '');
  return wanted ? options.findIndex((option) => String(option.value ?? option.key) === wanted) : -1;
}

/** An option by its letter and its text. Pictures have no text. */
export function optionText(key: string, { options }: Pick<Gradable, 'options'>): string {
  const content = options.find((option) => option.key === key)?.content;
  return content && content !== key ? `${key}. ${content}` : key;
}

type Props = ViewProps<string> & { option: string; class: string; children: ComponentChildren };

/** An option that takes the place of any other. */
export function OneOf({ question, answer, judged, set, option, class: name, children }: Props) {
  const isChosen = answer === option;
  return (
    <label
      class={`option ${name}${isChosen ? ' selected' : ''}${verdict(judged, judged?.model === option, isChosen)}`}
      data-key={option}
    >
      <input
        type="radio"
        class="visually-hidden"
        name={`uqr-${question.id}`}
        checked={isChosen}
        onChange={() => set(option)}
      />
      {children}
    </label>
  );
}
