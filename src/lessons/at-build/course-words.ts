import type { CourseWords } from '@/lib/progress/met';
import { formsOf, lexicon } from '@/syllabus/base/lexicon';
import { type Level, officialWords } from '@/syllabus/base/official';
import { readCourse } from './course';
import { byName } from './files';

/** 没（有） stands in texts as 没 and 没有. */
function entryOf(text: string): string {
  const forms = formsOf(text).map(([form]) => form);
  return [...new Set([text, ...forms])].join(' ');
}

/** The words of a level in the order in which one learns them; those that no lesson teaches come last. */
export function courseWords(level: Level): CourseWords {
  const named = byName(officialWords);
  const lessons = readCourse(() => undefined, '')
    .filter((lesson) => lesson.level === level)
    .map(({ id, words }) => ({ id, words: words.flatMap((name) => named.get(name) ?? []) }));
  const taught = new Set(lessons.flatMap(({ words }) => words));
  const own = officialWords.filter((word) => word.level === level);
  const rest = { id: '', words: own.filter((word) => !taught.has(word)) };
  const signs = new Set(own.flatMap(({ text }) => [...text]));
  return {
    lessons: [...lessons, rest].flatMap(({ id, words }) =>
      words.length ? { id, words: [...new Set(words.map(({ text }) => entryOf(text)))] } : [],
    ),
    names: [...lexicon]
      .filter(([text, word]) => word.level === 0 && [...text].some((sign) => signs.has(sign)))
      .map(([text]) => text),
  };
}
