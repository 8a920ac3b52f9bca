/** Reads what people write: words and grammar points with their sentences, characters, groups. */
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { french } from '@/lib/french';
import { shown } from './cut';
import { type Level, levels, type OfficialWord, officialWords, table, wordByNumber } from './official';
import { contentOf, stored } from './stored';

const folder = 'src/syllabus';
const inFolder = (...names: string[]) => names.map((name) => `${folder}/${name}`);
/** What sentences are cut and read with. */
export const officialFiles = inFolder('official', 'everyday.txt');
export const characterFiles = inFolder('official', 'characters', 'parts.txt');
export const grammarFiles = inFolder('grammar');
/** Words that pass for one another. */
export const sameFiles = inFolder('same.txt');
export const grammarTextsOf = (level: Level) => inFolder(`grammar/${level}.txt`);
/** What a generator of data reads beside its imports. */
export const baseFiles = [
  ...officialFiles,
  ...inFolder('words', 'grammar', 'characters', 'groups.txt', 'same.txt', 'translations', 'parts.txt'),
];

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

function linesOf(file: string): Line[] {
  return readFileSync(`${folder}/${file}`, 'utf8')
    .split('\n')
    .flatMap((line, i) => {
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
  existsSync(`${folder}/${kind}`)
    ? readdirSync(`${folder}/${kind}`)
        .filter((file) => file.endsWith('.txt'))
        .sort()
    : [];

/** What learners did with a sentence is kept under its id, so this comes from the text and not from its place. */
const markOf = (zh: string) => createHash('sha1').update(zh).digest('hex').slice(0, 4);

type Entry = { id: string; level: Level; sentences: Sentence[] };
type Problem = { place: string; problem: string };

/** The entries of a file, each with its sentences. `open` reads the line that an entry begins with. */
function readEntries<T extends Entry>(
  file: string,
  report: Report,
  open: (line: Line, number: string, name: string, report: Report) => T | undefined,
): T[] {
  const read = stored(
    import.meta.url,
    file.replace('/', '-'),
    [`${folder}/${file}`],
    () => {
      const problems: Problem[] = [];
      const tell: Report = (place, problem) => {
        problems.push({ place, problem });
      };
      const entries = new Map<string, T>();
      let entry: T | undefined;
      for (const line of linesOf(file)) {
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
    },
    officialStamp(),
  );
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

/**
 * What any word means. That can make answers right or wrong at every level, while sentences matter at their own. Whatever
 * reads only this names it in place of all words.
 */
export const meanings = `${folder}/words#\\d`;

/** What goes with the words of all levels. */
export const commonTexts = [
  meanings,
  ...inFolder('groups.txt', 'same.txt', 'translations'),
  ...officialFiles,
];

/** Much is stored by these files, so each thread reads them once for it. */
let official: string | undefined;
export const officialStamp = () => (official ??= contentOf(officialFiles));
let common: string | undefined;
export const commonStamp = () => (common ??= contentOf(commonTexts));

/** The files with the words of a level. */
export const wordTextsOf = (level: Level) =>
  inFolder(...wordFiles.get(level)!.map((file) => `words/${file}`));
/** What stands with the words of a level, for whoever sets them beside no others. */
export const ownTextsOf = (level: Level) => [...wordTextsOf(level), ...officialFiles];
/** What wrong answers are looked for in: the words of a level, and those of the level before. */
export const poolTextsOf = (level: Level) => {
  const before = levels[levels.indexOf(level) - 1];
  const earlier = before ? wordTextsOf(before).map((file) => `${file}#\\d`) : [];
  return [...ownTextsOf(level), ...earlier, ...sameFiles, ...inFolder('groups.txt')];
};
/** The words of a level with all that tells synonyms, which come from every level. */
export const textsOf = (level: Level): string[] => [...wordTextsOf(level), ...commonTexts];

export const readWords = (report: Report, files = filesOf('words')): Word[] =>
  files
    .flatMap((file) =>
      readEntries(`words/${file}`, report, ({ place, fr, en }, number, name, tell) => {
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
      }),
    )
    .sort((a, b) => a.n - b.n);

const known = new Map<Level, readonly Word[]>();

/** The words of a level as they stand, read once for all who make something of them. The checker reads them by itself. */
export function wordsOfLevel(level: Level): readonly Word[] {
  const words =
    known.get(level) ??
    readWords(() => undefined, wordFiles.get(level)).filter((word) => word.level === level);
  known.set(level, words);
  return words;
}
export const baseWords = (): readonly Word[] => levels.flatMap(wordsOfLevel);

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
    return linesOf(`characters/${file}`).map(({ place, first, fr, en, more, columns }) => {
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
  linesOf('groups.txt').map(({ place, first, fr, en, more: [words = '', apart = ''] }) => ({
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
  new Map<string, Meaning>(linesOf('parts.txt').map(({ first, fr, en }) => [first, { fr, en }]));

/** Words that pass for one another, beyond what their meanings tell. */
export function readSame(): (a: string, b: string) => boolean {
  const near = new Map<string, Set<string>>();
  const add = (a: string, b: string) => near.set(a, (near.get(a) ?? new Set()).add(b));
  for (const { first } of linesOf('same.txt')) {
    const [word = '', ...others] = first.split(' ');
    for (const other of others) {
      add(word, other);
      add(other, word);
    }
  }
  // Asked for every pair of words that stand beside each other.
  return (a, b) => near.get(a)?.has(b) ?? false;
}
