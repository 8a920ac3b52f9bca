/** A round through a village: up to ten questions, first those that are new, then those that were wrong. */
import type { Entry } from '../bank';
import type { TypeKey } from '../level-data';
import type { VillageProgress } from '../progress';

const length = 10;

/** From recognising to writing: a round begins with what is easiest. */
const byEase: TypeKey[] = ['single', 'translate', 'multi', 'read', 'illSent', 'sort', 'findErr', 'dictation'];

export type Round = { entries: Entry[]; at: number; verdicts: boolean[] };

/** `entries` come in any order and keep it among equals. */
export function roundOf(entries: readonly Entry[], { items }: VillageProgress): Round {
  const rank = ({ id }: Entry) => (items[id] === undefined ? 0 : items[id] === 0 ? 1 : 2);
  const sorted = [...entries].sort((a, b) => rank(a) - rank(b));
  const ease = ({ item }: Entry) => byEase.indexOf(item.type);
  // What is right already only comes again when nothing else is left.
  const open = sorted.filter((entry) => rank(entry) < 2);
  const chosen = (open.length ? open : sorted).slice(0, length).sort((a, b) => ease(a) - ease(b));
  return { entries: chosen, at: 0, verdicts: [] };
}

export const judged = (round: Round, right: boolean): Round => ({
  ...round,
  verdicts: [...round.verdicts, right],
});
export const next = (round: Round): Round => ({ ...round, at: round.at + 1 });
export const isOver = ({ at, entries }: Round): boolean => at >= entries.length;
export const rightIn = ({ verdicts }: Round): number => verdicts.filter(Boolean).length;
