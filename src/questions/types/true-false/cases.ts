/*
 * Two questions whose options are keyed T and F, or true and false. Answers count in several older
 * forms, but the right one reads by its letter, as in "B. 错".
 */
import type { Case } from '../cases';

export default [
  {
    type: 'true_false',
    mode: 'true_false',
    options: [
      ['T', '对', true],
      ['F', '错', false],
    ],
    schema: { value: false },
    right: ['B', 'F', false, 'false'],
    wrong: ['A', 'T', true, 'true', 0],
    reads: 'B. 错',
  },
  {
    type: 'true_false',
    mode: 'single_choice',
    options: [
      ['true', '正确'],
      ['false', '错误'],
    ],
    schema: { key: 'true', value: '正确' },
    right: ['A', 'true'],
    wrong: ['B', 'false'],
    reads: 'A. 正确',
  },
] satisfies Case[];
