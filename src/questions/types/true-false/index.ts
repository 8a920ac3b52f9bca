import { letter } from '../../in-words';
import type { RawAnswer } from '../../record';
import { accept } from '../../rule';
import { chooseOne, optionText, rightPlace } from '../one-of';
import type { QuestionType } from '../type';
import { TrueFalse } from './view';

/** Papers and older answers name the two options in different ways; controls answer by place: "A" is the first, true. */
const forms: RawAnswer[][] = [
  ['A', 'T', 'true', true],
  ['B', 'F', 'false', false],
];

const letterOf = (form: unknown) => ['A', 'B'].find((_, place) => forms[place]!.includes(form as RawAnswer));

/** The key is the letter of the right option, or any of its other forms. */
export const trueFalse: QuestionType<string> = {
  name: { fr: 'Vrai ou faux', en: 'True or false', 'zh-CN': '判断题' },
  task: chooseOne,
  showsTask: false,
  fromPaper(question, options) {
    const place = rightPlace(question);
    return {
      options: options.map((option, at) => ({ ...option, key: letter(at) })),
      correct: place < 0 ? letterOf(question.scoring?.correct_answer_schema?.value) : letter(place),
    };
  },
  rule: ({ correct }) => accept(forms.find((form) => form.includes(correct as RawAnswer)) ?? []),
  model: ({ correct }) => letterOf(correct),
  restore: letterOf,
  inWords: optionText,
  View: TrueFalse,
};
