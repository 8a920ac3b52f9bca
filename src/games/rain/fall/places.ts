/** Keeps the falling words apart, so that each can be read. */
import type { Dice } from '@/lib/chance';

export type Box = { x: number; y: number; w: number; h: number };

const meet = (a: Box, b: Box, across: number, down: number): boolean =>
  a.x < b.x + b.w + across && b.x < a.x + a.w + across && a.y < b.y + b.h + down && b.y < a.y + a.h + down;

export const tooClose = (a: Box, b: Box): boolean => meet(a, b, 12, 16);

/** A place beside everything that falls already; nothing where there is no room. */
export function freePlace(box: Box, others: readonly Box[], width: number, dice: Dice = Math.random) {
  for (let tries = 0; tries < 20; tries++) {
    const x = 6 + dice() * Math.max(1, width - box.w - 12);
    if (!others.some((other) => tooClose({ ...box, x }, other))) return x;
  }
  return undefined;
}

/** Whatever stands in the way of a box moves below it, and so does what it meets there. */
export function makeRoom(box: Box, others: readonly Box[]): void {
  for (const other of others.filter((one) => one !== box && tooClose(box, one))) {
    other.y = box.y + box.h + 18;
    makeRoom(
      other,
      others.filter((one) => one !== box),
    );
  }
}

/** Everything falls so far, divided by its own slowness; what is faster queues behind what is slower. */
export function fallBy(distance: number, items: readonly (Box & { slow: number })[]): void {
  const fromBelow = [...items].sort((a, b) => b.y - a.y);
  fromBelow.forEach((item, place) => {
    const next = { x: item.x, y: item.y + distance / item.slow, w: item.w, h: item.h };
    if (!fromBelow.slice(0, place).some((below) => meet(next, below, 10, 14))) item.y = next.y;
  });
}
