/** The points of grammar that a lesson explains, with examples that its learner can read. */

import type { GrammarPoint, Word } from '@/syllabus/base';
import { shown } from '@/syllabus/base/cut';
import { type Level, rank } from '@/syllabus/base/official';
import type { Lesson, Point } from './course';
import { finder, tagged } from './in-use';
import type { Base } from './lesson-file';
import { nearIn, standsAlone, type Told } from './near';
import type { Session, Taught } from './taught';

export type Example = { sentence: Told; near: string[] };
export type Explained = {
  point: GrammarPoint;
  of: Point;
  keys: string[];
  session: string;
  examples: Example[];
};

/** The words that a question about a point leaves out of its sentences: those of the lesson, or of its name. */
export const keysOf = ({ name, sentences }: GrammarPoint, own: string[], lesson: Lesson): string[] =>
  (own.length ? own : (name.match(/[\u4e00-\u9fff]+/g) ?? [])).filter((key) =>
    [...sentences, ...linesOf(lesson)].some(({ zh }) => zh.includes(key)),
  );

/** Longer lines hold more than one thing. */
const longest = 16;
const mostOwn = 2;

/** What learners know when a point comes. */
type Met = { lines: Told[]; words: readonly Word[]; taught: Taught; level: number } & Pick<Base, 'same'>;

/** What is said in a lesson, in whole sentences. */
function linesOf({ level, scenes, song }: Lesson): Told[] {
  const lines = [...scenes, song].flatMap((block) => block?.lines ?? []);
  return (
    lines
      .map(({ source, fr, en }) => ({ source, fr, en, zh: shown(source), level: level as Level }))
      // Songs say things twice.
      .filter(({ zh }) => zh.length <= longest && /^(?!(.+)\1$)[^“”…]+[。！？]$/.test(zh))
  );
}

/**
 * What a point is explained with: lines of the lesson, then sentences of taught words only, the most tempting questions first.
 * `canTempt` says whether one can be asked with wrong answers that tempt.
 */
function examplesOf(
  { of, point, keys }: Pick<Explained, 'of' | 'point' | 'keys'>,
  { lines, words, same, taught, level }: Met,
) {
  const exampleOf = (sentence: Told) => {
    const key = keys.find((one) => sentence.zh.includes(one));
    const near = key && standsAlone(key, sentence) ? nearIn({ sentence, key, keys, words, same }) : [];
    const isKnown = !taught.unknownIn([sentence.source], level).length;
    return { sentence, near, isKnown, rank: near.length ? 0 : key ? 1 : 2 };
  };
  const find = finder(of.seenAs);
  const own = lines
    .filter(({ source }) => find(tagged(source, level)).length)
    .map(exampleOf)
    .filter(({ isKnown, rank }) => isKnown && rank < 2)
    .sort((a, b) => a.rank - b.rank);
  const all = [...own.slice(0, mostOwn), ...point.sentences.map(exampleOf)].sort((a, b) => a.rank - b.rank);
  const known = all.filter(({ isKnown }) => isKnown);
  return {
    canTempt: known.some(({ near }) => near.length),
    examples: known.some(({ rank }) => rank < 2) ? known : all,
  };
}

/** The points are spread over the sessions, each in the first one by which it can be asked with words that were taught. */
export function pointsIn(lesson: Lesson, sessions: readonly Session[], base: Base): Explained[] {
  const lines = linesOf(lesson);
  const waiting = lesson.grammar.flatMap((of) => {
    const point = base.grammar.get(of.id);
    return point ? { of, point, keys: keysOf(point, of.keys, lesson) } : [];
  });
  const explained = new Map<Point, Explained>();
  for (const [i, { taught }] of sessions.entries()) {
    const words = sessions.slice(0, i + 1).flatMap((session) => session.words);
    const met = { lines, words, taught, same: base.same, level: rank(lesson.level as Level) };
    for (const one of waiting.slice(0, Math.ceil(((i + 1) * waiting.length) / sessions.length))) {
      if (explained.has(one.of)) continue;
      const { canTempt, examples } = examplesOf(one, met);
      if (canTempt || i === sessions.length - 1)
        explained.set(one.of, { ...one, session: `S${i + 1}`, examples });
    }
  }
  return waiting.map(({ of }) => explained.get(of)!);
}
