/*
 * Checks the word search against accents, case, word order, endings, filler words, other scripts
 * and empty queries.
 */
import { expect, test } from 'vitest';
import { matches } from './find';

// "listening" is cut to "listen" and the 2 is dropped, so that row matches. In the last row "wo"
// opens "words", but no word begins with "ai".
test.each([
  ['Leçons · Lessons · 课程', 'lecon', true],
  ['Leçons · Lessons · 课程', ' LEÇONS ', true],
  ['Leçons · Lessons · 课程', '课程', true],
  ['Préparer un examen', 'examens preparer', true],
  ['Préparer un examen', 'examen jeu', false],
  ['Préparer un examen', 'comment préparer mon examen ?', true],
  ['Préparer un examen', '<b>', false],
  ['Préparer un examen', '', true],
  ['Every HSK level. Listen and read.', 'HSK 2 listening', true],
  ['Every HSK level. Listen and read.', 'king', false],
  ['Play for a few minutes and remember your words.', 'wo ai ni', false],
])('%s has %s: %s', (text, query, expected) => {
  expect(matches(text, query)).toBe(expected);
});
