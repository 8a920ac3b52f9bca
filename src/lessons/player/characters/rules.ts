/** What the lesson and the official lists tell about characters. */
import type { SyllabusRecord, SyllabusWordRecord } from '@/syllabus/syllabus-record';
import type { LessonWord } from '../../lesson';

const signsOf = (text: string): string[] => text.match(/[\u3400-\u9fff]/g) ?? [];

export type LessonCharacter = { c: string; words: LessonWord[] };

/** The characters of the lesson's words, where they first come. */
export function lessonChars(words: LessonWord[]): LessonCharacter[] {
  const found = new Map<string, LessonWord[]>();
  for (const word of words)
    for (const c of new Set(signsOf(word.hanzi))) found.set(c, [...(found.get(c) ?? []), word]);
  return [...found].map(([c, own]) => ({ c, words: own }));
}

/** The characters that stand beside one in its words. */
export const companions = ({ c, words }: LessonCharacter): string[] => [
  ...new Set(words.flatMap(({ hanzi }) => signsOf(hanzi)).filter((sign) => sign !== c)),
];

/** The levels of a character, those to read before those to write, and the kinds of lists that have it. */
export function charSyllabusInfo({ readChars, writeChars }: Partial<SyllabusRecord>, character: string) {
  const levelsIn = (lists: SyllabusRecord['readChars'] = {}) =>
    Object.keys(lists).filter((level) => lists[level]!.some(({ c }) => c === character));
  const [read, write] = [levelsIn(readChars), levelsIn(writeChars)];
  const isRange = (level: string) => Number(level.includes('-'));
  const levels = [...new Set([...read, ...write])].sort(
    (a, b) => isRange(a) - isRange(b) || (isRange(a) ? 0 : Number(a) - Number(b)),
  );
  return { levels, read: read.length > 0, write: write.length > 0 };
}

export type OfficialWord = SyllabusWordRecord & { level: string };

export const officialWords = ({ vocab = {} }: Partial<SyllabusRecord>, character: string): OfficialWord[] =>
  Object.entries(vocab)
    .flatMap(([level, words]) => words.map((word) => ({ ...word, level })))
    .filter(({ w }) => w.includes(character))
    .sort((a, b) => a.w.localeCompare(b.w, 'zh'));
