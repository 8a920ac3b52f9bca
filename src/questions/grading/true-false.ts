import type { RawAnswer } from '../record';
import type { Grader } from './grader';

/** Papers name the two options in different ways, and controls answer by place: "A" is the first, true. */
const forms: RawAnswer[][] = [
  ['A', 'T', 'true', true],
  ['B', 'F', 'false', false],
];

const accepted = (key: unknown) => forms.find((form) => form.includes(key as RawAnswer)) ?? [];

export const trueFalse: Grader = {
  accepted,
  grade: (answer, key) => accepted(key).includes(answer),
};
