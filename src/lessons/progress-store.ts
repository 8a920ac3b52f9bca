/** Keeps what a learner has done in the lessons on the device. */
import { bothLessons } from '@/lib/device/join';
import * as sharedKeys from '@/lib/device/shared-keys';
import { isRecord, readRecord, type Store, safeStore, writeJson } from '@/lib/device/storage';
import type { ExamProgress, GuideScore, LessonProgress, LessonSummary, SessionProgress } from './progress';

/**
 * All lessons share this one key, as a record from lesson id to progress, so writing one lesson
 * means writing them all.
 */
export const progressKey = sharedKeys.lessons;

/**
 * NaN and the infinities are refused along with everything that isn't a number; a numeric string
 * is not converted.
 */
const number = (value: unknown): number | undefined =>
  typeof value === 'number' && Number.isFinite(value) ? value : undefined;
/**
 * A name without a proper number is left out altogether, not set to undefined. The spreads below
 * rely on this: in { best: 0, ...numbers(kept, 'best') } an undefined would wipe out the 0.
 */
const numbers = <K extends string>(from: Record<string, unknown>, ...names: K[]) =>
  Object.fromEntries(
    names.flatMap((name) => (number(from[name]) === undefined ? [] : [[name, from[name]]])),
  ) as Partial<Record<K, number>>;

/** A figure within its bounds, whatever stands there. */
const upTo = (most: number, value: unknown) => Math.min(most, Math.max(0, Math.trunc(number(value) ?? 0)));

/**
 * The field seen is there in every case, so readers can look up a word without a check: a stored 7
 * becomes an empty record. Entries whose time isn't a number are dropped one by one.
 */
function session(kept: Record<string, unknown>): SessionProgress {
  const seen = isRecord(kept['seen']) ? numbers(kept['seen'], ...Object.keys(kept['seen'])) : {};
  return { seen: seen as Record<string, number>, ...numbers(kept, 'best', 'runs', 'last', 'flash') };
}

/**
 * Only the entries are checked for being records, not the fields inside them; anything but a list
 * gives undefined.
 */
const records = (value: unknown) => (Array.isArray(value) ? value.filter(isRecord) : undefined);

/**
 * Texts, flags and statuses of the wrong kind become undefined while the rest of the score is
 * kept. A self that is false also becomes undefined.
 */
function guideScore(kept: Record<string, unknown>): GuideScore {
  const { said, self, status } = kept;
  return {
    ...numbers(kept, 'pct', 'last', 'tries'),
    said: typeof said === 'string' ? said : undefined,
    self: self === true || undefined,
    status: (['no-asr', 'error', 'recorded'] as const).find((one) => one === status),
    marks: records(kept['marks']) as GuideScore['marks'],
    history: records(kept['history']) as GuideScore['history'],
  };
}

/**
 * These names have a shape of their own; a record under any other name is read as a session.
 */
const members: Record<string, (kept: Record<string, unknown>) => unknown> = {
  // Figures are cut to whole numbers and held within bounds: a pct of 42.9 becomes 42, and 7 stars
  // become 3.
  _summary: (kept): LessonSummary => ({
    pct: upTo(100, kept['pct']),
    passed: kept['passed'] === true,
    stars: upTo(3, kept['stars']),
  }),
  // Whatever truthy value was kept becomes 1, and steps other than these two are dropped.
  _steps: (kept) =>
    Object.fromEntries(['texte', 'chanson'].flatMap((step) => (kept[step] ? [[step, 1]] : []))),
  _ctx: (kept) => ({ best: 0, runs: 0, ...numbers(kept, 'best', 'runs') }),
  // Both best and runs are always present, whereas stars and passed appear only if they were kept,
  // so an exam not passed has no passed field at all.
  _exam: (kept): ExamProgress => ({
    best: 0,
    runs: 0,
    ...numbers(kept, 'best', 'runs', 'last', 'at'),
    ...(kept['stars'] !== undefined && { stars: upTo(3, kept['stars']) }),
    ...(kept['passed'] === true && { passed: true }),
  }),
  // A scope is kept only if its scores are a record, and scores that aren't records are dropped
  // singly. A missing time becomes 0.
  _guide: (kept) =>
    Object.fromEntries(
      Object.entries(kept).flatMap(([scope, journal]) =>
        isRecord(journal) && isRecord(journal['scores'])
          ? [
              [
                scope,
                {
                  at: number(journal['at']) ?? 0,
                  scores: Object.fromEntries(
                    Object.entries(journal['scores']).flatMap(([item, score]) =>
                      isRecord(score) ? [[item, guideScore(score)]] : [],
                    ),
                  ),
                },
              ],
            ]
          : [],
      ),
    ),
};

/** One lesson's record, whatever stands there. */
function lessonProgress(kept: unknown): LessonProgress {
  if (!isRecord(kept)) return {};
  // An entry that isn't a record is dropped without harm to its neighbours.
  return Object.fromEntries(
    Object.entries(kept).flatMap(([name, value]) =>
      isRecord(value) ? [[name, (members[name] ?? session)(value)]] : [],
    ),
  ) as LessonProgress;
}

/**
 * A lesson never written gives an empty record, not undefined.
 */
export function readLesson(id: string, store: Store | undefined = safeStore()): LessonProgress {
  return lessonProgress(readRecord(store, progressKey)[id]);
}

/** What the catalogue and others want to know of each lesson. */
export function readSummaries(store: Store | undefined = safeStore()): Record<string, LessonSummary> {
  return Object.fromEntries(
    Object.entries(readRecord(store, progressKey)).flatMap(([id, kept]) => {
      // The whole lesson is cleaned to get at its summary, and lessons without one don't appear in
      // the result.
      const { _summary } = lessonProgress(kept);
      return _summary ? [[id, _summary]] : [];
    }),
  );
}

/** Writes one lesson's record together with what another tab may have written, leaves those of the others as they are by now, and answers with what is known together. */
export function writeLesson(
  id: string,
  progress: LessonProgress,
  store: Store | undefined = safeStore(),
): LessonProgress {
  // The store is read again right before writing, so that what another tab wrote since the
  // caller's last reading goes into the merge.
  const all = readRecord(store, progressKey);
  const together = bothLessons(lessonProgress(all[id]), progress) as LessonProgress;
  // The other lessons are written back just as they were read, uncleaned; only the one with this
  // id is replaced.
  writeJson(store, progressKey, { ...all, [id]: together });
  return together;
}
