import { readCourse } from '@/lessons/at-build/course';
import { meaningFor, type Reader } from '@/syllabus/items/item';
import type { Story } from '../texts';
import { partsFor } from './lines';

/** The stories of the lessons of a level, with their questions. */
export const storiesOf = (key: string, level: number, reader: Reader): Story[] =>
  readCourse(() => undefined).flatMap(({ id, story, level: own }) =>
    own === key && story
      ? {
          id,
          title: partsFor(story, level, reader),
          lines: story.lines.map((line) => partsFor(line, level, reader)),
          questions: story.questions.map((question) => ({
            asked: partsFor(question, level, reader),
            options: question.options,
            why: meaningFor({ fr: question.whyFr, en: question.whyEn }, reader),
          })),
        }
      : [],
  );
