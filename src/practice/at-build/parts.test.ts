/*
 * Counts how often `madeOf` runs its maker: a stored result shows as a repeated number, a new one
 * as the next number.
 */
import { rmSync } from 'node:fs';
import { afterAll, expect, test } from 'vitest';
import { poolOf } from '@/syllabus/items';
import type { Pool } from '@/syllabus/items/pool';
import { madeOf } from './parts';

/**
 * The process number keeps runs at the same time from sharing stored files.
 */
const name = `test-part${process.pid}`;
// `madeOf` stores two things: its result, and what `besides` found.
afterAll(() => {
  for (const file of [name, `${name}-besides`]) rmSync(`.data/made/pages/${file}`);
});

test('what is made of some words is made anew when one of their sentences changes, and for no other', () => {
  const pool = poolOf('1');
  const own = pool.part(pool.words.slice(0, 50));
  const [first, ...others] = own.examples;
  const told = (change: Partial<Pool['examples'][number]>): Pool => ({
    ...own,
    examples: [{ ...first!, ...change }, ...others],
  });
  let made = 0;
  const get = (words: Pool, more?: unknown) =>
    madeOf(words, 'file:///x/a-ABCDEFGH.js', name, () => ++made, more);
  // The second pool is another object with the same words: content counts, not identity.
  expect([get(own), get(pool.part(own.words))]).toEqual([1, 1]);
  expect([get(told({ fr: 'Autre' })), get(told({ en: 'Other' })), get(told({ source: '别的。' }))]).toEqual([
    2, 3, 4,
  ]);
  // Every other sentence is said aloud, so its place matters, too.
  expect([get(told({ nth: 1 })), get(own, ['a mistake']), get(own, ['a mistake'])]).toEqual([5, 6, 6]);
  expect(get(pool.part(own.words.slice(1)))).toBe(7);
});
