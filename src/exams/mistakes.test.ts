/*
 * Checks that question ids lead to the script that holds their paper, for two short papers that
 * are in scripts of their own or shared, and two full ones.
 */
import { expect, test } from 'vitest';
import { readPapers } from '@/questions/at-build/papers';
import { scriptOf } from './mistakes';

test('every question is found in the script of its paper', async () => {
  const { records } = await readPapers();
  const scripts: Record<string, string> = {
    hsk1: '/learn/exam-papers-hsk1-hsk2.js',
    hsk1_full: '/learn/hsk1-full-paper.js',
    hsk1_10901: '/learn/papers/hsk1_10901.js',
    hsk2_full: '/learn/hsk2-full-paper.js',
  };
  for (const [paper, script] of Object.entries(scripts))
    for (const id of Object.keys(records[paper]!.questions)) expect(scriptOf(id), id).toBe(script);
  // An id that belongs to no paper has no script.
  expect(scriptOf('word-game')).toBeUndefined();
});
