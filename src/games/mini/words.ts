/** The words of a level as the games play them, and what is published of them. */
import { isRecord } from '@/lib/storage';
import type { SyllabusRecord } from '@/syllabus/syllabus-record';
import { type PublishedWordRecord, packagePath } from '../packages/level-package';
import type { GameLevel } from '../shared/level';
import { displayHanzi, hanziKey, lessonWords, recordingPath } from '../shared/word';

type Translations = { fr: string; en: string };
type PublishedWord = Partial<PublishedWordRecord>;

export type GameWord = {
  /** 1#12 is the twelfth word of HSK 1. */
  key: string;
  n: number;
  hanzi: string;
  pinyin: string;
  pos: string;
  trans: Translations | null;
  /** The path of its recording. */
  audioUrl: string | null;
};

/** The official lists, and the published words of HSK 1 by what is written. */
export type Library = { syllabus: SyllabusRecord; published: Map<string, PublishedWord[]> };

async function read(path: string): Promise<unknown> {
  const answer = await fetch(`../${path}`, { cache: 'no-cache' });
  if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
  return answer.json();
}

/** Every game can do without the published words; some don't need them. */
export async function loadLibrary(listsOnly = false): Promise<Library> {
  const [syllabus, published] = await Promise.all([
    read('data/hsk/syllabus.json'),
    listsOnly ? null : read(packagePath('1')).catch(() => null),
  ]);
  if (!isRecord(syllabus) || !isRecord(syllabus['vocab'])) throw new Error('the syllabus has no words');
  return { syllabus: syllabus as SyllabusRecord, published: byHanzi(published) };
}

export function byHanzi(published: unknown): Library['published'] {
  const index: Library['published'] = new Map();
  const words = isRecord(published) && Array.isArray(published['words']) ? published['words'] : [];
  for (const word of words as PublishedWord[])
    if (word?.hanzi) index.set(word.hanzi, [...(index.get(word.hanzi) ?? []), word]);
  return index;
}

/** The published word behind an official one; of several that are written alike, the one with the same reading. */
function publishedWord(
  { published }: Library,
  word: string,
  pinyin: string,
  reading: (pinyin: string) => string,
): PublishedWord | undefined {
  const found = published.get(displayHanzi(word)) ?? published.get(hanziKey(word)) ?? [];
  const fitting =
    found.length > 1 ? found.filter((one) => reading(one.pinyin ?? '') === reading(pinyin)) : found;
  return fitting.length === 1 ? fitting[0] : undefined;
}

/** All words of a level, in the order of the official list. */
export function wordsOf(
  library: Library,
  level: GameLevel,
  reading = (pinyin: string): string => pinyin,
): GameWord[] {
  return (library.syllabus.vocab[level] ?? []).map(({ n, w, p = '', pos = '' }) => {
    const known = level === '1' ? publishedWord(library, w, p, reading) : undefined;
    const { fr = '', en = '' } = known?.translations ?? {};
    return {
      key: `${level}#${n}`,
      n,
      hanzi: displayHanzi(w),
      pinyin: p,
      pos,
      trans: fr || en ? { fr, en } : null,
      audioUrl: recordingPath(known?.audio_url),
    };
  });
}

/** The words of a level, or of the lesson that has opened the game. */
export function lessonMaterial(library: Library, level: GameLevel) {
  const words = lessonWords(wordsOf(library, level), level);
  const count = (has: (word: GameWord) => unknown) => words.filter(has).length;
  return {
    words,
    counts: { w: words.length, tr: count(({ trans }) => trans), au: count(({ audioUrl }) => audioUrl) },
  };
}

type Translated = Pick<GameWord, 'trans'>;

/** The meaning to show: in French for readers of French, else in English, else in the other of the two. */
export function translationView(
  { trans }: Translated,
  locale: string,
): { lang: 'fr' | 'en'; text: string; fallback: boolean } | null {
  const order = locale === 'fr' ? (['fr', 'en'] as const) : (['en', 'fr'] as const);
  const lang = order.find((one) => trans?.[one]);
  return lang ? { lang, text: trans![lang], fallback: lang !== order[0] } : null;
}

export const meaningOf = (word: Translated, locale: string): string =>
  translationView(word, locale)?.text ?? '';

/** What stands beside the Chinese at a level: its translation where there are any, else its pinyin. */
export type PairKind = 'trans' | 'py';
export const pairKindOf = (words: readonly Translated[]): PairKind =>
  words.filter(({ trans }) => trans).length >= 2 ? 'trans' : 'py';

export const revealLine = (word: GameWord, locale: string): string =>
  [word.hanzi, word.pinyin, meaningOf(word, locale)].filter(Boolean).join(' · ');
