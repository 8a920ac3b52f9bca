/*
 * Tests the two rules that work without a page: where nodes stand on the circle, and which word an
 * address asks for, including an escape cut short that can't be decoded.
 */
import { expect, test } from 'vitest';
import { askedWord, nodeAt } from './rules';

test('nodes stand clockwise from the top', () => {
  const places = (count: number) =>
    Array.from({ length: count }, (_, i) => Object.values(nodeAt(i, count)).join(' '));
  expect(places(4)).toEqual(['50.0% 9.0%', '91.0% 50.0%', '50.0% 91.0%', '9.0% 50.0%']);
  // The second of six stands 30° above the horizontal: 50 + 41 × 0.866 = 85.5.
  expect(places(6).slice(0, 3)).toEqual(['50.0% 9.0%', '85.5% 29.5%', '85.5% 70.5%']);
});

test.each([
  ['?fiche=%E4%BD%A0%E5%A5%BD', '你好'],
  ['?fiche=%E4%BD', undefined],
  ['', undefined],
])('the address %s asks for %s', (search, hanzi) => {
  const word = { id: 'a', hanzi: '你好', py: '', ring: [], chars: [], examples: [] };
  expect(askedWord([word], search)?.hanzi).toBe(hanzi);
});
