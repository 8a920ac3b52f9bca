/** The words that a Chinese text can be cut into: the official ones and those of `everyday.txt`. */
import { readFileSync } from 'node:fs';
import { officialWords, rank, table } from './official';
import { stored } from './stored';

/** A word as it stands in texts: its lowest level, and every reading and word class that the lists give it. */
export type Word = { level: number; readings: string[]; classes: string };

/** The forms in which an official word stands in texts: 没（有） is 没 or 没有, 面条儿 also 面条. */
export function formsOf(text: string, pinyin = ''): [text: string, reading: string][] {
  const reading = pinyin.split('/')[0]!;
  if (text.includes('（'))
    return [
      [text.replace(/（.*?）/g, ''), reading.replace(/\(.*?\)/g, '')],
      [text.replace(/[（）]/g, ''), reading.replace(/[()]/g, '')],
    ];
  const withoutEr = /^[^一这那哪].+儿$/.test(text) && !/[eé]r$/.test(reading);
  return [
    [text, reading],
    ...(withoutEr ? [[text.slice(0, -1), reading.slice(0, -1)] as [string, string]] : []),
  ];
}

export const { lexicon, surnames, characterLevel } = stored(import.meta.url, 'lexicon', () => {
  const lexicon = new Map<string, Word>();
  function add(text: string, level: number, reading: string, classes: string): void {
    const known = lexicon.get(text);
    if (!known) lexicon.set(text, { level, readings: [reading], classes });
    else {
      known.level = Math.min(known.level, level);
      if (!known.readings.includes(reading)) known.readings.push(reading);
      known.classes += `、${classes}`;
    }
  }
  for (const { text, level, pinyin, classes } of officialWords)
    for (const [form, reading] of formsOf(text, pinyin)) add(form, rank(level), reading, classes);

  /** 王, read Wáng; 小王 and 老王 go with it. */
  const surnames = new Map<string, string>();
  for (const line of readFileSync('src/syllabus/everyday.txt', 'utf8').split('\n')) {
    const [, level, text = '', reading = '', classes = '名'] =
      line.match(/^(\d) (\S+) (\P{Script=Han}+?)(?: (\p{Script=Han}+))?$/u) ?? [];
    if (!level) continue;
    add(text, Number(level), reading, classes);
    if (text.length > 1 || reading.toLowerCase() === reading) continue;
    surnames.set(text, reading);
    add(`小${text}`, Number(level), `Xiǎo ${reading}`, '名');
    add(`老${text}`, Number(level), `Lǎo ${reading}`, '名');
  }

  /** The level at which each character first stands in a word: whoever knows 黑色 understands 黑. */
  const characterLevel = new Map<string, number>();
  for (const { text, level } of officialWords)
    for (const sign of text) characterLevel.set(sign, Math.min(characterLevel.get(sign) ?? 99, rank(level)));
  return { lexicon, surnames, characterLevel };
});

let characterReadings: Map<string, string> | undefined;
/** The first reading of a character, for those that the word lists have only inside words. */
export function characterReading(sign: string): string {
  characterReadings ??= new Map(
    table('meanings').map(([one = '', readings = '']) => [one, readings.split(' / ')[0]!]),
  );
  return characterReadings.get(sign) ?? '';
}
