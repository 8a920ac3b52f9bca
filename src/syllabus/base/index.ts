/** Reads what people write: words and grammar points with their sentences, characters, groups. */
import { createHash } from 'node:crypto';
import { basename } from 'node:path';
import { french } from '@/lib/french';
import { filesBelow, linesOf, remembered, textOf } from '../../../build/reads.ts';
import { shown } from './cut';
import { type Level, levels, type OfficialWord, officialWords, table, wordByNumber } from './official';
import { stored } from './stored';

const folder = 'src/syllabus';
/** `place` is the file and the line, to name it in a report. */
type Written = { place: string; fr: string; en: string };
export type Sentence = Written & {
  id: string;
  level: Level;
  /** As it was written, with the marks for cutting and reading. */
  source: string;
  zh: string;
};
export type Word = Written & OfficialWord & { id: string; sentences: Sentence[] };
export type GrammarPoint = Written & {
  id: string;
  level: Level;
  /** The row of the official table, which may hold several points. */
  row: number;
  name: string;
  sentences: Sentence[];
};
export type Character = Written & { sign: string; level: Level; originFr: string; originEn: string };
export type Group = Written & {
  zh: string;
  words: string[];
  /** Groups whose words one could take for these. */
  apart: string[];
};

export type Report = (place: string, problem: string) => undefined;

/** `;` parts the senses of a meaning; French readers see a blank before it. */
const senses = (meaning: string) => meaning.replace(/(?<=\S); ?/g, '\u00a0; ');

type Line = Written & { first: string; more: string[]; columns: number };

function linesIn(file: string, text = textOf(`${folder}/${file}`)): Line[] {
  return text.split('\n').flatMap((line, i) => {
    if (!line.trim() || line.startsWith('#')) return [];
    const columns = line.split('|').map((column) => column.trim());
    const [first = '', fr = '', en = '', ...more] = columns;
    return {
      place: `${folder}/${file}:${i + 1}`,
      first,
      fr: french(fr),
      en,
      more,
      columns: columns.length,
    };
  });
}
const filesOf = (kind: string) =>
  filesBelow(`${folder}/${kind}`).flatMap((file) => (file.endsWith('.txt') ? basename(file) : []));

/** What learners did with a sentence is kept under its id, so this comes from the text and not from its place. */
const markOf = (zh: string) => createHash('sha1').update(zh).digest('hex').slice(0, 4);

/** How the line begins that an entry opens with. */
const opening = '[g\\d]';

type Entry = { id: string; level: Level; sentences: Sentence[] };
type Problem = { place: string; problem: string };

/** The entries of a file, each with its sentences, or `only` what they begin with. `open` reads the line of that. */
function readEntries<T extends Entry>(
  file: string,
  report: Report,
  open: (line: Line, number: string, name: string, report: Report) => T | undefined,
  only?: 'openings',
): T[] {
  const read = stored(import.meta.url, `${file.replace('/', '-')}${only ?? ''}`, () => {
    const problems: Problem[] = [];
    const tell: Report = (place, problem) => {
      problems.push({ place, problem });
    };
    const entries = new Map<string, T>();
    let entry: T | undefined;
    for (const line of linesIn(file, only && linesOf(`${folder}/${file}`, opening))) {
      const { place, first, fr, en } = line;
      if (line.columns !== 3)
        tell(place, `needs three columns, “Chinese | French | English”, and has ${line.columns}`);
      const [, number, name] = first.match(/^([g\d][\d ]*) +(\D.*)$/) ?? [];
      if (number) {
        entry = open(line, number, name!, tell);
        if (entry && entries.has(entry.id)) tell(place, `${name} stands here twice`);
        if (entry) entries.set(entry.id, entry);
      } else if (entry) {
        const zh = shown(first);
        const id = `${entry.id}-${markOf(zh)}`;
        entry.sentences.push({ id, level: entry.level, source: first, zh, fr, en, place });
      } else if (!problems.length) tell(place, 'stands below no entry');
    }
    return { entries: [...entries.values()], problems };
  });
  for (const { place, problem } of read.problems) report(place, problem);
  return read.entries;
}
const code = (level: Level) => `hsk${level.replace('-', '')}`;

export const fileOfWord = (n: number) =>
  `${String(Math.floor((n - 1) / 200) * 200 + 1).padStart(4, '0')}.txt`;

const wordFiles = new Map(
  levels.map((level) => {
    const own = officialWords.filter((word) => word.level === level);
    return [level, [...new Set(own.map(({ n }) => fileOfWord(n)))]];
  }),
);

const digest = (texts: string[]) => createHash('sha1').update(texts.join('\0')).digest('base64');
const textsBelow = (...names: string[]) =>
  names.flatMap((name) => filesBelow(`${folder}/${name}`)).map(textOf);

