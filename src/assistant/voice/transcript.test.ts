/*
 * Checks thinning and clipping with small numbers: output 1 reads input 3, where -1.5 clamps to
 * -32,768; output 2 reads input 6.
 */
import { expect, test } from 'vitest';
import { thinned } from './transcript';

test('a second of any recording becomes 16,000 samples, the loudest ones cut off', () => {
  const samples = Float32Array.from({ length: 48_000 }, (_, i) => (i === 3 ? -1.5 : i / 48_000));
  const thin = thinned(samples, 48_000, 1);
  expect(thin).toHaveLength(16_000);
  expect([...thin.slice(0, 3)]).toEqual([0, -32_768, 4]);
});
