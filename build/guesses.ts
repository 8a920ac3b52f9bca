import type { Guesses } from '../src/questions/at-build/guesses.ts';

/** With fewer questions, a habit may be right by luck. */
const enough = 100;
/** A habit may be right that many times as often as chance. */
const most = 1.5;

const inHundred = (share: number) => Math.round(100 * share);

/** The kinds of questions whose answers are found without understanding them. */
export function givenAway(all: Guesses[]): string[] {
  const kinds: Guesses = {};
  for (const [kind, { count, chance, earned }] of all.flatMap((guesses) => Object.entries(guesses))) {
    const sum = (kinds[kind] ??= { count: 0, chance: 0, earned: {} });
    sum.count += count;
    sum.chance += chance;
    for (const [habit, own] of Object.entries(earned)) sum.earned[habit] = (sum.earned[habit] ?? 0) + own;
  }
  return Object.entries(kinds).flatMap(([kind, { count, chance, earned }]) =>
    Object.entries(earned).flatMap(([habit, found]) =>
      count < enough || found < most * chance
        ? []
        : `${kind}: whoever always takes ${habit} is right in ${inHundred(found / count)} of 100 questions, and by chance one is in ${inHundred(chance / count)}`,
    ),
  );
}
