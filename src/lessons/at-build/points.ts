/** The points of grammar that a lesson explains, with examples that its learner can read. */

import type { GrammarPoint, Word } from '@/syllabus/base';
import { shown } from '@/syllabus/base/cut';
import { type Level, rank } from '@/syllabus/base/official';
import { blockSize } from '../normalise';
import type { Lesson, Point } from './course';
import { finder, tagged } from './in-use';
import type { Base } from './lesson-file';
import { nearIn, standsAlone, type Told } from './near';
import type { Taught } from './taught';

export type Example = { sentence: Told; near: string[] };
export type Explained = {
  point: GrammarPoint;
  of: Point;
  keys: string[];
  session: string;
  examples: Example[];
};

/** The words that a question about a point leaves out of its sentences: those of the lesson, or of its name. */
export const keysOf = ({ name, sentences }: GrammarPoint, own: string[]): string[] =>
  (own.length ? own : (name.match(/[\u4e00-\u9fff]+/g) ?? [])).filter((key) =>
    sentences.some(({ zh }) => zh.includes(key)),
  );

/** Longer lines hold more than one thing. */
const longest = 16;
const mostOwn = 2;

/** What learners know when a point comes. */
type Met = { lines: Told[]; words: readonly Word[]; taught: Taught; level: number } & Pick<Base, 'same'>;

/** What is said in a lesson, in whole sentences. */
function linesOf({ level, scenes, song }: Lesson): Told[] {
  const lines = [...scenes, song].flatMap((block) => block?.lines ?? []);
  return lines
    .map(({ source, fr, en }) => ({ source, fr, en, zh: shown(source), level: level as Level }))
    .filter(({ zh }) => zh.length <= longest && /^[^“”…]+[。！？]$/.test(zh));
}

/** What a point is explained with, the most tempting questions first, and whether one can be asked that its learner can read. */
function examplesOf(
  { of, point, keys }: Pick<Explained, 'of' | 'point' | 'keys'>,
  { lines, words, same, taught, level }: Met,
) {
  const exampleOf = (sentence: Told) => {
    const key = keys.find((one) => sentence.zh.includes(one));
    const near = key && standsAlone(key, sentence) ? nearIn({ sentence, key, keys, words, same }) : [];
    const rank = near.length ? 0 : key ? 1 : 2;
    return { sentence, near, rank, unknown: taught.unknownIn([sentence.source], level).length };
  };
  const find = finder(of.seenAs);
  const own = lines
    .filter(({ source }) => find(tagged(source, level)).length)
    .map(exampleOf)
    .filter(({ near, unknown }) => near.length && !unknown);
  const all = [...own.slice(0, mostOwn), ...point.sentences.map(exampleOf)].sort(
    (a, b) => a.rank - b.rank || a.unknown - b.unknown,
  );
  const known = all.filter(({ unknown }) => !unknown);
  const canBeAsked = known.some(({ near }) => near.length);
  return { canBeAsked, examples: canBeAsked ? known : all };
}

/**
 * `taught` are the words of earlier lessons; those of this one join them. The points are spread over the sessions, each in the
 * first one by which it can be asked with words that were taught.
 */
export function pointsIn(lesson: Lesson, words: readonly Word[], base: Base, taught: Taught): Explained[] {
  const level = rank(lesson.level as Level);
  const lines = linesOf(lesson);
  const sessions = Math.ceil(words.length / blockSize);
  const waiting = lesson.grammar.flatMap((of) => {
    const point = base.grammar.get(of.id);
    return point ? { of, point, keys: keysOf(point, of.keys) } : [];
  });
  const explained = new Map<Point, Explained>();
  for (let session = 1; session <= sessions; session++) {
    const met = session * blockSize;
    taught.add(words.slice(met - blockSize, met));
    const known = { lines, words: words.slice(0, met), same: base.same, taught, level };
    for (const [i, one] of waiting.entries()) {
      const isTime = i < (session * waiting.length) / sessions;
      if (explained.has(one.of) || !isTime) continue;
      const { canBeAsked, examples } = examplesOf(one, known);
      if (canBeAsked || session === sessions)
        explained.set(one.of, { ...one, session: `S${session}`, examples });
    }
  }
  return waiting.map(({ of }) => explained.get(of)!);
}
