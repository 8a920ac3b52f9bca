/** What she says to something told, and asks about it. */
import type { Talk } from '../talk';
import { type Answer, best, choose, enough, hurts } from './choose';
import { type Found, find } from './find';
import { keyOf, leadTo } from './next';
import { isLittle, type Said } from './said';
import { type TakenUp, takeUp } from './take-up';
import type { Question } from './talks';

/** What comes after a “but” is what one wants to tell. */
const but = /^.+?(?:[，,]\s*(?:但是?|可是|不过)|,?\s(?:mais|but)\s)\s*/isu;
function withoutBefore(one: Said): Said {
  const rest = { ...one, text: one.text.replace(but, '') };
  return isLittle(rest) ? one : rest;
}

/** What is told: each sentence, and all together. */
function partsOf(told: Said[]): Said[] {
  const telling = told.filter((one) => !isLittle(one)).map(withoutBefore);
  const hurting = telling.filter(({ text }) => hurts(text));
  const all = hurting.length ? hurting : telling.length ? telling : told;
  const together = { ...all[0]!, text: all.map(({ text }) => text).join(' ') };
  return all.length > 1 ? [together, ...all] : all;
}

/** Messages that are so like one another tell about the same, and the questions that the nearest answer need no asking. */
const near = 0.65;
const nearest = 4;
const answeredBy = (found: Found[]): string[] =>
  found
    .filter(({ exchange: { to }, alike }) => typeof to !== 'string' && alike > near)
    .sort((a, b) => b.alike - a.alike)
    .slice(0, nearest)
    .map(({ exchange: { to } }) => keyOf(to as Question));

/** A written reply that is so sure says more than what the learner's own words lead to. */
const surelyFits = 0.85;

type Told = TakenUp & {
  from?: Answer;
  /** The questions that need no asking any more. */
  seen: string[];
};

/** What was written for it, or else what follows from the words themselves. */
export function reactTo(
  told: Said[],
  talk: Talk,
  asked: string,
  waiting: Question | undefined,
  isBeside: boolean,
): Told {
  const { memory } = talk;
  const parts = partsOf(told);
  const found = parts.map((one) => find(one, waiting));
  // Whoever asks wants an answer, and no word on all the rest.
  const least = isBeside && !parts.some(({ text }) => hurts(text)) ? enough.beside : enough.told;
  // 五个星期 answers one question, and means something else after another.
  const mayFit = ({ exchange: { to } }: Found) => !asked || to === waiting || to === 'told';
  const written = best(
    parts.flatMap((one, i) => choose(one, found[i]!.filter(mayFit), memory, least, waiting) ?? []),
  );
  const taken = takeUp(told, talk, asked, isBeside);
  const seen = [...(waiting ? [keyOf(waiting)] : []), ...new Set(answeredBy(found.flat())), ...taken.facts];
  const fits = written && (written.sure > surelyFits || !(taken.says || taken.asks));
  if (!fits) return { ...taken, says: isBeside && !taken.name ? undefined : taken.says, seen };
  const next = leadTo(written.exchange.next, { ...memory, seen: [...memory.seen, ...seen] });
  return {
    ...taken,
    says: written.line,
    // Some replies end what was talked about.
    asks: written.exchange.next ? (next && !taken.tells(next[0]) ? next : taken.asks) : undefined,
    from: written,
    seen,
  };
}
