/*
 * Checks when reasonFor puts a title or pattern before the meaning, and when the meaning stands
 * alone.
 */
import { expect, test } from 'vitest';
import { reasonFor } from './grammar';

// The third meaning names only 其他, so its title stays.
test.each([
  ['介词“把”', 'before the verb', '把', '把 = before the verb'],
  ['代词“别人、咱们”', '别人 other people; 咱们 we', '咱们', '别人 other people; 咱们 we'],
  ['代词“别的、其他”', 'other; with a number 其他', '别的', '别的、其他 = other; with a number 其他'],
  ['从……起', 'from … on', '起', '从……起 = from … on'],
])('%s: “%s”, beside a sentence with %s', (name, en, word, reason) => {
  expect(reasonFor({ name, fr: '', en }, word, 'en')).toBe(reason);
});
