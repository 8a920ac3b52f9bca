/*
 * Three choices of one: the paper names the right option by value, by key and value, or not at
 * all, and then no answer is right. An answer must be the exact key, so b and CAB are wrong.
 */
import type { Case } from '../cases';

export default [
  {
    type: 'select_one',
    options: [
      ['A', 'A. 喝 (hē)'],
      ['B', 'B. 写 (xiě)'],
    ],
    schema: { value: 'B' },
    right: ['B'],
    wrong: ['A', 'b', ['B']],
    reads: 'B. 写 (xiě)',
  },
  {
    // An order of sentences, chosen as one option.
    type: 'ordering',
    options: [
      ['A', 'BCA'],
      ['B', 'CAB'],
    ],
    schema: { key: 'B', value: 'CAB' },
    right: ['B'],
    wrong: ['A', 'CAB'],
    reads: 'B. CAB',
  },
  { type: 'select_one', options: [['A', 'A']], right: [], wrong: ['A'], reads: '' },
] satisfies Case[];
