/** Checks and draws the pictures that words are found by. */
import { locales } from '@/lib/locale';
import { baseMeanings } from '@/syllabus/base';
import { levels, officialWords } from '@/syllabus/base/official';
import { sensesOf } from '@/syllabus/items/pool';
import { drawing } from '../../../../build/pictures.ts';
import { textOf } from '../../../../build/reads.ts';
import { type Picture, picturesIn } from '../pictures/table';

const file = 'src/games/mini/pictures/pictures.txt';

/** The first level is played most. */
const fewest = (level: string) => (level === '1' ? 60 : 30);

/**
 * Finds whole words only: anything but letters and digits becomes a space, and both sides get a
 * space at either end. So "tea" is found in "pot for tea" but not in "teapot".
 */
const names = (text: string, sense: string) =>
  ` ${text.toLowerCase().replace(/[^\p{L}\p{N}]+/gu, ' ')} `.includes(
    ` ${sense.replace(/[^\p{L}\p{N}]+/gu, ' ')} `,
  );

/**
 * Collects all faults instead of stopping at the first. A picture is compared with the earlier
 * ones of its level, so a clash is told of the later one.
 */
export function faultsOf(pictures: readonly Picture[]): string[] {
  const faults: string[] = [];
  // Every level is entered beforehand, so that one without pictures is reported too.
  const byLevel = new Map<string, Picture[]>(levels.map((level) => [level, []]));
  const meanings = new Map(baseMeanings().map((word) => [word.text, word]));
  for (const picture of pictures) {
    const { hanzi, seen } = picture;
    const entries = officialWords.filter(({ text }) => text === hanzi);
    const tell = (fault: string) => faults.push(`${hanzi}: ${fault}`);
    if (entries.length !== 1) {
      tell(entries.length ? 'several official words are written like this' : 'is no official word');
      // Without exactly one entry there is no one level to compare in, so the picture is neither
      // checked further nor counted.
      continue;
    }
    const others = byLevel.get(entries[0]!.level)!;
    for (const other of others) {
      if (other.hanzi === hanzi) tell('stands here twice');
      if (other.symbol === picture.symbol) tell(`has the picture of ${other.hanzi}`);
      for (const code of locales)
        if (other.seen[code] === seen[code]) tell(`is described like ${other.hanzi}: ${seen[code]}`);
    }
    // Only after the comparison, or the picture would clash with itself.
    others.push(picture);
    for (const code of locales) if (!seen[code]) tell(`has no description in ${code}`);
    const word = meanings.get(hanzi);
    // Chinese puts no spaces between words, so here any occurrence counts.
    if (seen['zh-CN'].includes(hanzi)) tell('the Chinese description names it');
    for (const code of ['fr', 'en'] as const)
      if (sensesOf(word?.[code] ?? '').some((sense) => names(seen[code], sense)))
        tell(`the description names it: ${seen[code]}`);
  }
  // Has to wait until all pictures are sorted in: 59 at level 1 are one too few.
  for (const [level, own] of byLevel)
    if (own.length < fewest(level))
      faults.push(`HSK ${level} has ${own.length} pictures of ${fewest(level)}`);
  return faults;
}

/** Every picture by its symbol, as an SVG file. */
export function drawPictures(): Record<string, string> {
  const pictures = picturesIn(textOf(file));
  const problems = faultsOf(pictures).map((fault) => `${file}: ${fault}`);
  // Nothing is drawn while there is a fault, and the error carries all of them.
  if (problems.length) throw Object.assign(new Error('pictures of words have faults'), { problems });
  // A symbol used at two levels passes the check and ends as one entry.
  return Object.fromEntries(
    pictures.map(({ symbol }) => {
      const { body, size } = drawing(`fluent-emoji-flat/${symbol}`);
      return [symbol, `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}">${body}</svg>`];
    }),
  );
}
