/** How usual a sentence is, as far as everything that the app teaches can tell: its words, and the kinds of its words, in a row. */
import type { Marked } from './kinds';

/** The same numbers and names never come again, but others do. */
const number = /^(?![一两二半几]$)[\d零〇一二两三四五六七八九十百千万亿几半]+$/;
/** A word that comes so often is a kind of its own. */
const common = 60;
const ends = ['^', '^', '^'] as const;

type Counts = { all: Map<string, number>; before: Map<string, number>; followers: Map<string, number> };
const counts = (): Counts => ({ all: new Map(), before: new Map(), followers: new Map() });
const add = (map: Map<string, number>, key: string, n: number) => map.set(key, (map.get(key) ?? 0) + n);

function count({ all, before, followers }: Counts, context: string, next: string, n: number): void {
  const key = `${context}|${next}`;
  const was = all.get(key) ?? 0;
  all.set(key, was + n);
  add(before, context, n);
  if (!was || was + n === 0) add(followers, context, n);
}

/** What the longer context tells, as far as it has been seen, and what the shorter one does. */
function mix(
  { all, before, followers }: Counts,
  context: string,
  next: string,
  shorter: number,
  trust: number,
) {
  const seen = before.get(context);
  if (!seen) return shorter;
  const doubt = followers.get(context)! * trust + 1;
  return ((all.get(`${context}|${next}`) ?? 0) + doubt * shorter) / (seen + doubt);
}

export class Familiar {
  private words = counts();
  private kinds = counts();
  private often = new Map<string, number>();

  constructor(sentences: Marked[][]) {
    for (const { text } of sentences.flat()) add(this.often, text, 1);
    for (const sentence of sentences) this.learn(sentence);
  }

  private rowsOf(sentence: Marked[]): [words: string[], kinds: string[]] {
    const words: string[] = [...ends];
    const kinds: string[] = [...ends];
    for (const { text, kind } of sentence) {
      const isSign = !/[\p{L}\d]/u.test(text);
      if (isSign && words.at(-1) === ',') continue;
      const word = isSign ? ',' : number.test(text) ? '#' : text;
      words.push(word);
      kinds.push(
        isSign || word === '#' || (this.often.get(text) ?? 0) >= common
          ? word
          : `${kind}${Math.min(text.length, 2)}`,
      );
    }
    if (words.at(-1) === ',') for (const row of [words, kinds]) row.pop();
    return [
      [...words, '$'],
      [...kinds, '$'],
    ];
  }

  /** Learns a sentence, or forgets it when `n` is -1. */
  learn(sentence: Marked[], n = 1): void {
    const [words, kinds] = this.rowsOf(sentence);
    for (let i = ends.length; i < words.length; i++) {
      count(this.words, `=${kinds[i]}`, words[i]!, n);
      for (const length of [1, 2]) count(this.words, words.slice(i - length, i).join(' '), words[i]!, n);
      for (const length of [0, 1, 2, 3])
        count(this.kinds, kinds.slice(i - length, i).join(' '), kinds[i]!, n);
    }
  }

  /** The logarithms of how likely its words are, and their kinds alone. */
  rate(sentence: Marked[]): { words: number; kinds: number } {
    const [words, kinds] = this.rowsOf(sentence);
    const rated = { words: 0, kinds: 0 };
    for (let i = ends.length; i < words.length; i++) {
      let kind = 1e-4;
      for (const length of [0, 1, 2, 3])
        kind = mix(this.kinds, kinds.slice(i - length, i).join(' '), kinds[i]!, kind, 1);
      let word = kind * mix(this.words, `=${kinds[i]}`, words[i]!, 1e-4, 0.1);
      for (const length of [1, 2])
        word = mix(this.words, words.slice(i - length, i).join(' '), words[i]!, word, 2);
      rated.words += Math.log(word);
      rated.kinds += Math.log(kind);
    }
    return rated;
  }
}
