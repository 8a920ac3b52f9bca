/** The words of a level as the games play them, and what is published of them. */
import { isRecord } from '@/lib/device/storage';
import type { SyllabusRecord } from '@/syllabus/syllabus-record';
import { getSyllabus, packages } from '../packages/files';
import type { PublishedWordRecord } from '../packages/level-package';
import { type Alike, alikeIn } from '../shared/alike';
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

/** The official lists, and what is published of the words of one level, by what is written. */
export type Library = { syllabus: SyllabusRecord; published: Map<string, PublishedWord[]>; alike: Alike };

/** Gives the library of a level. Every game can do without the published words; some don't need them. */
export function libraries(listsOnly = false): (level: GameLevel) => Promise<Library> {
  const packageOf = packages();
  const lists = getSyllabus();
  return async (level) => {
    const [syllabus, pack] = await Promise.all([lists, listsOnly ? null : packageOf(level)]);
    if (!isRecord(syllabus) || !isRecord(syllabus['vocab'])) throw new Error('the syllabus has no words');
    return { syllabus: syllabus as SyllabusRecord, published: byHanzi(pack), alike: alikeIn(pack?.alike) };
  };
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

/** All words of the library's level, in the order of the official list. */
export function wordsOf(
  library: Library,
  level: GameLevel,
  reading = (pinyin: string): string => pinyin,
): GameWord[] {
  return (library.syllabus.vocab[level] ?? []).map(({ n, w, p = '', pos = '' }) => {
    const known = publishedWord(library, w, p, reading);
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
    alike: library.alike,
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
