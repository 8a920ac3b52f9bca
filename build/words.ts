/**
 * `npm run words`: says what to mend in the base, the lessons and the papers, or in the files that are named, and what is still
 * to write. Of lessons that are named it also tells which of their words don’t come again. `npm run words recordings` lists what
 * learners hear and nobody has recorded yet.
 */
import { existsSync } from 'node:fs';
import { relative } from 'node:path';
import { readSamples } from '../src/exams/sample/at-build/papers.ts';
import { repeatsInSamples } from '../src/exams/sample/at-build/repeats.ts';
import { untaught } from '../src/lessons/at-build/check-course.ts';
import { checkedCourse } from '../src/lessons/at-build/files.ts';
import { wordsReturning } from '../src/lessons/at-build/returns.ts';
import { shownQuestions } from '../src/levels/map/at-build/shown.ts';
import { checkedVillages } from '../src/levels/map/at-build/village.ts';
import { faultsOfTexts } from '../src/questions/at-build/shared-texts.ts';
import { checkedTexts } from '../src/questions/at-build/texts.ts';
import { checkBase } from '../src/syllabus/at-build/check.ts';
import { type Level, levels, officialWords, rank, table } from '../src/syllabus/base/official.ts';
import { pinyinOf } from '../src/syllabus/base/pinyin.ts';
import { noted } from './reads.ts';

/** Sentences for each word. */
const wanted: Record<Level, number> = { '1': 3, '2': 3, '3': 2, '4': 2, '5': 1, '6': 1, '7-9': 0.25 };

const args = process.argv.slice(2);
if (args.includes('recordings')) {
  const { toRecord } = await import('./recordings.ts');
  const lines = await toRecord();
  // A pipe takes them bit by bit.
  await new Promise((done) => process.stdout.write(lines, done));
  // Reached only after the callback of `write`, since exiting earlier could cut off output that is
  // still waiting.
  process.exit();
}
const withPinyin = args.includes('pinyin');
/**
 * Every argument except `pinyin` counts as a file or as a part of a path.
 */
const files = args.filter((arg) => arg !== 'pinyin');
/**
 * Cuts a name up to its last `src/` and looks for the rest anywhere in the place:
 * `/home/me/src/lessons/a.txt` asks for places that contain `lessons/a.txt`. Without names,
 * everything is asked for.
 */
const isAsked = (place: string) =>
  !files.length || files.some((file) => place.includes(file.replace(/^.*src\//, '')));

const { value, reads } = noted(async () => ({
  ...checkBase(),
  map: checkedVillages(),
  course: checkedCourse(),
  papers: [
    ...checkedTexts().problems,
    ...(await faultsOfTexts()),
    ...(await readSamples()).problems,
    ...(await repeatsInSamples()),
  ],
}));
const { words, grammar, characters, problems, map, course, papers } = await value;
/**
 * Taken after `value` has settled, so that files read late in the asynchronous checks count too.
 */
const checked = new Set(Object.values(reads()).flatMap((held) => [...held.keys()]));
/**
 * Named files that exist but that no check has read. Paths are compared relative to the working
 * directory, so absolute ones match as well. An argument that is no existing path only filters.
 */
const others = files.filter((file) => existsSync(file) && !checked.has(relative('.', file)));
const asked = [...problems, ...course.problems, ...map.problems, ...papers].filter(({ place }) =>
  isAsked(place),
);
/**
 * Numbers compare by value, so `hsk2` comes before `hsk10`.
 */
const byPlace = new Intl.Collator('en', { numeric: true });
asked.sort((a, b) => byPlace.compare(a.place, b.place));

// Entries without a `text` of their own hand `undefined` to `pinyinOf` instead of themselves.
if (withPinyin)
  for (const word of [...words, ...grammar].filter(({ place }) => isAsked(place)))
    for (const { source, zh, level } of word.sentences)
      console.log(`${zh}  ${pinyinOf(source, rank(level), 'text' in word ? word : undefined)}`);
if (withPinyin && files.length)
  for (const village of map.villages)
    if (isAsked(village.place)) console.log(shownQuestions(village).join('\n'));

for (const { place, problem } of asked) console.log(`${place}: ${problem}`);
for (const file of others)
  console.log(`${file}: isn’t read here; the build or \`npm run check\` may know it`);
// Silent if all the named files went unread, because “Nothing to mend.” would then speak of files
// that nobody checked.
if (!files.length || others.length < files.length)
  console.log(asked.length ? `${asked.length} to mend` : 'Nothing to mend.');

const count = (list: { level: Level }[], level: Level) => list.filter((one) => one.level === level).length;
const signs = table('characters-read').map(([level]) => ({ level: level as Level }));
for (const level of levels) {
  const written = words.filter((word) => word.level === level);
  if (!written.some(({ place }) => isAsked(place))) continue;
  const each = wanted[level];
  // Below one sentence per word, the level is counted as a whole: 10 words at 0.25 need 3
  // sentences, so with 1 written 2 are left. Otherwise each word is counted alone, and a surplus
  // helps no other: at 3 each, words with 1, 3 and 5 sentences still need 2.
  const sentences =
    each < 1
      ? Math.max(0, Math.ceil(written.length * each) - written.flatMap((word) => word.sentences).length)
      : written.reduce((sum, word) => sum + Math.max(0, each - word.sentences.length), 0);
  console.log(
    `HSK ${level}: still to write ${count(officialWords, level) - written.length} words, ${sentences} sentences, ${
      count(signs, level) - count(characters, level)
    } characters`,
  );
}

for (const [level, left] of untaught(course.lessons, course.base)) {
  // True for any beginning of the level's prefix: `hsk3` or `hsk3-` lists the untaught words of
  // level 3 one by one, while other arguments get only their number.
  const isNamed = files.some((file) => `hsk${level}-`.startsWith(file));
  if (left.length)
    console.log(
      `HSK ${level}: no lesson teaches ${isNamed ? left.join(' ') : `${left.length} words and points`}`,
    );
}
for (const { level, words, soon, twice, missing } of wordsReturning(course.lessons, course.base)) {
  // These `soon` and `twice` are the lists of one lesson and hide the totals of the level, which
  // the percentages below use.
  for (const { lesson, soon, twice } of missing) {
    if (!files.length || !isAsked(lesson.place)) continue;
    if (soon.length) console.log(`${lesson.place}: not in the next three lessons: ${soon.join(' ')}`);
    if (twice.length) console.log(`${lesson.place}: not in two later lessons: ${twice.join(' ')}`);
  }
  // A level whose lessons have no words would divide by zero below. With 50 words, 41 that return
  // give 82 %.
  if (!words) continue;
  const percent = (count: number) => `${Math.round((100 * count) / words)} %`;
  console.log(
    `HSK ${level}: of the words of its lessons, ${percent(soon)} come again within three (80 are good), ${percent(twice)} in two later ones (90 are good)`,
  );
}
// Set instead of calling `process.exit`, so that pending output is still written. Sentences and
// words still to write don't make the run fail; problems and unread files do.
process.exitCode = asked.length || others.length ? 1 : 0;
