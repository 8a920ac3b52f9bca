/**
 * `npm run learn`: finds out what tells a mistake and writes `learnt.txt` anew. Worth its five minutes after many sentences
 * were added to `said.txt`, and needed after a change of `ways.ts`, `signs.ts`, `sound.ts` or `kinds.ts`.
 *
 * Right sentences are spoilt as learners do, and some broken ones are learners' own. Of all ways to mend a sentence, the one that
 * leads to the right sentence should be the likeliest, and none for a right sentence. Each is compared with others only, or it
 * would seem more usual than what learners say.
 */
import { fork } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { diceFor } from '@/lib/chance';
import { lexicon } from '@/syllabus/base/lexicon';
import { talks } from '../../chat/talks';
import { Familiar } from '../familiar';
import { markedWords } from '../kinds';
import { knownSentences } from '../known';
import { likeliest } from '../likelier';
import { signsOf } from '../signs';
import { Ways } from '../ways';
import { fit, type Origin, origins } from './fit';
import { spoilt } from './spoil';

const shares = 8;
/** What is rarer in a share tells too little. */
const rare = 5;

const bare = (text: string) => text.replace(/[^\p{L}\d]/gu, '');

/** Ways to say the same share many pairs of signs. They go together. */
function sharesOf(sentences: string[]): number[] {
  const pairsOf = (text: string) => new Set([...bare(text)].map((sign, i, all) => sign + (all[i + 1] ?? '')));
  const having = new Map<string, number[]>();
  const sizes: number[] = [];
  const found: number[] = [];
  for (const [i, text] of sentences.entries()) {
    const pairs = pairsOf(text);
    const common = new Map<number, number>();
    for (const pair of pairs)
      for (const other of having.get(pair) ?? []) common.set(other, (common.get(other) ?? 0) + 1);
    const alike = [...common].find(([other, many]) => many * 4 > pairs.size + sizes[other]!);
    found.push(alike ? found[alike[0]]! : i % shares);
    sizes.push(pairs.size);
    for (const pair of pairs) {
      const own = having.get(pair) ?? [];
      // A pair that many sentences have tells little.
      if (own.length < 200) having.set(pair, [...own, i]);
    }
  }
  return found;
}

/** How many signs to change, add and leave out. */
function distance(from: string, to: string): number {
  let row = Array.from({ length: to.length + 1 }, (_, i) => i);
  for (const [i, sign] of [...from].entries()) {
    const next = [i + 1];
    for (const [j, other] of [...to].entries())
      next.push(Math.min(row[j + 1]! + 1, next[j]! + 1, row[j]! + (sign === other ? 0 : 1)));
    row = next;
  }
  return row.at(-1)!;
}

/**
 * What was learnt from: for each sentence its origin and how many ways there are, for each way whether it is right, a hundred times what it gains
 * by its words, by their kinds and in colloquial Chinese, how many signs it has, and these.
 */
export type Lesson = { signs: string[]; numbers: Int32Array };

