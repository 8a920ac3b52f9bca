/** Whether the texts of a lesson can be read with what was taught, and give its exercises and its exam enough material. */

import { checkLevel, checkSigns, checkTranslated } from '@/syllabus/at-build/check';
import type { Word } from '@/syllabus/base';
import { cut, shown } from '@/syllabus/base/cut';
import { formsOf } from '@/syllabus/base/lexicon';
import { rank } from '@/syllabus/base/official';
import { speakerGender } from '../player/audio/voices';
import type { Block, Lesson, Line, Question, Report } from './course';
import type { Taught } from './taught';

/**
 * Expects `taught` to hold the words of this lesson already. A missing story or song is reported
 * once, and the checks that need it are skipped.
 */
export function checkTexts(lesson: Lesson, words: Word[], taught: Taught, report: Report): void {
  const { place, title, theme, story, scenes, song } = lesson;
  const level = rank(lesson.level as Word['level']);
  /** Whoever has come to HSK 3 reads and hears longer texts. */
  const more = level > 2 ? 2 : 0;

  // Both bounds are allowed: with 6 to 10 lines, 6 and 10 pass, 5 and 11 are reported.
  const between = (at: string, what: string, count: number, least: number, most: number) => {
    if (count < least || count > most) report(at, `has ${count} ${what}; ${least} to ${most} are good`);
  };
  const checkChinese = (at: string, source: string) => {
    // Latin letters, digits and spaces fail, and so does an empty text, since the pattern wants at
    // least one sign.
    if (!/^[\u4e00-\u9fff，。？！、：；“”《》…]+$/.test(shown(source)))
      report(at, `“${source}” has other signs than Chinese ones`);
    checkLevel(source, level, (problem) => report(at, problem));
  };
  const checkLine = (line: Line) => {
    checkChinese(line.place, line.source);
    checkTranslated(line, level, (problem) => report(line.place, problem));
  };
  /** Few words may stand in a text before they are taught. */
  const checkKnown = (at: string, sources: string[]) => {
    // Up to two such words are let through for each call, so a block and the questions about it
    // have separate allowances.
    const later = taught.unknownIn(sources, level);
    if (later.length > 2) report(at, `has ${later.length} words that are taught later: ${later.join(' ')}`);
  };
  const checkBlock = (block: Block, least: number, most: number) => {
    between(block.place, 'lines', block.lines.length, least, most);
    // The block is itself a line: its title is checked for signs and translation like the others,
    // but `checkKnown` below counts the lines alone.
    for (const line of [block, ...block.lines]) checkLine(line);
    checkKnown(block.place, sourcesOf(block));
  };
  const checkQuestion = (question: Question) => {
    const { options, whyFr, whyEn, place: at } = question;
    checkLine(question);
    between(at, 'options', options.length, 3, 4);
    // Compares the options as learners see them, not as they are written.
    if (new Set(options.map(shown)).size < options.length) report(at, 'two options are equal');
    for (const option of options) checkChinese(at, option);
    if (!whyFr || !whyEn) report(at, 'an explanation is missing');
    checkSigns(whyFr, 'fr', (problem) => report(at, `explanation, ${problem}`));
    checkSigns(whyEn, 'en', (problem) => report(at, `explanation, ${problem}`));
  };

  checkLine(title);
  if (!theme) report(place, 'the line “thème” is missing');
  if (!song) report(place, 'the song is missing');
  else checkBlock(song, 6, 10);
  between(place, 'scenes in dialogue', scenes.length, 1, 2);
  for (const scene of scenes) {
    checkBlock(scene, 6, 10 + more);
    // A turn written without a speaker comes here too, and is reported with an empty name.
    for (const { speaker, place: at } of scene.lines)
      if (!speakerGender(speaker))
        report(at, `which voice has “${speaker ?? ''}”? Say so in src/lessons/player/audio/voices.ts`);
  }
  if (!story) report(place, 'the story is missing');
  else {
    checkBlock(story, 5, 8 + more);
    between(story.place, 'questions', story.questions.length, 5, 6);
    story.questions.forEach(checkQuestion);
    // The options count along with the questions, wrong ones included, because learners have to
    // read them all.
    const asked = story.questions.flatMap(({ source, options }) => [source, ...options]);
    checkKnown(`${story.place}, its questions`, asked);
    checkLengths(story, report);
  }

  checkMaterial(lesson, words, report);
  // Holds the pieces into which the texts are cut, not the raw texts: a word that merely appears
  // inside a longer piece does not count as used. Titles and questions are left out as well.
  const used = new Set(
    [story, ...scenes, song]
      .flatMap(sourcesOf)
      .flatMap((source) => cut(source, level).map(({ text }) => text)),
  );
  // One form is enough, so a word written with an optional part may stand in the texts without it.
  const missing = words.filter(({ text }) => !formsOf(text).some(([form]) => used.has(form)));
  if (missing.length) report(place, `${missing.map(({ text }) => text).join(' ')} in none of its texts`);
}

const sourcesOf = (block?: Block) => block?.lines.map(({ source }) => source) ?? [];

/**
 * Relies on the right answer being the first option. It counts only if it is longer than each
 * wrong one; a tie does not. Of 5 questions 2 may be so and 3 are reported; of 6, 3 may and 4 are
 * reported.
 */
function checkLengths({ questions, place }: Block, report: Report): void {
  const longest = questions.filter(({ options: [right = '', ...wrong] }) =>
    wrong.every((option) => shown(option).length < shown(right).length),
  );
  if (longest.length > questions.length / 2)
    report(place, `in ${longest.length} questions the right answer is the longest, which gives it away`);
}

/** What the makers of questions look for. Only words of two characters or more are left out of a text. */
function checkMaterial({ story, scenes, song, place }: Lesson, words: Word[], report: Report): void {
  const long = words.map(({ text }) => text).filter((text) => text.length > 1);
  const holdsWord = (text: string) => long.some((word) => text.includes(word));
  const textsOf = (block?: Block) => sourcesOf(block).map(shown);

  // Cuts the story after 。！？ and keeps that sign, which counts towards the 6; quotation marks do
  // not. 她叫小雪。 has 5 and is dropped, 小雪是老师吗？ has 7 and stays.
  const sentences = textsOf(story)
    .flatMap((text) => text.match(/[^。！？]+[。！？]?/g) ?? [])
    .filter((sentence) => sentence.replace(/[“”]/g, '').length >= 6);
  const blanks = sentences.filter(holdsWord).length;
  if (story && blanks < 4)
    report(story.place, `${blanks} longer sentences hold a new word of two characters; 4 are needed`);
  const sung = textsOf(song).filter(holdsWord).length;
  if (song && sung < 3) report(song.place, `${sung} lines hold a new word of two characters; 3 are needed`);

  // Only the first scene is looked at. Without one there are no turns, the two counts are both 0,
  // and `scenes[0]!` is not reached.
  const turns = textsOf(scenes[0]);
  if (new Set(turns).size < turns.length)
    report(scenes[0]!.place, 'two turns are equal, so that nobody can put them in order');
  // The set counts a line once even if it stands in both the dialogue and the song. Story
  // sentences have passed the lower limit of 6 above; turns and sung lines have none.
  const heard = new Set([...turns, ...textsOf(song), ...sentences].filter((text) => text.length <= 24));
  if (heard.size < 3) report(place, 'listening needs 3 different lines of at most 24 characters');
}
