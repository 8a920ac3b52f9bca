/*
 * Reads the course once, on import, and lays it out as rows for two tables. A sentence points to
 * its lesson by `lesson_key`, which repeats `stable_key`. Only the first scene is used, and a
 * lesson without scenes adds no sentences. Sentences are numbered from 1 in each lesson.
 */
import { shown } from '@/syllabus/base/cut';
import { type Level, rank } from '@/syllabus/base/official';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { readCourse } from './course';

const lessons = readCourse(() => undefined);

/** The rows of the textbook, by table: each lesson with its dialogue. */
export const rows: [table: string, rows: Record<string, unknown>[]][] = [
  [
    'lesson',
    lessons.map(({ id, level, title }, index) => ({
      stable_key: id,
      hsk_level: level,
      title: { 'zh-CN': title.source, fr: title.fr, en: title.en },
      sort_order: index + 1,
      is_published: true,
    })),
  ],
  [
    'lesson_sentence',
    lessons.flatMap(({ id, level, scenes }) =>
      (scenes[0]?.lines ?? []).map(({ source, fr, en }, index) => ({
        lesson_key: id,
        sort_order: index + 1,
        sentence: shown(source),
        pinyin: pinyinOf(source, rank(level as Level)),
        meaning: { fr, en },
      })),
    ),
  ],
];
