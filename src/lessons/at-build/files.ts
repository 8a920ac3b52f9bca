/** The lessons of the course, as files. */

import { LESSONS } from '@/levels/path/units';
import { firstLessons } from '@/lib/progress/lesson-now';
import type { Problem } from '@/syllabus/at-build/check';
import { readGrammar, readSame, wordsOfLevel } from '@/syllabus/base';
import { characterEntries } from '@/syllabus/base/characters';
import { type Level, levels, type OfficialWord, officialWords } from '@/syllabus/base/official';
import type { LessonIndex } from '../lesson';
import { checkCourse } from './check-course';
import { type Lesson, readCourse, wholeLevels } from './course';
import { examplesIn } from './examples';
import { type Base, lessonFile, wordsOf } from './lesson-file';
import { Taught } from './taught';

const quiet = () => undefined;

/** Words as lessons name them. Of two that are written alike, the later one adds its reading: 还 is hái, and 还[huán] to return. */
export function byName<T extends OfficialWord>(words: readonly T[]): Map<string, T> {
  const named = new Map<string, T>();
  for (const word of words)
    named.set(named.has(word.word) ? `${word.word}[${word.pinyin}]` : word.word, word);
  return named;
}

/** The levels up to the last lesson. */
const levelsOf = (lessons: Lesson[]) =>
  levels.slice(0, 1 + Math.max(...lessons.map(({ level }) => levels.indexOf(level as Level))));

function readBase(lessons: Lesson[]): Base {
  return {
    words: byName(levelsOf(lessons).flatMap(wordsOfLevel)),
    grammar: new Map(readGrammar(quiet).map((point) => [point.id.split('-').at(-1)!, point])),
    characters: characterEntries(),
    same: readSame(),
  };
}

/** Pages lead newcomers of each level into the course before they know anything of it, and the learning path names its lessons. */
function checkPlaces(lessons: Lesson[]): Problem[] {
  const units = Object.values(LESSONS).flat();
  const unitProblems = lessons
    // Whoever passes the lessons of a unit has finished it, so those of a level in the making are in none.
    .filter(({ id, level }) => wholeLevels.includes(level) && !units.some((unit) => unit.includes(id)))
    .map(({ id, place }) => ({ place, problem: `no unit in LESSONS of src/levels/path/units.ts has ${id}` }));
  const firstProblems = lessons.flatMap(({ id, level, number: lesson, title, place }, i) => {
    const first = JSON.stringify({ id, level, lesson, place: i + 1, title: title.source, step: 'lex' });
    return lesson !== 1 || firstLessons.some((known) => JSON.stringify(known) === first)
      ? []
      : { place, problem: `firstLessons in src/lib/progress/lesson-now.ts needs ${first}` };
  });
  return [...unitProblems, ...firstProblems];
}

/** The course, and what is to be mended in it. */
export function checkedCourse() {
  const problems: Problem[] = [];
  const lessons = readCourse((place, problem) => problems.push({ place, problem }));
  const base = readBase(lessons);
  return { lessons, base, problems: [...problems, ...checkCourse(lessons, base), ...checkPlaces(lessons)] };
}

export function lessonFiles(): Record<string, object> {
  const { lessons, base, problems } = checkedCourse();
  if (problems.length)
    throw Object.assign(new Error('the course has faults'), {
      problems: problems.map(({ place, problem }) => `${place}: ${problem}`),
    });
  const taught = new Taught();
  return Object.fromEntries(
    lessons.map((lesson) => {
      const file = lessonFile(lesson, base, taught);
      taught.add(wordsOf(lesson, base.words));
      return [lesson.id, file];
    }),
  );
}

/** The sentence that shows each word of a level best to somebody who has come that far in the course. */
export function firstExamples(level: Level) {
  const course = readCourse(quiet, level);
  const lessons = course.slice(0, course.findLastIndex((lesson) => lesson.level === level) + 1);
  const names = byName(officialWords);
  const words = new Map(wordsOfLevel(level).map((word) => [word.n, word]));
  const taught = new Taught();
  return new Map(
    lessons.flatMap((lesson) => {
      const named = lesson.words.flatMap((name) => names.get(name) ?? []);
      taught.add(named);
      if (lesson.level !== level) return [];
      const own = named.flatMap(({ n }) => words.get(n) ?? []);
      return [...examplesIn(lesson, own, taught)].map(([{ n }, [first]]) => [n, first] as const);
    }),
  );
}

const shelves = [
  ['1', 'HSK 1', 'Premiers mots, premières phrases', '初次见面'],
  ['2', 'HSK 2', 'La vie de tous les jours', '日常生活'],
  ['3', 'HSK 3', 'Raconter et comparer', '说说比比'],
  ['4', 'HSK 4', 'Donner son avis', '谈谈看法'],
  ['5', 'HSK 5', 'Lire la presse et débattre', '读报讨论'],
  ['6', 'HSK 6', 'Nuancer sa pensée', '细说观点'],
  ['7-9', 'HSK 7-9', 'Étudier et travailler en chinois', '学术与职场'],
] as const;

export function lessonIndex(lessons = readCourse(quiet)): LessonIndex {
  const entry = (lesson: Lesson, earlier: Lesson[]) => {
    const before = earlier.at(-1);
    const formerly = earlier.findLast(({ isNew }) => !isNew);
    return {
      id: lesson.id,
      lesson: lesson.number,
      title_fr: lesson.title.fr,
      title_zh: lesson.title.source,
      theme_fr: lesson.theme,
      words: lesson.words.length,
      status: 'available',
      ...(before && { requires: before.id }),
      ...(formerly && formerly !== before && { formerly: formerly.id }),
    };
  };
  return {
    default_level: '1',
    levels: shelves.map(([level, label, tagline_fr, tagline_zh]) => {
      const own = lessons.filter((lesson) => lesson.level === level);
      return {
        level,
        label,
        tagline_fr,
        tagline_zh,
        // Of all others, nobody knows yet how many lessons they will have.
        ...(wholeLevels.includes(level) && { lessons_planned: own.length }),
        lessons: own.map((lesson, i) => entry(lesson, own.slice(0, i))),
      };
    }),
  };
}
