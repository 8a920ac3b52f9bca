/*
 * Checks that the spellings of a level reduce to one digit or undefined, and that a lower written
 * level beats a higher one.
 */
import { expect, test } from 'vitest';
import { levelOf, nearest } from './level';

test.each([
  ['3', '3'],
  ['hsk1', '1'],
  ['7-9', '7'],
  ['hsk79', '7'],
  ['8', undefined],
  ['', undefined],
  [null, undefined],
])('%j is level %j', (text, level) => expect(levelOf(text)).toBe(level));

test.each([
  ['2', '2'],
  ['5', '3'],
  ['1', '2'],
])('for level %s, %s is the nearest of 2 and 3', (level, found) =>
  expect(nearest(level, ['3', '2'])).toBe(found),
);
