/** Of all that a learner may have meant, the sentence that is likelier than what was said. */
import { readFileSync } from 'node:fs';
import { once } from '@/lib/once';
import type { Meaning } from '../talk';
import { Colloquial } from './colloquial';
import type { Familiar, Known } from './familiar';
import type { Marked } from './kinds';
import { signsOf } from './signs';
import { tellsTheSame } from './sound';
import { type Way, Ways } from './ways';
import { reasonFor } from './why';

/** What each sign tells, as `learning/` found out. Those of one kind stand on one line. */
const weights = once(() => {
  const all = new Map<string, number>();
  for (const line of readFileSync('src/assistant/answers/mistakes/learnt.txt', 'utf8')
    .trimEnd()
    .split('\n')) {
    const [kind = '', ...signs] = line.split('\t');
    for (const sign of signs) {
      const at = sign.lastIndexOf(' ');
      all.set(at > 0 ? `${kind} ${sign.slice(0, at)}` : kind, Number(sign.slice(at + 1)));
    }
  }
  return all;
});

/** The chances of each word in its place, as logarithms. */
type Rated = { sentence: Known[]; words: number[]; kinds: number[] };

function rated(sentence: Known[], familiar: Familiar): Rated {
  const row = [...sentence, familiar.end];
  const chances = row.map((_, i) => familiar.chance(row, i));
  return { sentence, words: chances.map(([word]) => word), kinds: chances.map(([, kind]) => kind) };
}

/** How much likelier the words are, and their kinds, once mended: only what changes and the three words after it matter. */
function gain(way: Way, { sentence, words, kinds }: Rated, familiar: Familiar): [number, number] {
  const start = Math.max(0, way.from - 3);
  const row = [...sentence.slice(start, way.from), ...way.words, ...sentence.slice(way.to, way.to + 3)];
  if (way.to + 3 > sentence.length) row.push(familiar.end);
  let word = 0;
  let kind = 0;
  for (let i = way.from - start; i < row.length; i++) {
    const [w, k] = familiar.chance(row, i);
    word += w;
    kind += k;
  }
  for (let i = way.from; i < Math.min(words.length, way.to + 3); i++) {
    word -= words[i]!;
    kind -= kinds[i]!;
  }
  return [word, kind];
}

const mendedBy = ({ from, to, words }: Way, sentence: Known[]): Known[] => [
  ...sentence.slice(0, from),
  ...words,
  ...sentence.slice(to),
];

/** The likeliest ways by their words alone. Others are never the right one. */
export const most = 24;

/** How much likelier a sentence gets by its words, by their kinds, and in colloquial Chinese. */
export type Gained = [word: number, kind: number, colloquial: number];
export type Weighed = { way: Way; gained: Gained };

export function likeliest(sentence: Known[], ways: Ways, familiar: Familiar): Weighed[] {
  const now = rated(sentence, familiar);
  const colloquial = new Colloquial(sentence);
  const all: Weighed[] = [];
  for (const way of ways.of(sentence)) {
    const [word, kind] = gain(way, now, familiar);
    const gained: Gained = [word, kind, colloquial.gain(way)];
    if (word + gained[2] >= -8) all.push({ way, gained });
  }
  const value = ({ gained: [word, kind, colloquial] }: Weighed) => word + 0.6 * kind + colloquial;
  const best: Weighed[] = [];
  for (const one of all.sort((a, b) => value(b) - value(a))) {
    if (tellsTheSame(sentence, mendedBy(one.way, sentence))) best.push(one);
    if (best.length === most) break;
  }
  return best;
}

/** How much likelier a mistake has to be than none. */
const enough = 2;

/** The sentence as it is likelier, and which words of it are new or stand elsewhere. */
export type Likelier = { sentence: Marked[]; from: number; to: number; why: Meaning };

const waysFor = new WeakMap<Familiar, Ways>();

/** The likeliest of all ways to mend a sentence, and how sure it is that it needs any. */
export function weigh(
  sentence: Known[],
  familiar: Familiar,
  isQuestion: boolean,
): { way: Way; sure: number } | undefined {
  let ways = waysFor.get(familiar);
  if (!ways) waysFor.set(familiar, (ways = new Ways(familiar)));
  const told = weights();
  let all = 1;
  let best: Way | undefined;
  let highest = -Infinity;
  for (const { way, gained } of likeliest(sentence, ways, familiar)) {
    let odds =
      told.get('word')! * gained[0] +
      told.get('kind')! * gained[1] +
      told.get('colloquial')! * gained[2] +
      told.get('any')!;
    for (const sign of signsOf(way, sentence, gained, isQuestion, familiar)) odds += told.get(sign) ?? 0;
    all += Math.exp(odds);
    if (odds > highest) [best, highest] = [way, odds];
  }
  return best && { way: best, sure: Math.log(all) };
}

export function likelier(said: Marked[], familiar: Familiar, isQuestion: boolean): Likelier | undefined {
  const sentence = familiar.read(said);
  // A word or two may stand for anything.
  const weighed = sentence.length < 3 ? undefined : weigh(sentence, familiar, isQuestion);
  if (!weighed || weighed.sure < enough) return undefined;
  const { from, words } = weighed.way;
  return {
    sentence: mendedBy(weighed.way, sentence),
    from,
    to: from + words.length,
    why: reasonFor(weighed.way),
  };
}
