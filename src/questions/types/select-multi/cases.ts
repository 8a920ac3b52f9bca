/*
 * Two questions: one whose right options A and C count in either order, but not with one missing,
 * added or doubled, and one for which no answer is right.
 */
import type { Case } from '../cases';

export default [
  {
    type: 'select_multi',
    options: [
      ['A', '苹果'],
      ['B', '米饭'],
      ['C', '香蕉'],
    ],
    schema: { keys: ['A', 'C'] },
    right: [
      ['A', 'C'],
      ['C', 'A'],
    ],
    wrong: [['A'], ['A', 'B', 'C'], ['A', 'A'], 'A'],
    reads: 'A. 苹果, C. 香蕉',
  },
  {
    type: 'select_multi',
    options: [['A', 'x']],
    schema: { keys: [''] },
    right: [],
    wrong: [['A'], ['']],
    reads: '',
  },
] satisfies Case[];
