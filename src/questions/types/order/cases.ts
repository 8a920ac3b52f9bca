/*
 * One sentence in which 我 stands twice, so B and C may change places; an answer may also list the
 * words themselves.
 */
import type { Case } from '../cases';

export default [
  {
    type: 'order',
    options: [
      ['A', '是'],
      ['B', '我'],
      ['C', '我'],
      ['D', '的'],
    ],
    schema: { order: ['我', '是', '我', '的'] },
    right: [
      ['B', 'A', 'C', 'D'],
      ['C', 'A', 'B', 'D'],
      ['我', '是', '我', '的'],
    ],
    wrong: [['A', 'B', 'C', 'D'], ['B', 'A', 'C'], ['我是', '我的'], '我是我的'],
    reads: '我 是 我 的',
  },
] satisfies Case[];
