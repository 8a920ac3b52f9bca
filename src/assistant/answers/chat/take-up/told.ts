/** What needs no asking any more. */
import { markedWords } from '../../mistakes/kinds';
import { type Clause, type Slot, slotsAskedIn } from './clause';

const telling = (text: string) =>
  markedWords(text).flatMap(({ text: word }) =>
    /^(?:我|你|他|她|它|[我你他她它]们|的|了|吗|呢|吧|是|在|有|很|都|也|一般|什么|谁|哪儿|怎么样|几|多少|多久|一|个|现在|[^\p{L}]*)$/u.test(
      word,
    )
      ? []
      : word,
  );

/** Nobody is asked twice how old their daughter is, or what she is called. */
const lasting: Slot[] = ['age', 'name'];
export const factsOf = ({ about, tells }: Clause): string[] =>
  lasting.flatMap((slot) =>
    tells.has(slot) && about.who === 'other' ? `told:${about.pronoun ?? '他'} ${slot}` : [],
  );
export const isFact = (question: string, seen: string[]): boolean =>
  slotsAskedIn(question).some((slot) =>
    seen.includes(`told:${question.match(/[他她它](?!们)/)?.[0]} ${slot}`),
  );

/** Whether the message has told it, or somebody who spoke of the same before. */
export function isTold(question: string, clauses: Clause[], before: Clause[]): boolean {
  const asked = slotsAskedIn(question);
  if (asked.length && clauses.some(({ tells }) => asked.every((slot) => tells.has(slot)))) return true;
  // “It’s my mum who makes them” tells who does.
  if (/谁[做教买洗开]/.test(question) && clauses.some(({ about }) => about.who === 'other')) return true;
  const words = telling(question);
  if (!words.length && !asked.length) return false;
  const isOfOther = /[他她它]/.test(question);
  return before.some(
    ({ text, tells, about }) =>
      (about.who === 'other' || !isOfOther) &&
      words.every((word) => text.includes(word)) &&
      asked.every((slot) => tells.has(slot)),
  );
}

/** Whoever was asked why isn't asked why again. */
export function asksTheSame(question: string, before: string): boolean {
  const slots = slotsAskedIn(question);
  const answered = slotsAskedIn(before);
  return (
    slots.length > 0 &&
    slots.every((slot) => answered.includes(slot)) &&
    !/^(?:time|place)$/.test(slots.join())
  );
}
