/*
 * One matching question with the key L1→R2, L2→R1: the pairs may be written in any order, but a
 * missing or swapped pair is wrong.
 */
import type { Case } from '../cases';

export default [
  {
    type: 'match',
    options: [
      ['L1', 'L1: 你好！'],
      ['L2', 'L2: 谢谢！'],
    ],
    texts: ['L1: 你好！\nL2: 谢谢！', 'R1: 不客气。\nR2: 你好！'],
    schema: { values: { L1: 'R2', L2: 'R1' } },
    right: [{ L2: 'R1', L1: 'R2' }],
    wrong: [{ L1: 'R2' }, { L1: 'R1', L2: 'R2' }, ['R2', 'R1']],
    reads: 'L1→R2  L2→R1',
  },
] satisfies Case[];
