/** `npm run words`: says what to mend in the base and the lessons, or in the files that are named, and what is still to write. */
import { checkedCourse } from '@/lessons/at-build/files';
import { checkBase } from './check';
import type { Level } from './official';
import { levels, officialWords, rank } from './official';
import { pinyinOf } from './pinyin';

/**
 * How many sentences each word of a level should have. The 0 for 7-9 means no sentence is ever
 * counted as lacking there.
 */
const wanted: Record<Level, number> = { '1': 3, '2': 3, '3': 2, '4': 2, '5': 1, '6': 1, '7-9': 0 };

const args = process.argv.slice(2);
const withPinyin = args.includes('pinyin');
const files = args.filter((arg) => arg !== 'pinyin');
/**
 * A named file is cut down to what follows its last `src/`, so `/home/a/src/x/b.txt` matches any
 * place that contains `x/b.txt`. With no file named, everything is asked for.
 */
const isAsked = (place: string) =>
  !files.length || files.some((file) => place.includes(file.replace(/^.*src\//, '')));

const { words, grammar, problems } = checkBase();
const asked = [...problems, ...checkedCourse().problems].filter(({ place }) => isAsked(place));
/**
 * Compares digits as numbers, so a place with 9 comes before one with 10.
 */
const byPlace = new Intl.Collator('en', { numeric: true });
asked.sort((a, b) => byPlace.compare(a.place, b.place));

if (withPinyin)
  for (const word of [...words, ...grammar].filter(({ place }) => isAsked(place)))
    for (const { source, zh, level } of word.sentences)
      console.log(`${zh}  ${pinyinOf(source, rank(level), 'text' in word ? word : undefined)}`);

for (const { place, problem } of asked) console.log(`${place}: ${problem}`);
console.log(asked.length ? `${asked.length} to mend` : 'Nothing to mend.');

for (const level of levels) {
  const written = words.filter((word) => word.level === level);
  const missing = officialWords.filter((word) => word.level === level).length - written.length;
  // The floor of 0 keeps a surplus from hiding a gap: where 3 are wanted, words with 5 and 1
  // sentences lack 2, not 0.
  const sentences = written.reduce(
    (sum, word) => sum + Math.max(0, wanted[level] - word.sentences.length),
    0,
  );
  // The files choose which levels are reported, but the counts still cover the whole level.
  if (written.some(({ place }) => isAsked(place)))
    console.log(
      `HSK ${level}: still to write ${missing} words, and ${sentences} sentences of those that stand`,
    );
}
// Only problems make the command fail; words and sentences still to write do not.
process.exitCode = asked.length ? 1 : 0;
