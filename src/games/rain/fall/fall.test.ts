/*
 * Checks the arithmetic of the speed and the placing of boxes with plain numbers, without a page.
 * The second test goes the way of a golden item: room is made for it, then everything falls step
 * by step, and after each step no two boxes may overlap.
 */
import { expect, test } from 'vitest';
import { type Box, fallBy, freePlace, makeRoom } from './places';
import { fallSpeed, mostItems, speedFactor } from './rules';

const box = (x: number, y: number, w = 100, h = 40): Box => ({ x, y, w, h });

test('speeds up with time and hits, up to a limit', () => {
  const run = { speed: 1, level: '1', elapsed: 0, hits: 0 } as const;
  expect(speedFactor(run)).toBe(1);
  expect(speedFactor({ ...run, elapsed: 180 })).toBe(2);
  expect(speedFactor({ ...run, hits: 60 })).toBe(2.2);
  expect(speedFactor({ ...run, level: '7-9', speed: 2 })).toBeCloseTo(2.76);
  expect(fallSpeed({ width: 400, height: 576 })).toBe(40);
  expect(fallSpeed({ width: 800, height: 220 })).toBe(22);
  expect([
    mostItems({ width: 400, height: 0 }, '1', false),
    mostItems({ width: 800, height: 0 }, '7-9', true),
  ]).toEqual([4, 9]);
});

test('words never cover each other, whatever falls faster', () => {
  expect(freePlace(box(0, 0), [box(0, 0, 400)], 400)).toBeUndefined();
  // The dice give x = 6 + 0.99 · 288, about 291, clear of the other box and its margin, which end
  // at 212.
  expect(freePlace(box(0, 0), [box(0, 0, 200)], 400, () => 0.99)).toBeGreaterThan(212);

  const gold = { ...box(0, 50, 300), slow: 3 };
  const fillers = [box(0, 60), box(0, 110), box(150, 0)].map((one) => ({ ...one, slow: 1 }));
  const items = [gold, ...fillers];
  // The fillers move to 108, 166 and 108: the second gives way to the first, the third stands
  // beside both.
  makeRoom(gold, items);
  for (let step = 0; step < 400; step++) {
    fallBy(2, items);
    for (const one of items)
      for (const other of items)
        if (one !== other)
          expect(
            one.x + one.w <= other.x ||
              other.x + other.w <= one.x ||
              one.y + one.h <= other.y ||
              other.y + other.h <= one.y,
          ).toBe(true);
  }
});
