import type { Met } from '@/lib/progress/met';

/**
 * What somebody who has come this far understands, for practice that shows no new words. Where that is less than `enough`, what
 * comes next in the course joins it: a text comes with the latest word in it.
 */
export function understood<T>(all: readonly T[], textsOf: (one: T) => string[], met: Met, enough = 0): T[] {
  if (!met.ahead.length) return [...all];
  const placeOf = new Map(met.ahead.map((word, place) => [word, place]));
  const placed = all.map((one) => ({
    one,
    place: Math.max(-1, ...met.newIn(...textsOf(one)).map((word) => placeOf.get(word)!)),
  }));
  const known = placed.filter(({ place }) => place < 0);
  const chosen = known.length < enough ? placed.sort((a, b) => a.place - b.place).slice(0, enough) : known;
  return chosen.map(({ one }) => one);
}
