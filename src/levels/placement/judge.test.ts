/*
 * Checks `judge` and `correctText` on one question for each of the four ways to answer. A single
 * right and a single wrong answer go through the real grader, one that throws and none at all, and
 * the verdict must stay the same.
 */
import { expect, test } from 'vitest';
import { grade } from '@/questions/grader';
import type { PlacementItemRecord } from './item';
import { correctText, judge } from './judge';

const item = (more: Partial<PlacementItemRecord>): PlacementItemRecord => ({
  id: 'q',
  type: 'vocab_pick',
  level: 1,
  responseMode: 'select_one',
  ...more,
});
const options = [
  { key: 'A', content: '我' },
  { key: 'B', content: '是' },
  { key: 'C', content: '学生' },
];
const several = item({ responseMode: 'select_multi', options, correct: ['A', 'C'] });
/**
 * For ordering, the right answer holds the contents of the options, not their keys as in the
 * question above.
 */
const order = item({ responseMode: 'order', options, correct: ['我', '是', '学生'] });
const typed = item({ responseMode: 'type_text', correct: 'I like tea.' });

test.each([
  [item({ options, correct: 'B' }), 'B', 'A', '是'],
  [several, ['C', 'A'], ['A'], 'A, C'],
  [order, ['我', '是', '学生'], ['学生', '是', '我'], '我是学生'],
  [typed, ' i like TEA ', 'tea', 'I like tea.'],
])('%j', (question, right, wrong, told) => {
  const broken = {
    grade() {
      throw new Error('broken');
    },
  };
  // Without a grader, too, nobody loses a right answer.
  for (const grader of [{ grade }, broken, undefined]) {
    // Passing undefined brings in the parameter's default, the `UnifiedGrader` of the window.
    // Where that is missing too, the call throws and `judge` compares the answers itself.
    expect(judge(question, right, grader)).toBe(true);
    expect(judge(question, wrong, grader)).toBe(false);
  }
  expect(correctText(question)).toBe(told);
});
