/** Says, line by line, what a learner would miss or stumble over in the course. */

import type { Problem } from '@/syllabus/at-build/check';
import type { Word } from '@/syllabus/base';
import { checkTexts } from './check-texts';
import { courseFolder, type Lesson, type Report, wholeLevels } from './course';
import { type Base, wordsOf } from './lesson-file';
import { keysOf } from './points';
import { usedTooEarly } from './returns';
import { Taught } from './taught';
import { signsOf } from './word-ring';

/**
 * Walks through the lessons once, in the order given, while `taught` grows with them; a text is
 * thus measured against what its own and earlier lessons teach. Problems are gathered, not thrown,
 * so one run tells them all.
 */
export function checkCourse(lessons: Lesson[], base: Base): Problem[] {
  const problems: Problem[] = [];
  const report: Report = (place, problem) => problems.push({ place, problem });
  const lessonOf = new Map<string, Lesson>();
  // Words and points of grammar share one map, so a name may be taught once in the whole course,
  // whichever of the two it is. The later lesson takes the entry over: a third one is reported
  // against the second.
  const teach = (name: string, lesson: Lesson, place = lesson.place) => {
    const before = lessonOf.get(name);
    if (before) report(place, `${name} is taught in ${before.id} already`);
    if (!base.words.has(name) && !base.grammar.has(name))
      report(place, `the levels of the course have no ${name}`);
    lessonOf.set(name, lesson);
  };

  const taught = new Taught();
  for (const lesson of lessons) {
    for (const name of lesson.words) teach(name, lesson);
    for (const { id, place } of lesson.grammar) teach(id, lesson, place);
    const words = wordsOf(lesson, base.words);
    // Must come before `checkTexts`, or the lesson's own new words would count as taught later.
    taught.add(words);
    checkWords(lesson, words, base, report);
    checkGrammar(lesson, base, report);
    checkTexts(lesson, words, taught, report);
  }

  // Levels outside `wholeLevels` may have gaps, since their lessons are still being written.
  for (const [level, left] of untaught(lessons, base))
    if (left.length && wholeLevels.includes(level))
      report(courseFolder, `no lesson of HSK ${level} teaches ${left.join(' ')}`);
  return [...problems, ...usedTooEarly(lessons)];
}

/** The words and points of grammar that no lesson teaches, by the levels that have lessons. */
export function untaught(lessons: Lesson[], base: Base): Map<string, string[]> {
  const taught = new Set(lessons.flatMap(({ words, grammar }) => [...words, ...grammar.map(({ id }) => id)]));
  const left = [...base.words, ...base.grammar].filter(([name]) => !taught.has(name));
  // Lessons of one level write the same entry again, so the map has one for each level that has
  // lessons, with an empty list if nothing is left.
  return new Map(
    lessons.map(({ level }) => [level, left.flatMap(([name, entry]) => (entry.level === level ? name : []))]),
  );
}

/** « vouloir; devoir (il faut) »: vouloir, devoir. */
const sensesOf = (meaning: string) =>
  meaning
    .replace(/\(.*?\)/g, '')
    .split(/[;,]/)
    .map((sense) => sense.trim())
    .filter(Boolean);

/**
 * `words` are those found in the base; a name that is not there has been reported by `teach`.
 */
function checkWords({ place }: Lesson, words: Word[], base: Base, report: Report): void {
  if (words.length < 8 || words.length > 20) report(place, `teaches ${words.length} words; 8 to 20 are good`);
  // Questions offer the words of the lesson beside each other.
  const seen = new Map<string, Word>();
  // Each sense points to the last word that had it. With « vouloir; devoir (il faut) » a second
  // word meaning « devoir » is reported, as the bracket is cut away before. A word that names one
  // sense twice does not clash with itself.
  for (const word of words) {
    for (const sense of sensesOf(word.fr)) {
      const other = seen.get(sense);
      if (other && other !== word)
        report(place, `${other.word} and ${word.word} both mean « ${sense} »; teach one of them elsewhere`);
      seen.set(sense, word);
    }
    if (!word.sentences.length) report(place, `${word.word} has no sentence`);
    for (const sign of signsOf(word.text))
      if (!base.characters.get(sign)?.fr) report(place, `nobody has said what ${sign} means`);
  }
}

function checkGrammar(lesson: Lesson, { grammar }: Base, report: Report): void {
  if (!lesson.grammar.length) report(lesson.place, 'teaches no grammar');
  for (const { id, title, pattern, keys, place } of lesson.grammar) {
    // An unknown id is passed over here, because `teach` has reported it already. For a known one,
    // `keysOf` must find at least one word that a question can leave out.
    const point = grammar.get(id);
    if (point && !keysOf(point, keys, lesson).length)
      report(place, `a question about ${id} leaves out a word: name it in a fifth column`);
    if (!title || !pattern) report(place, 'the title or the pattern is missing');
  }
}
