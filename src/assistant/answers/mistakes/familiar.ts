/** How usual a sentence is, as far as everything that the app teaches can tell: its words, and the kinds of its words, in a row. */
import type { Marked } from './kinds';

/** The same numbers never come again, but others do. */
const number = /^(?![一两二半几]$)[\d零〇一二两三四五六七八九十百千万亿几半]+$/;
/** A word that comes so often is a kind of its own. */
const common = 60;

/** How often each of many numbers was seen. A `Map` of them takes four times as long. */
class Counts {
  private keys = new Float64Array(2 ** 16).fill(-1);
  private values = new Int32Array(2 ** 16);
  private size = 0;

  private slot(key: number): number {
    const last = this.keys.length - 1;
    let at = Math.imul(key | 0, 0x9e3779b1) ^ Math.imul((key / 2 ** 32) | 0, 0x85ebca6b);
    at = (at ^ (at >>> 15)) & last;
    while (this.keys[at] !== key && this.keys[at] !== -1) at = (at + 1) & last;
    return at;
  }

  get(key: number): number {
    return this.values[this.slot(key)]!;
  }

  /** Adds one, and tells how often it had been seen before. */
  add(key: number): number {
    const at = this.slot(key);
    if (this.keys[at] === -1) {
      if (this.size * 2 > this.keys.length) {
        this.grow();
        return this.add(key);
      }
      this.keys[at] = key;
      this.size++;
    }
    return this.values[at]!++;
  }

  private grow(): void {
    const { keys, values } = this;
    this.keys = new Float64Array(keys.length * 2).fill(-1);
    this.values = new Int32Array(keys.length * 2);
    keys.forEach((key, i) => {
      if (key === -1) return;
      const at = this.slot(key);
      this.keys[at] = key;
      this.values[at] = values[i]!;
    });
  }
}

/** What follows a context, and how often. A context is a number, made of the numbers of its words. */
class Followers {
  private all = new Counts();
  private seen = new Counts();
  private different = new Counts();

  constructor(private size: number) {}

  count(context: number, next: number): void {
    if (!this.all.add(context * this.size + next)) this.different.add(context);
    this.seen.add(context);
  }

  times(context: number, next: number): number {
    return this.all.get(context * this.size + next);
  }

  /** What this context tells, as far as it has been seen, and what a shorter one does. */
  chance(context: number, next: number, shorter: number, caution: number): number {
    const seen = this.seen.get(context);
    if (!seen) return shorter;
    const doubt = this.different.get(context) * caution + 1;
    return (this.all.get(context * this.size + next) + doubt * shorter) / (seen + doubt);
  }
}

/** More than there are words, and kinds. Three words, or four kinds, have to fit into one number. */
const [manyWords, manyKinds] = [2 ** 17, 2 ** 12];

/** A word as it is compared: its number, and that of its kind. */
export type Known = Marked & { word: number; sort: number; name: string };

const signless = (sentence: Known[]) => sentence.map(({ name, text }) => (name === ',' ? '' : text)).join('');

export class Familiar {
  private numbers = { words: new Map([['^', 0]]), kinds: new Map([['^', 0]]) };
  private often = new Map<string, number>();
  private known = new Map<string, Known>();
  private ofKind = new Followers(manyWords);
  private afterWords = [1, 2].map(() => new Followers(manyWords));
  private afterKinds = [0, 1, 2, 3].map(() => new Followers(manyKinds));
  private whole = new Set<string>();
  readonly end = this.know({ text: '$', kind: '.' });

  constructor(sentences: Marked[][]) {
    for (const { text } of sentences.flat()) this.often.set(text, (this.often.get(text) ?? 0) + 1);
    for (const sentence of sentences) this.learn(this.read(sentence));
  }

  private numberOf(text: string, of: 'words' | 'kinds'): number {
    const known = this.numbers[of];
    const own = known.get(text) ?? known.size;
    if (own === known.size) known.set(text, own);
    return own;
  }

  know(marked: Marked): Known {
    const { text, kind } = marked;
    const before = this.known.get(text);
    if (before) return before;
    const isSign = text !== '$' && !/[\p{L}\d]/u.test(text);
    const word = isSign ? ',' : number.test(text) ? '#' : text;
    const isOwnKind = word !== text || text === '$' || isSign || (this.often.get(text) ?? 0) >= common;
    const name = isOwnKind ? word : `${kind}${Math.min(text.length, 2)}`;
    const known = {
      text,
      kind,
      word: this.numberOf(word, 'words'),
      sort: this.numberOf(name, 'kinds'),
      name,
    };
    this.known.set(text, known);
    return known;
  }

  /** The words of a sentence without the signs around it; several signs in a row are one. */
  read(sentence: Marked[]): Known[] {
    const row: Known[] = [];
    for (const marked of sentence) {
      const known = this.know(marked);
      if (known.name !== ',' || row.at(-1)?.name !== ',') row.push(known);
      else row.push(this.know({ text: row.pop()!.text + marked.text, kind: '.' }));
    }
    if (row[0]?.name === ',') row.shift();
    if (row.at(-1)?.name === ',') row.pop();
    return row;
  }

  private learn(sentence: Known[]): void {
    this.whole.add(signless(sentence));
    const row = [...sentence, this.end];
    for (const [i, { word, sort }] of row.entries()) {
      this.ofKind.count(sort, word);
      let context = 0;
      for (const [length, after] of this.afterWords.entries()) {
        context += (row[i - length - 1]?.word ?? 0) * manyWords ** length;
        after.count(context, word);
      }
      context = 0;
      for (const [length, after] of this.afterKinds.entries()) {
        if (length) context += (row[i - length]?.sort ?? 0) * manyKinds ** (length - 1);
        after.count(context, sort);
      }
    }
  }

  /** Whether words of these kinds were ever seen side by side. */
  meet(first: Known | undefined, second: Known): boolean {
    return this.afterKinds[1]!.times(first?.sort ?? 0, second.sort) > 0;
  }

  /** How often these words stood in a row. */
  met(first: Known | undefined, second: Known | undefined, third?: Known): number {
    const [one, two] = [first?.word ?? 0, second?.word ?? 0];
    return third
      ? this.afterWords[1]!.times(one * manyWords + two, third.word)
      : this.afterWords[0]!.times(one, two);
  }

  /** Whether just this was said. */
  isKnown(sentence: Marked[]): boolean {
    return this.whole.has(signless(this.read(sentence)));
  }

  /** The logarithms of how likely a word is in its place, and its kind alone. */
  chance(row: Known[], i: number): [word: number, kind: number] {
    const { word, sort } = row[i]!;
    let kind = 1e-4;
    let context = 0;
    for (let length = 0; length < 4; length++) {
      if (length) context += (row[i - length]?.sort ?? 0) * manyKinds ** (length - 1);
      kind = this.afterKinds[length]!.chance(context, sort, kind, 1);
    }
    let chance = kind * this.ofKind.chance(sort, word, 1e-4, 0.1);
    context = 0;
    for (let length = 0; length < 2; length++) {
      context += (row[i - length - 1]?.word ?? 0) * manyWords ** length;
      chance = this.afterWords[length]!.chance(context, word, chance, 2);
    }
    return [Math.log(chance), Math.log(kind)];
  }
}