/** Differ as soon as anything else stands in what sentences are cut and read with, or in what goes with the words of all levels. */
export const officialStamp = remembered((_: void) => digest(textsBelow('official', 'everyday.txt')));
export const commonStamp = remembered((_: void) =>
  digest([
    ...filesBelow(`${folder}/words`).map((file) => linesOf(file, opening)),
    ...textsBelow('groups.txt', 'same.txt', 'translations'),
    officialStamp(),
  ]),
);

export const readWords = (report: Report, files = filesOf('words'), only?: 'openings'): Word[] =>
  files
    .flatMap((file) =>
      readEntries(
        `words/${file}`,
        report,
        ({ place, fr, en }, number, name, tell) => {
          const official = wordByNumber.get(Number(number));
          if (official?.word !== name) {
            const right = officialWords.find(({ word }) => word === name)?.n;
            return tell(
              place,
              `${number} is ${official?.word ?? 'no official number'}${right ? `; ${name} is ${right}` : ''}`,
            );
          }
          if (fileOfWord(official.n) !== file) tell(place, `belongs into words/${fileOfWord(official.n)}`);
          const id = `${code(official.level)}-${String(official.n).padStart(5, '0')}`;
          return { id, place, fr: senses(fr), en, sentences: [] as Sentence[], ...official };
        },
        only,
      ),
    )
    .sort((a, b) => a.n - b.n);

const quiet = () => undefined;
const wordsIn = (level: Level, only?: 'openings') =>
  readWords(quiet, wordFiles.get(level), only).filter((word) => word.level === level);

/** The words of a level as they stand, read once for all who make something of them. The checker reads them by itself. */
export const wordsOfLevel = remembered((level: Level): readonly Word[] => wordsIn(level));
export const baseWords = (): readonly Word[] => levels.flatMap(wordsOfLevel);

/**
 * The same without their sentences. What a word means can make answers right or wrong at every level, while sentences matter at
 * their own: who asks only for this has nothing to make anew when a sentence changes.
 */
export const meaningsOfLevel = remembered((level: Level): readonly Word[] => wordsIn(level, 'openings'));
export const baseMeanings = (): readonly Word[] => levels.flatMap(meaningsOfLevel);

const levelOf = (file: string) => levels.find((level) => file === `${level}.txt`);

/** The points of all levels, or of one. */
export function readGrammar(report: Report, only?: Level): GrammarPoint[] {
  const levelOfRow = new Map(table('grammar').map(([level, row]) => [row, level]));
  return filesOf('grammar').flatMap((file) => {
    const level = levelOf(file);
    if (!level || (only && level !== only)) return [];
    return readEntries(`grammar/${file}`, report, ({ place, fr, en }, number, name, tell) => {
      const [id = '', row = ''] = number.split(' ');
      if (!row) return tell(place, 'begins with its id and the official row: g001 1 前缀“小—”');
      if (levelOfRow.get(row) !== level)
        tell(place, `the official row ${row} does not stand in HSK ${level}`);
      return {
        id: `${code(level)}-grammar-${id}`,
        level,
        row: Number(row),
        name,
        place,
        fr,
        en,
        sentences: [] as Sentence[],
      };
    });
  });
}

export function readCharacters(report: Report): Character[] {
  return filesOf('characters').flatMap((file) => {
    const level = levelOf(file);
    if (!level) return [];
    return linesIn(`characters/${file}`).map(({ place, first, fr, en, more, columns }) => {
      if (columns !== 3 && columns !== 5)
        report(place, 'needs three columns, or five with an origin in French and English');
      return {
        sign: first,
        level,
        place,
        fr: senses(fr),
        en,
        originFr: french(more[0] ?? ''),
        originEn: more[1] ?? '',
      };
    });
  });
}

export const readGroups = (): Group[] =>
  linesIn('groups.txt').map(({ place, first, fr, en, more: [words = '', apart = ''] }) => ({
    zh: first,
    fr,
    en,
    place,
    words: words.split(' '),
    apart: apart.split(' '),
  }));

/** What parts of characters stand for. */
export type Meaning = { fr: string; en: string };
export const readParts = () =>
  new Map<string, Meaning>(linesIn('parts.txt').map(({ first, fr, en }) => [first, { fr, en }]));

/** Words that pass for one another, beyond what their meanings tell. */
export function readSame(): (a: string, b: string) => boolean {
  const near = new Map<string, Set<string>>();
  const add = (a: string, b: string) => near.set(a, (near.get(a) ?? new Set()).add(b));
  for (const { first } of linesIn('same.txt')) {
    const [word = '', ...others] = first.split(' ');
    for (const other of others) {
      add(word, other);
      add(other, word);
    }
  }
  // Asked for every pair of words that stand beside each other.
  return (a, b) => near.get(a)?.has(b) ?? false;
}
