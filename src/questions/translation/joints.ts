/**
 * Whether an answer is Chinese: whatever two signs stand side by side in it do so in some way to say the same. Ways may be mixed,
 * and words that nobody foresaw may stand in them, but signs that everybody has used stand in new neighbourhoods only by mistake.
 */
import { inRoots } from './same';

/** The ends of a clause. */
const [begin, end] = ['^', '$'];
const pause = `${end}${begin}`;
/** These never stand for a word that nobody foresaw. */
const small = new Set([...end, ...'的了着过地得吗们很就都也是在把被给对从到和不没二两个为']);

/** What a joint adds to the doubts where none, one or both of its signs were foreseen. */
const doubtful = [0, 0.3, 1];
/** A long sentence may hold more of them: so many for each sign, counted from a bit more than there are. */
const bearable = { each: 0.07, more: 5 };

const numeral = /[零〇一二两三四五六七八九十百千万亿\d]+/g;
const anyNumber = '#';
/** Numbers are compared apart. Only 一, 二 and 两 differ in where they stand. */
const withNumbers = (text: string, kept: RegExp) =>
  text.replace(numeral, (number) => (kept.test(number) ? number : anyNumber));
const formsOf = (text: string, kept = /^[一二两]$/) =>
  withNumbers(inRoots(text.replace(/\s/g, '')), kept).replace(/[^\p{L}\p{N}#]+/gu, pause);

export type Joints = { known: Set<string>; signs: Set<string> };

/** The joints of all sentences that some ways stand for. */
export function jointsOf(ways: string[]): Joints {
  const known = new Set<string>();
  for (const way of ways) {
    let before = new Set(begin);
    for (const [i, piece] of way.split(/\[([^\]]*)\]/).entries()) {
      const after = new Set<string>();
      for (const text of i % 2 ? piece.split('/') : [piece]) {
        const written = [formsOf(text), formsOf(text, /^$/)];
        for (const form of [...written, ...written.map((one) => one.replaceAll(pause, ''))]) {
          for (const sign of before) if (form) known.add(sign + form[0]);
          for (let at = 1; at < form.length; at++) known.add(form.slice(at - 1, at + 1));
          for (const sign of form ? form.slice(-1) : before) after.add(sign);
        }
      }
      before = after;
    }
    for (const sign of before) known.add(sign + end);
  }
  return { known, signs: new Set([...known].join('')) };
}

/** How much of an answer looks wrong beside the ways to say it; more than 1 is too much. */
export function doubtsAbout(answer: string, { known, signs }: Joints): number {
  const isForeseen = (sign: string) => small.has(sign) || signs.has(sign);
  const text = `${formsOf(answer)}${end}`
    .replace(/^\$\^|\$\^(?=\$)/g, '')
    // Some part clauses that others join.
    .replace(/(.)\$\^(?=(.))/gu, (parted, a, b) => (known.has(a + b) ? a : parted));
  let doubts = 0;
  for (let at = 1; at < text.length; at++) {
    const [a = '', b = ''] = text.slice(at - 1, at + 1);
    if (a !== begin && b !== begin && !known.has(a + b))
      doubts += doubtful[[a, b].filter(isForeseen).length]!;
  }
  return doubts / (bearable.each * (text.length + bearable.more));
}
