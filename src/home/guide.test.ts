/*
 * Checks a 138 wide menu: 900 - 138 = 762, otherwise 8 from an edge.
 */
import { expect, test } from 'vitest';
import { menuLeft } from './guide';

test.each([
  ['hangs from its button', 900, 762],
  ['stays off the left edge', 60, 8],
  ['stays off the right edge', 1040, 854],
])('the level menu %s', (_, buttonRight, left) => {
  expect(menuLeft(buttonRight, 138, 1000)).toBe(left);
});
