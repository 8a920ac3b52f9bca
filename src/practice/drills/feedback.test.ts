/*
 * Checks how the right answer is told after a wrong dictation: with its gaps marked, or whole
 * where marking wouldn't help.
 */
import { expect, test, vi } from 'vitest';
import { feedbackOf } from './feedback';
import type { DrillItem } from './item';

vi.stubGlobal('window', {});

test.each([
  ['你好', '你[们]好'],
  ['bu zhidao', '你们好'],
  ['', '你们好'],
])('after “%s”, the right answer is told as %s', (given, told) => {
  const item = { type: 'listen_dictation_input', rm: 'type_text', correct: '你们好' } as DrillItem;
  const { answer } = feedbackOf(item, false, given);
  // Brackets stand for the pieces marked as missed.
  expect(answer.map(({ text, missed }) => (missed ? `[${text}]` : text)).join('')).toBe(told);
});
