/**
 * How unlikely a sentence is in colloquial Chinese.
 *
 * `colloquial.bin` holds what learners need of open-gram, a language model by Kefu Chai, Yong Sun, Wei Xue and Mike Qin under the
 * licence Creative Commons Attribution-Share Alike 3.0, https://creativecommons.org/licenses/by-sa/3.0/. It is shortened and
 * rounded, and stands under the same licence. `learning/colloquial.ts` makes it.
 */
import { readFileSync } from 'node:fs';
import { once } from '@/lib/once';
import type { Marked } from './kinds';
import type { Way } from './ways';

export const file = 'src/assistant/answers/mistakes/colloquial.bin';
/** The longest word has so many signs. */
export const longest = 5;
/** What pairs cost is kept in so many parts of one. */
export const finest = 12;

/** The costs are logarithms. A pair that isn’t kept costs what its first word adds to what the second costs alone. */
const model = once(() => {
  const all = readFileSync(file);
  const bytes = all.buffer.slice(all.byteOffset, all.byteOffset + all.length);
  const [words = 0, pairs = 0] = new Uint32Array(bytes, 0, 2);
  const starts = new Uint32Array(bytes, 8, words + 1);
  let at = 4 * (words + 3);
  const costs = new Uint16Array(bytes, at, 2 * words);
  const seconds = new Uint16Array(bytes, (at += 4 * words), pairs);
  const pairCosts = new Uint8Array(bytes, (at += 2 * pairs), pairs);
  const names = all.toString('utf8', at + pairs).split(' ');
  const numbers = new Map(names.map((name, i) => [name, i]));
  return {
    numbers,
    cost(first: number, second: number): number {
      let [from, to] = [starts[first]!, starts[first + 1]!];
      while (from < to) {
        const middle = (from + to) >> 1;
        if (seconds[middle]! < second) from = middle + 1;
        else to = middle;
      }
      return from < starts[first + 1]! && seconds[from] === second
        ? pairCosts[from]! / finest
        : (costs[2 * second]! + costs[2 * first + 1]!) / 1000 - 20;
    },
  };
});

/** A word, and what a text costs that ends with it. */
type Step = { word: number; cost: number };

const costOf = (steps: Step[][]): number => Math.min(...steps.at(-1)!.map(({ cost }) => cost));

const signsOf = ({ text }: Marked): string =>
  /^[\u4e00-\u9fff]/.test(text) ? text : /[\p{L}\d]/u.test(text) ? '*' : '，';

/** A sentence, cut into words in whatever way costs least. */
export class Colloquial {
  private row: string;
  /** Where each word begins, and the end of the last one. */
  private places = [0];
  /** For each place all words that end there. */
  private steps: Step[][];

  constructor(sentence: Marked[]) {
    this.row = '';
    for (const word of sentence) this.places.push((this.row += signsOf(word)).length);
    this.steps = this.walk(`${this.row}。`, [[{ word: model().numbers.get('。')!, cost: 0 }]]);
  }

  /** Goes on where the signs differ from those that were read. */
  private walk(row: string, known: Step[][]): Step[][] {
    const { numbers, cost } = model();
    const steps = Array.from({ length: row.length + 1 }, (_, i) => known[i] ?? []);
    for (let from = Math.max(0, known.length - longest); from < row.length; from++)
      for (let to = Math.max(from + 1, known.length); to <= from + longest && to <= row.length; to++) {
        const word = numbers.get(row.slice(from, to)) ?? (to === from + 1 ? 0 : undefined);
        if (word === undefined) continue;
        let least = Infinity;
        for (const last of steps[from]!) least = Math.min(least, last.cost + cost(last.word, word));
        if (least < Infinity) steps[to]!.push({ word, cost: least });
      }
    return steps;
  }

  /** How much likelier the sentence is once it’s mended. */
  gain({ from, to, words }: Way): number {
    const start = this.places[from]!;
    const row = `${this.row.slice(0, start)}${words.map(signsOf).join('')}${this.row.slice(this.places[to])}。`;
    return costOf(this.steps) - costOf(this.walk(row, this.steps.slice(0, start + 1)));
  }
}
