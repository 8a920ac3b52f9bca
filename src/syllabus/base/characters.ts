/** What is known of each character: the official tables, how it is built, and what people wrote about it. */

import { readFileSync } from 'node:fs';
import { syllablesOf, withoutTones } from '../syllables';
import { type Meaning, readCharacters, readParts } from '.';
import { type Level, officialWords, rank, table } from './official';
import { stored } from './stored';

export type CharacterEntry = {
  sign: string;
  level: Level;
  /** Every reading that the official words give it, the first one learned first. */
  readings: string[];
  radical: string;
  /** An ideographic description sequence: ⿰口巴. */
  composition: string;
  origin: string;
  /** The parts that give the sense and the sound, where both can be seen. */
  sense?: string;
  sound?: string;
  fr: string;
  en: string;
  originFr: string;
  originEn: string;
};

/** How a character is drawn, as JSON: its `strokes` are outlines in their order. */
export const drawingOf = (sign: string): string =>
  readFileSync(`node_modules/hanzi-writer-data/${sign}.json`, 'utf8');

/**
 * How the official words read each character, those of the first levels first, and of these a word of one character. Left out are syllables that are light only
 * inside a word (朋友), and the changing tones of 一 and 不.
 */
function readingsByCharacter(): Map<string, string[]> {
  const found = new Map([
    ['一', ['yī']],
    ['不', ['bù']],
  ]);
  const words = officialWords.flatMap(({ text, pinyin, level }) =>
    pinyin.split('/').map((reading) => ({
      level: rank(level),
      text: text.replace(/[（）]/g, ''),
      reading: reading.replace(/[()]/g, '').toLowerCase(),
    })),
  );
  const isLight = (sound: string) => sound === withoutTones(sound);
  words.sort((a, b) => a.level - b.level || Math.min(a.text.length, 2) - Math.min(b.text.length, 2));
  for (const { text, reading } of words)
    for (const [i, sound] of (syllablesOf(text, reading) ?? []).entries()) {
      const sign = text[i]!;
      const known = found.get(sign) ?? [];
      if (/^[一不]$/.test(sign) || sound === 'r' || known.includes(sound)) continue;
      if (text.length > 1 && isLight(sound)) continue;
      found.set(sign, [...known, sound]);
    }
  return found;
}

/** The meanings that the dictionary gives for the readings that are learned, a few for each. */
function meaningOf(learned: string[], sounds: string[], meanings: string[]): string {
  const fitting = learned.flatMap((sound) => meanings[sounds.indexOf(sound)] ?? []);
  return (fitting.length ? fitting : meanings.slice(0, 1))
    .flatMap((meaning) => meaning.split('; ').slice(0, fitting.length > 1 ? 2 : 3))
    .join('; ');
}

/** The origin of a character with one part for the sense and one for the sound. */
function originOf(sense: string, sound: string, means: Meaning | undefined, reading: string | undefined) {
  const said = reading ? ` (${reading})` : '';
  return {
    originFr: `${sense}${means ? ` (${means.fr})` : ''} donne le sens, ${sound}${said} le son.`,
    originEn: `${sense}${means ? ` (${means.en})` : ''} gives the meaning, ${sound}${said} the sound.`,
  };
}

/** Every character of the syllabus. */
export const characterEntries = () => stored(import.meta.url, 'characters', readEntries);

function readEntries(): Map<string, CharacterEntry> {
  const written = new Map(readCharacters(() => undefined).map((character) => [character.sign, character]));
  const parts = readParts();
  const readings = readingsByCharacter();
  const dictionary = new Map(
    table('meanings').map(([sign, ...rest]) => [sign, rest.map((cell) => cell.split(' / '))]),
  );
  const shapes = new Map(table('parts').map((row) => [row[0], row]));

  return new Map(
    table('characters-read').map(([level, , sign = '']) => {
      const [, radical = '', composition = '', origin = '', sense = '', sound = ''] = shapes.get(sign) ?? [];
      const [sounds = [], meanings = []] = dictionary.get(sign) ?? [];
      const learned = readings.get(sign) ?? sounds.slice(0, 1);
      const text = written.get(sign);
      // A mere stroke or radical has no sound.
      const isPlain =
        [sense, sound].every((part) => part && composition.includes(part)) && !/[\u2e80-\u2fdf]/.test(sound);
      const entry: CharacterEntry = {
        sign,
        level: level as Level,
        readings: learned,
        radical,
        composition,
        origin,
        fr: text?.fr ?? '',
        en: text?.en || meaningOf(learned, sounds, meanings),
        originFr: '',
        originEn: '',
        ...(isPlain && {
          sense,
          sound,
          ...originOf(sense, sound, parts.get(sense), readings.get(sound)?.[0]),
        }),
        ...(text?.originFr && { originFr: text.originFr, originEn: text.originEn }),
      };
      return [sign, entry];
    }),
  );
}