function lessonOf(share: number): Lesson {
  const dice = diceFor('mistakes', String(share));
  const all = knownSentences();
  const slips = readFileSync('src/assistant/answers/mistakes/learning/slips.txt', 'utf8')
    .trim()
    .split('\n')
    .map((line) => line.split('\t') as [string, string]);
  const own = sharesOf([...all, ...slips.map(([, right]) => right)]);
  const familiar = new Familiar(all.filter((_, i) => own[i] !== share).map(markedWords));
  const ways = new Ways(familiar);
  const signs = new Map<string, number>();
  const often: number[] = [];
  const numbers: number[][] = [];

  const learn = (origin: Origin, said: string, isQuestion: boolean, right?: string, by = 0) => {
    const sentence = familiar.read(markedWords(said));
    if (sentence.length < 2 || sentence.length > 20) return;
    const ends = likeliest(sentence, ways, familiar).map((one) => {
      const { from, to, words } = one.way;
      const text = [...sentence.slice(0, from), ...words, ...sentence.slice(to)]
        .map((word) => word.text)
        .join('');
      if (origin === 'slip') return { ...one, left: distance(bare(text), bare(right!)) };
      return { ...one, left: right && bare(text) === bare(right) ? 0 : 1 };
    });
    // What learners say may have several mistakes: whatever brings it nearest is right.
    const least = origin === 'slip' ? Math.min(...ends.map(({ left }) => left)) : 0;
    if (origin === 'slip' && least >= distance(bare(said), bare(right!))) return;
    const found = ends.map((one) => ({ ...one, isRight: !!right && one.left === least }));
    if (right && !found.some(({ isRight, gained }) => isRight && gained[0] >= by)) return;
    const example = [origins.indexOf(origin), found.length];
    for (const { way, gained, isRight } of found) {
      const own = [...signsOf(way, sentence, gained, isQuestion, familiar)].map((sign) => {
        let number = signs.get(sign);
        if (number === undefined) signs.set(sign, (number = signs.size));
        often[number] = (often[number] ?? 0) + 1;
        return number;
      });
      example.push(
        isRight ? 1 : 0,
        Math.round(gained[0] * 100),
        Math.round(gained[1] * 100),
        Math.round(gained[2] * 100),
        own.length,
        ...own,
      );
    }
    numbers.push(example);
  };

  all.forEach((text, i) => {
    if (own[i] !== share) return;
    const words = markedWords(text);
    const hard = words.filter((word) => (lexicon.get(word.text)?.level ?? 3) > 3).length;
    // Learners who chat use short sentences and easy words.
    const isEasy = words.length < 16 && hard <= words.length / 8;
    if (!isEasy && dice() > 0.25) return;
    const isQuestion = text.includes('？');
    learn('right', text, isQuestion);
    const ways = [...spoilt(familiar.read(words))].filter((one) => bare(one.text) !== bare(text));
    const sum = ways.reduce((all, { odds }) => all + odds, 0);
    for (let times = isEasy ? 4 : 1; times && ways.length; times--) {
      let at = dice() * sum;
      const one = ways.find(({ odds }) => (at -= odds) <= 0) ?? ways[0]!;
      learn('spoilt', one.text, isQuestion, text, one.by);
    }
  });

  // What learners say in talks is right, and often new to her.
  const chatted = new Set(talks().exchanges.flatMap(({ messages }) => messages.map(({ zh }) => zh)));
  for (const [i, text] of [...chatted].entries())
    if (i % shares === share) learn('right', text, text.includes('？'));

  for (const [i, [said, right]] of slips.entries())
    if (own[all.length + i] === share) learn('slip', said, said.includes('？'), right, -Infinity);

  const kept = [...signs.keys()].filter((_, i) => often[i]! >= rare);
  const renamed = new Map(kept.map((sign, i) => [signs.get(sign)!, i]));
  return {
    signs: kept,
    numbers: Int32Array.from(numbers.flatMap((example) => withoutRare(example, renamed))),
  };
}

function withoutRare(example: number[], renamed: Map<number, number>): number[] {
  const all = example.slice(0, 2);
  for (let at = 2; at < example.length; at += 5 + example[at + 4]!) {
    const own = example.slice(at + 5, at + 5 + example[at + 4]!).flatMap((sign) => renamed.get(sign) ?? []);
    all.push(...example.slice(at, at + 4), own.length, ...own);
  }
  return all;
}

const [, , share] = process.argv;
if (share) process.send!(lessonOf(Number(share)), () => process.disconnect());
else {
  const waiting = Array.from({ length: shares }, (_, i) => i);
  const lessons: Lesson[] = [];
  const work = async () => {
    for (let next = waiting.pop(); next !== undefined; next = waiting.pop()) {
      const own = fork(import.meta.filename, [String(next)], { serialization: 'advanced' });
      lessons.push(await new Promise<Lesson>((done, fail) => own.once('message', done).once('error', fail)));
      console.log(`Read ${lessons.length} of ${shares} parts.`);
    }
  };
  await Promise.all(Array.from({ length: Math.min(shares, availableParallelism() - 2) }, work));
  const weights = fit(lessons);
  const lines = new Map<string, string[]>();
  for (const [sign, weight] of weights) {
    const [kind = '', ...rest] = sign.split(' ');
    if (!lines.has(kind)) lines.set(kind, []);
    lines.get(kind)!.push(`${rest.join(' ')} ${+weight.toFixed(2)}`);
  }
  writeFileSync(
    'src/assistant/answers/mistakes/learnt.txt',
    [...lines]
      .sort(([one], [other]) => (one < other ? -1 : 1))
      .map(([kind, signs]) => `${[kind, ...signs.sort()].join('\t')}\n`)
      .join(''),
  );
  console.log(`${weights.length} signs tell something.`);
}
