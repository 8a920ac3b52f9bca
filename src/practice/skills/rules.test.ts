/*
 * Checks the rules of a set without any screen: picks, end, score, time and the choice of tab.
 */
import { expect, test } from 'vitest';
import type { SkillItem } from './item';
import { isFinished, isRight, resultOf, started, tabOf, withPick } from './rules';

const item: SkillItem = { stem: '', options: [], correct: 'A' };

test('counts first picks, and the time of the set', () => {
  let set = started(
    Array.from({ length: 10 }, () => item),
    1000,
  );
  // Seven keys match `A` and three don't; if the second pick counted, the score would be 10.
  for (const key of 'AAAAAAABCD') {
    set = withPick(withPick(set, key), 'A');
    set = { ...set, index: set.index + 1 };
  }
  expect(isFinished(set)).toBe(true);
  expect([isRight(set, 6), isRight(set, 7)]).toEqual([true, false]);
  // From 1,000 to 126,000 ms is 125 seconds, so 2 minutes and 5 seconds.
  expect(resultOf(set, 126_000)).toEqual({ right: 7, count: 10, accuracy: 70, minutes: 2, seconds: 5 });
});

test('opens the tab that the address names, if there is one', () => {
  // `toString` is a name that plain objects inherit, not a tab.
  expect(['fe', 'xx', null, 'toString'].map(tabOf)).toEqual(['fe', 'rc', 'rc', 'rc']);
});
