/*
 * Checks how path progress is read from the device and joined with rows from the account. Each
 * test seeds a fake store under `pathKey` and looks at it again through `readPath`.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { joinPath, nextStep, passedSteps, pathKey, readPath } from './progress';

const row = (id: string, stars: number, best: number) => ({
  ref_key: `pluie:hsk1:${id}`,
  progress: best,
  duration_sec: 180,
  payload: { stars, plays: 2 },
});

// `11.1` is no step of the path, so its stars don't count.
test('the next step is the first without a star, whatever lies behind it', () => {
  const store = fakeStore({
    [pathKey]: {
      hsk1: {
        '1.1': { stars: 1 },
        '1.2': { stars: 2 },
        '1.3': { stars: 0 },
        '2.1': { stars: 3 },
        '11.1': { stars: 3 },
      },
    },
  });
  expect(passedSteps(readPath(store))).toEqual(['1.1', '1.2', '2.1']);
  expect(nextStep(readPath(store))).toBe('1.3');
  expect(nextStep(readPath(fakeStore({ [pathKey]: 'none' })))).toBe('1.1');
});

test('other devices only ever raise what stands here', () => {
  const store = fakeStore({
    [pathKey]: { hsk2: {}, hsk1: { '4.3': { stars: 3, best: 95, plays: 4, at: 7 } } },
  });
  // Two stars and 80 are below what is kept, and `village-1` is no step.
  expect(joinPath(store, [row('4.3', 2, 80), row('village-1', 3, 100)])).toBe(false);
  // `1.1` is new here; its 72 comes from `progress`, since the payload has no `best`.
  expect(joinPath(store, [row('4.3', 2, 97), row('1.1', 1, 72)])).toBe(true);
  expect(readPath(store)).toMatchObject({
    '4.3': { stars: 3, best: 97, plays: 4, at: 7 },
    '1.1': { stars: 1, best: 72, plays: 2 },
  });
  expect(store.read(pathKey)).toHaveProperty('hsk2');
});
