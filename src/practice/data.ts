/** Fetches what the build has made for the runner: the words and items of one level, in one language. */
import type { Locale } from '@/lib/locale';
import { settings } from '@/lib/settings';
import type { Item, PracticeWord } from './item';
import { type Pack, unpacked } from './pack';
import type { Idiom, Picture, Story, Talk } from './texts';

/** How many files of items each level has. */
export type Levels = Record<string, number>;

const readers: Record<Locale, string> = { fr: 'fr', en: 'en', 'zh-CN': 'zh' };

const asked = new Map<string, Promise<unknown>>();

async function read(path: string): Promise<unknown> {
  const answer = await fetch(path);
  if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
  return answer.json();
}

/** Each file is fetched once; one that failed is asked for again. */
function file<T>(locale: Locale, name: string): Promise<T> {
  const path = `../data/practice/${readers[locale]}/${name}.json?v=${settings.release}`;
  const known = asked.get(path) ?? read(path);
  asked.set(path, known);
  known.catch(() => asked.delete(path));
  return known as Promise<T>;
}

export const fetchWords = (locale: Locale, level: string) => file<PracticeWord[]>(locale, `words-${level}`);
export const fetchItems = async (locale: Locale, level: string, pack: number): Promise<Item[]> =>
  unpacked(await file<Pack>(locale, `items-${level}-${pack}`));
export const fetchTalks = (locale: Locale, level: string) => file<Talk[]>(locale, `talks-${level}`);
export const fetchStories = (locale: Locale, level: string) => file<Story[]>(locale, `stories-${level}`);
export const fetchPictures = (locale: Locale, level: string) => file<Picture[]>(locale, `pictures-${level}`);
export const fetchIdioms = (locale: Locale) => file<Idiom[]>(locale, 'idioms');
