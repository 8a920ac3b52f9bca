/**
 * The level and the lesson that a learner is in, for every screen that shows a level or leads into the lessons: that of the
 * lessons that they have begun, else the level that they chose or a test found last. The lesson player keeps the lesson.
 */

import * as sharedKeys from '../device/shared-keys';
import { isRecord, readRecord, type Store, safeStore, writeJson } from '../device/storage';
import { ownLevel, setLevel } from './own-level';

export type LessonPlace = {
  /** Empty for who is beyond the course. */
  id: string;
  level: string;
  /** Its number within the level, and its place in the whole course. */
  lesson: number;
  place: number;
  /** In Chinese. */
  title: string;
  /** The step to go on with; empty for the lesson's overview. */
  step: string;
  /** The learner has chosen another level since. */
  aside?: boolean;
};

export type LessonNow = LessonPlace & {
  /** Whether the learner has done anything in the lessons, and hasn't chosen another level since. */
  begun: boolean;
  /** How much of this lesson is done, and how many lessons are passed. */
  pct: number;
  passed: number;
};

/** Where learners of each level begin. */
export const firstLessons: [LessonPlace, ...LessonPlace[]] = [
  { id: 'lecon-1', level: '1', lesson: 1, place: 1, title: '你好！', step: 'lex' },
  { id: 'hsk2-1', level: '2', lesson: 1, place: 19, title: '我回来了！', step: 'lex' },
  { id: 'hsk3-1', level: '3', lesson: 1, place: 43, title: '好久不见！', step: 'lex' },
];

const firstOf = (level: string): LessonPlace =>
  firstLessons.find((lesson) => lesson.level === level) ?? {
    id: '',
    level,
    lesson: 0,
    place: 0,
    title: '',
    step: '',
  };

/** Where the learner stopped in the lessons, whatever level they have chosen since. */
export function keptPlace(store: Store | undefined): LessonPlace | undefined {
  const { id, level, lesson, place, title, step, aside } = readRecord(store, sharedKeys.lessonNow);
  if (typeof id !== 'string' || typeof title !== 'string' || typeof step !== 'string') return undefined;
  if (level && !/^[1-7](-9)?$/.test(String(level))) return undefined;
  return {
    id,
    level: String(level || 1),
    lesson: Number(lesson) || 1,
    place: Number(place) || 1,
    title,
    step,
    aside: aside === true,
  };
}

const summaryOf = (one: unknown) => (isRecord(one) && isRecord(one['_summary']) ? one['_summary'] : {});

export const isPassed = (lesson: string, store: Store | undefined = safeStore()): boolean =>
  summaryOf(readRecord(store, sharedKeys.lessons)[lesson])['passed'] === true;

export function lessonNow(store: Store | undefined = safeStore()): LessonNow {
  const kept = keptPlace(store);
  const progress = readRecord(store, sharedKeys.lessons);
  const summaries = Object.values(progress).map(summaryOf);
  const begun = !kept?.aside && summaries.some(({ pct, passed }) => Number(pct) > 0 || passed === true);
  const level = (begun && kept?.level) || ownLevel(store) || '1';
  const place = kept?.level === level ? kept : firstOf(level);
  return {
    ...place,
    begun,
    pct: Number(summaryOf(progress[place.id])['pct']) || 0,
    passed: summaries.filter(({ passed }) => passed === true).length,
  };
}

/** Learners say which level is theirs. The lessons of another one wait until they go on with them. */
export function chooseLevel(level: string, store: Store | undefined = safeStore()): boolean {
  const kept = keptPlace(store);
  if (kept) writeJson(store, sharedKeys.lessonNow, { ...kept, aside: kept.level !== level });
  return setLevel(store, level);
}

export const keepLessonPlace = (place: LessonPlace, store: Store | undefined = safeStore()) =>
  writeJson(store, sharedKeys.lessonNow, place);

/** Who is beyond the course goes on with the training of their level. */
export const lessonAddress = ({ id, step }: Pick<LessonPlace, 'id' | 'step'>): string =>
  id
    ? `/learn/lecon.html?id=${encodeURIComponent(id)}${step && `&step=${encodeURIComponent(step)}`}`
    : '/learn/training.html';
