import { expect, test } from 'vitest';
import { readPapers } from './build/papers';

test('every paper can be put before a learner', async () => {
  expect((await readPapers()).problems).toEqual([]);
});
