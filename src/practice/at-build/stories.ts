/*
 * Reads the line-based text `stories` into stories with questions, and joins them to the stories
 * that the lessons of the course carry. The reader of the text goes once through its lines and
 * keeps the present level, a waiting unit and the latest story and question, so the order of lines
 * decides what belongs to what. Lesson stories come first in the result, then the written ones of
 * the same level. Both are brought to one shape and worded for one reader at the very end.
 */
import { type Block, readCourse } from '@/lessons/at-build/course';
import { LESSONS } from '@/levels/path/units';
import { recordingOf } from '@/syllabus/at-build/recordings';
import { shown } from '@/syllabus/base/cut';
import { meaningFor, type Reader } from '@/syllabus/items/item';
import type { Story } from '../texts';
import { type Line, linesOf, partsFor, unitIn } from './lines';

/**
 * The options and both reasons come from later lines than the question itself, so they start out
 * empty.
 */
type Question = Line & { options: string[]; whyFr: string; whyEn: string };
type Written = {
  id: string;
  level: number;
  unit?: number;
  title: Line;
  lines: Line[];
  questions: Question[];
};

/** The texts of `stories.txt`. */
export function readStories(): Written[] {
  const stories: Written[] = [];
  let level = 1;
  // Waits for the next title and is cleared once a story has taken it, whereas `level` holds until
  // another level line.
  let unit: number | undefined;
  for (const line of linesOf('stories')) {
    const { source, fr, en } = line;
    const [, number] = source.match(/^level (\d)$/) ?? [];
    // A mark counts only with a space after it; any other line leaves `mark` undefined and `text`
    // empty.
    const [, mark, text = ''] = source.match(/^([*?=!]) (.*)$/) ?? [];
    const story = stories.at(-1);
    const question = story?.questions.at(-1);
    // The columns of marked lines shift: after `=` all three are options, and after `!` the first
    // is the French reason and the second the English one.
    if (number) level = Number(number);
    else if (unitIn(source) !== undefined) unit = unitIn(source);
    else if (mark === '*') {
      const title = { ...line, source: text };
      // The id is made of level and title, so `* 我的猫` under `level 3` gives `text-3-我的猫`. Changing
      // a title changes its id.
      stories.push({ id: `text-${level}-${text}`, level, unit, title, lines: [], questions: [] });
      unit = undefined;
    } else if (mark === '?')
      story?.questions.push({ ...line, source: text, options: [], whyFr: '', whyEn: '' });
    else if (question && mark === '=') question.options = [text, fr, en].filter(Boolean);
    else if (question && mark === '!') Object.assign(question, { whyFr: text, whyEn: fr });
    else if (source) story?.lines.push(line);
  }
  return stories;
}

/** Whom the lessons have introduced long before. */
const known: [name: string, introduced: Omit<Line, 'place'>][] = [
  ['安娜', { source: '我是安娜。', fr: 'Je suis Anna. ', en: 'I’m Anna. ' }],
  ['猫', { source: '包子[Bāozi]是一只猫。', fr: 'Baozi est un chat. ', en: 'Baozi is a cat. ' }],
];

/** The lines of a lesson's story. Whom its questions name and it doesn't, such as who tells it, is introduced first. */
function told({ lines, questions }: Block): Omit<Line, 'place'>[] {
  const text = lines.map(({ source }) => source).join('');
  const asked = questions.map(({ source, options }) => source + options[0]).join('');
  const [first, ...others] = lines;
  // A name counts as asked when it stands in a question or its first option.
  const missing = known.filter(([name]) => asked.includes(name) && !text.includes(name));
  // A story needs at least one line, since the introductions are put before its first and merged
  // with it. The number of lines stays the same.
  const opening = [...missing.map(([, introduced]) => introduced), first!];
  const joined = (name: 'source' | 'fr' | 'en') => opening.map((line) => line[name]).join('');
  return [{ source: joined('source'), fr: joined('fr'), en: joined('en') }, ...others];
}

/** The stories of the lessons of a level, and those written beside them, with their questions. */
export const storiesOf = (key: string, level: number, reader: Reader): Story[] => {
  // The level of each lesson is compared again here, and lessons without a story are left out.
  const taught = readCourse(() => undefined, key).flatMap(({ id, story, level: own }) => {
    if (own !== key || !story) return [];
    const unit = LESSONS[key]?.findIndex((lessons) => lessons.includes(id));
    return { id, unit, title: story, lines: told(story), questions: story.questions };
  });
  const others = readStories().filter((story) => story.level === level);
  return [...taught, ...others].map(({ id, unit, title, lines, questions }) => ({
    id,
    ...(unit !== undefined && { unit }),
    title: partsFor(title, level, reader),
    lines: lines.map((line) => partsFor(line, level, reader)),
    audio: recordingOf(lines.map(({ source }) => shown(source)).join('')),
    questions: questions.map((question) => ({
      asked: partsFor(question, level, reader),
      options: question.options.map(shown),
      why: meaningFor({ fr: question.whyFr, en: question.whyEn }, reader),
    })),
  }));
};
