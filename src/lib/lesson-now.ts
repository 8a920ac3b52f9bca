/** The lesson that a learner is in. The lesson player keeps it; whatever leads into the lessons shows it and goes on there. */
import * as sharedKeys from './shared-keys';
import { isRecord, readRecord, readText, type Store, safeStore, writeJson } from './storage';

export type LessonPlace = {
  id: string;
  level: string;
  /** Its number within the level, and its place in the whole course. */
  lesson: number;
  place: number;
  /** In Chinese. */
  title: string;
  /** The step to go on with; empty for the lesson's overview. */
  step: string;
};

export type LessonNow = LessonPlace & {
  /** Whether the learner has done anything in the lessons. */
  begun: boolean;
  /** How much of this lesson is done, and how many lessons are passed. */
  pct: number;
  passed: number;
};

/** Where learners of each level begin. Who is beyond the course is shown its first lesson. */
export const firstLessons: [LessonPlace, ...LessonPlace[]] = [
  { id: 'lecon-1', level: '1', lesson: 1, place: 1, title: '你好！', step: 'lex' },
  { id: 'hsk2-1', level: '2', lesson: 1, place: 19, title: '我回来了！', step: 'lex' },
  { id: 'hsk3-1', level: '3', lesson: 1, place: 32, title: '好久不见！', step: 'lex' },
];

const firstOf = (level: string) => firstLessons.find((lesson) => lesson.level === level) ?? firstLessons[0];

function keptPlace(store: Store | undefined): LessonPlace | undefined {
  const { id, level, lesson, place, title, step } = readRecord(store, sharedKeys.lessonNow);
  if (typeof id !== 'string' || typeof title !== 'string' || typeof step !== 'string') return undefined;
  return {
    id,
    level: String(level || 1),
    lesson: Number(lesson) || 1,
    place: Number(place) || 1,
    title,
    step,
  };
}

const summaryOf = (one: unknown) => (isRecord(one) && isRecord(one['_summary']) ? one['_summary'] : {});

export const isPassed = (lesson: string, store: Store | undefined = safeStore()): boolean =>
  summaryOf(readRecord(store, sharedKeys.lessons)[lesson])['passed'] === true;

export function lessonNow(store: Store | undefined = safeStore()): LessonNow {
  const place = keptPlace(store) ?? firstOf(readText(store, sharedKeys.level));
  const progress = readRecord(store, sharedKeys.lessons);
  const summaries = Object.values(progress).map(summaryOf);
  return {
    ...place,
    begun: summaries.some(({ pct, passed }) => Number(pct) > 0 || passed === true),
    pct: Number(summaryOf(progress[place.id])['pct']) || 0,
    passed: summaries.filter(({ passed }) => passed === true).length,
  };
}

export const keepLessonPlace = (place: LessonPlace, store: Store | undefined = safeStore()) =>
  writeJson(store, sharedKeys.lessonNow, place);

export const lessonAddress = ({ id, step }: Pick<LessonPlace, 'id' | 'step'>): string =>
  `/learn/lecon.html?id=${encodeURIComponent(id)}${step && `&step=${encodeURIComponent(step)}`}`;
