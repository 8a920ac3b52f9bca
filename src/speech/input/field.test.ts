/*
 * Checks that gap puts a blank only between a written word and a further word that isn't Chinese.
 */
import { expect, test } from 'vitest';
import { gap } from './field';

test.each([
  ['Bonjour', 'hello', ' '],
  ['Bonjour', 'été', ' '],
  ['Bonjour', '你好', ''],
  ['Bonjour', ', merci', ''],
  ['Bonjour ', 'hello', ''],
  ['', 'hello', ''],
])('between "%s" and "%s" stands "%s"', (value, text, between) => {
  expect(gap(value, text)).toBe(between);
});
