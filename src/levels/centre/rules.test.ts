/*
 * Checks when the latest change of level in an account counts as news. Each case starts from the
 * same placement and overrides one circumstance on this device.
 */
import { expect, test } from 'vitest';
import { type Change, isNews } from './rules';

const minute = 60_000;
const latest: Change = { at: 100 * minute, level: 4, how: 'placement' };
const checked = (at: number) => ({ level: 2, acc: 85, mode: 'target2', at: new Date(at).toISOString() });

// In the third case the device's own change is 900 milliseconds older, well within the skew
// allowed between two clocks.
test.each([
  ['found on another device', {}, true],
  ['seen before', { seen: latest.at }, false],
  [
    'found here, where the learner has chosen a lower level since',
    { own: [{ ...latest, at: latest.at - 900 }] },
    false,
  ],
  ['found before a lower level was checked', { test: checked(latest.at + minute) }, false],
  ['found after a lower level was checked', { test: checked(latest.at - minute) }, true],
])('the level of an account that was %s: news is %s', (_, here, news) => {
  expect(isNews(latest, { seen: 0, own: [], test: undefined, ...here })).toBe(news);
});
