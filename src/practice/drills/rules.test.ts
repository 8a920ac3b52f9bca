/*
 * Runs the rules of a series together with its keeping, on a fake store and with a fixed dice.
 * States are passed from one rule to the next as the screen does it, so the tests also cover how
 * `idx` and the `_done` flags work together.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import type { DrillItem } from './item';
import { advanced, atFirst, begun, doneCount, judged, restored, skipped, withTypes } from './rules';
import { clearSeries, loadSeries, saveSeries } from './series';

/**
 * `q0` is the only item of another type, so a choice of `vocab_pick` must leave it out.
 */
const items = Array.from(
  { length: 4 },
  (_, i) => ({ id: `q${i}`, type: i ? 'vocab_pick' : 'order_input', fr: { stem: 'Ordre' } }) as DrillItem,
);
const ids = (pool: DrillItem[]) => pool.map(({ id }) => id);
/**
 * The expected ids rely on this constant throw keeping the items in their order.
 */
const never = () => 0.999;

test('a series has items of the chosen types only, and each answer counts once', () => {
  const chosen = withTypes({ ...atFirst, size: 2 }, (type) => type === 'vocab_pick');
  let state = advanced(begun(chosen, items, never), 'fr');
  expect(ids(state.pool)).toEqual(['q1', 'q2']);
  expect(state.current!.stem).toBe('Ordre');

  state = advanced(judged(state, true), 'en');
  expect(state).toMatchObject({ score: 10, correct: 1, idx: 2, answered: false });
  expect(doneCount(state)).toBe(1);
  // With `idx` at 2 the item on screen is at place 1, so `q2` goes.
  expect(ids(skipped(state).pool)).toEqual(['q1']);
  expect(doneCount(begun(state, state.pool))).toBe(0);
  expect(
    begun(
      withTypes(state, () => false),
      items,
    ).pool,
  ).toEqual([]);
});

test('a series goes on where it was left, whatever the file still has', () => {
  const store = fakeStore();
  const open = advanced(judged(advanced(begun(atFirst, items, never), 'fr'), true), 'fr');
  saveSeries('hsk3', open, store);
  const kept = loadSeries('hsk3', store)!;
  expect(kept).toMatchObject({ v: 1, idx: 1, score: 10, correct: 1, done: [1, 0, 0, 0] });
  expect(restored(atFirst, kept, items)).toMatchObject({ idx: 1, score: 10, size: 10 });

  // `q1` is answered before saving, so the kept place stays 2 instead of stepping back to 1.
  saveSeries('hsk3', judged(open, false), store);
  const next = loadSeries('hsk3', store)!;
  expect(next.idx).toBe(2);
  // Without `q0` only `q1` lies before the kept place 2, so `idx` becomes 1.
  const rest = restored(atFirst, next, items.slice(1))!;
  expect([rest.idx, doneCount(rest), ids(rest.pool)]).toEqual([1, 1, ['q1', 'q2', 'q3']]);
  expect(restored(atFirst, next, [])).toBeUndefined();

  clearSeries('hsk3', store);
  expect(loadSeries('hsk3', store)).toBeUndefined();
});

test.each(['x', '{}', '{"qids":[]}', '[]'])('%s is no series', (text) => {
  expect(loadSeries('', fakeStore({ korv_series_hsk: text }))).toBeUndefined();
});
