/** How usual a sentence is, as far as everything that the app teaches can tell: its words, and the kinds of its words, in a row. */
import type { Marked } from './kinds';

/** The same numbers never come again, but others do. */
const number = /^(?![一两二半几]$)[\d零〇一二两三四五六七八九十百千万亿几半]+$/;
/** A word that comes so often is a kind of its own. */
const common = 60;

/** What follows a context, and how often. A context is a number, made of the numbers of its words. */
class Followers {
  private all = new Map<number, number>();
  private contexts = new Map<number, { seen: number; different: number }>();

  constructor(private size: number) {}

  count(context: number, next: number): void {
    const key = context * this.size + next;
    const was = this.all.get(key) ?? 0;
    this.all.set(key, was + 1);
    let known = this.contexts.get(context);
    if (!known) this.contexts.set(context, (known = { seen: 0, different: 0 }));
    known.seen++;
    if (!was) known.different++;
  }

  /** What this context tells, as far as it has been seen, and what a shorter one does. */
  chance(context: number, next: number, shorter: number, caution: number): number {
    const known = this.contexts.get(context);
    if (!known?.seen) return shorter;
    const doubt = known.different * caution + 1;
    return ((this.all.get(context * this.size + next) ?? 0) + doubt * shorter) / (known.seen + doubt);
  }
}

/** More than there are words, and kinds. Three words, or four kinds, have to fit into one number. */
const [manyWords, manyKinds] = [2 ** 17, 2 ** 12];
const start = 0;

export class Familiar {
  private numbers = { words: new Map([['^', start]]), kinds: new Map([['^', start]]) };
  private often = new Map<string, number>();
  private ofKind = new Followers(manyWords);
  private afterWords = [1, 2].map(() => new Followers(manyWords));
  private afterKinds = [0, 1, 2, 3].map(() => new Followers(manyKinds));

  constructor(sentences: Marked[][]) {
    for (const { text } of sentences.flat()) this.often.set(text, (this.often.get(text) ?? 0) + 1);
    for (const sentence of sentences) this.learn(sentence);
  }

  private numberOf(text: string, of: 'words' | 'kinds'): number {
    const known = this.numbers[of];
    const own = known.get(text) ?? known.size;
    if (own === known.size) known.set(text, own);
    return own;
  }

  /** Each word and its kind, with the end as the last one. */
  private rowsOf(sentence: Marked[]): { words: number[]; kinds: number[] } {
    const row: [word: string, kind: string][] = [];
    for (const { text, kind } of sentence) {
      const isSign = !/[\p{L}\d]/u.test(text);
      if (isSign && row.at(-1)?.[0] === ',') continue;
      const word = isSign ? ',' : number.test(text) ? '#' : text;
      const isOwnKind = isSign || word === '#' || (this.often.get(text) ?? 0) >= common;
      row.push([word, isOwnKind ? word : `${kind}${Math.min(text.length, 2)}`]);
    }
    if (row.at(-1)?.[0] === ',') row.pop();
    row.push(['$', '$']);
    return {
      words: row.map(([word]) => this.numberOf(word, 'words')),
      kinds: row.map(([, kind]) => this.numberOf(kind, 'kinds')),
    };
  }

  private learn(sentence: Marked[]): void {
    const { words, kinds } = this.rowsOf(sentence);
    for (const [i, word] of words.entries()) {
      const kind = kinds[i]!;
      this.ofKind.count(kind, word);
      for (const [length, after] of this.afterWords.entries())
        after.count(contextOf(words, i, length + 1, manyWords), word);
      for (const [length, after] of this.afterKinds.entries())
        after.count(contextOf(kinds, i, length, manyKinds), kind);
    }
  }

  /** The logarithms of how likely its words are, and their kinds alone. */
  rate(sentence: Marked[]): { words: number; kinds: number } {
    const { words, kinds } = this.rowsOf(sentence);
    const rated = { words: 0, kinds: 0 };
    words.forEach((next, i) => {
      const kind = this.afterKinds.reduce(
        (chance, after, length) => after.chance(contextOf(kinds, i, length, manyKinds), kinds[i]!, chance, 1),
        1e-4,
      );
      const word = this.afterWords.reduce(
        (chance, after, length) => after.chance(contextOf(words, i, length + 1, manyWords), next, chance, 2),
        kind * this.ofKind.chance(kinds[i]!, next, 1e-4, 0.1),
      );
      rated.words += Math.log(word);
      rated.kinds += Math.log(kind);
    });
    return rated;
  }
}

/** The words before one, as a single number. */
function contextOf(row: number[], at: number, length: number, size: number): number {
  let context = 0;
  for (let i = at - length; i < at; i++) context = context * size + (row[i] ?? start);
  return context;
}
