/**
 * What a learner has met of the words of a level: those that lessons have shown them, and those that they have got right
 * elsewhere. Whatever asks for Chinese asks here first.
 */
import { getPageBase } from '@/lib/page/address';
import * as sharedKeys from '../device/shared-keys';
import { isRecord, readJson, readRecord, type Store, safeStore } from '../device/storage';
import { settings } from '../settings';
import { firstLessons, lessonNow } from './lesson-now';
import { provenLevel } from './placement';
import { wordKey } from './review-key';
import { plansKey, plansOf } from './review-plans';

/** The words of a level by the lesson that teaches them, in the order of the course. A word's other forms stand behind it. */
export type CourseWords = {
  lessons: { id: string; words: string[] }[];
  /** Names and the like, in which words of the level stand by chance: 上海 has nothing to do with 海. */
  names: string[];
};

/** So many new words a series may bring, the next ones of the course, so that those who only practise move on. */
export const newInSeries = 5;

export type Met = {
  /** The words that are still to come, in the order of the course. None, where the learner can be asked everything. */
  ahead: readonly string[];
  /** How far into the level the words reach that the learner has met or meets next, from 0 to 1. */
  reach: number;
  /** Lessons teach the learner the words of this level. */
  byLessons: boolean;
  /** The words of some texts that are still to come. */
  newIn(...texts: string[]): string[];
};

/** Whom nothing has to be kept from. */
export const metAll: Met = { ahead: [], reach: 1, byLessons: false, newIn: () => [] };

const files = new Map<string, Promise<CourseWords>>();

/** Each file is fetched once; one that failed is asked for again. */
function courseWords(level: string): Promise<CourseWords> {
  const path = `${getPageBase()}data/course/words-${level}.json?v=${settings.release}`;
  const known =
    files.get(path) ??
    fetch(path).then((answer) => {
      if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
      return answer.json() as Promise<CourseWords>;
    });
  files.set(path, known);
  known.catch(() => files.delete(path));
  return known;
}

const nameOf = (entry: string) => entry.split(' ')[0]!;
const formsOf = (entry: string) => entry.split(' ');

/** Whoever has read the text of a lesson or passed it knows its words, also without having opened the card of each. */
const isTaught = (lesson: Record<string, unknown>) =>
  (isRecord(lesson['_summary']) && lesson['_summary']['passed'] === true) ||
  (isRecord(lesson['_steps']) && !!lesson['_steps']['texte']);

/** The words of a level that the records of a learner know, wherever they were met. */
function wordsMet({ lessons }: CourseWords, store: Store | undefined): Set<string> {
  const progress = readRecord(store, sharedKeys.lessons);
  const plans = plansOf(readJson(store, plansKey));
  const wasRight = (word: string) => (plans.get(wordKey(word))?.state ?? 'learning') !== 'learning';
  return new Set(
    lessons.flatMap(({ id, words }) => {
      const lesson = isRecord(progress[id]) ? progress[id] : {};
      const seen = new Set(
        Object.values(lesson).flatMap((session) =>
          isRecord(session) && isRecord(session['seen']) ? Object.keys(session['seen']) : [],
        ),
      );
      return words.map(nameOf).filter((word) => isTaught(lesson) || seen.has(word) || wasRight(word));
    }),
  );
}

/** What follows from the words of a level and of those below it, which the learner knows. */
export function metOf(own: CourseWords, below: CourseWords[], store: Store | undefined): Met {
  const words = own.lessons.flatMap((lesson) => lesson.words);
  const met = wordsMet(own, store);
  const isMet = (word: string) => met.has(nameOf(word));
  const ahead = words.filter((word) => !isMet(word));

  /** What stands in texts, by the word that is still to come in it. */
  const pieces = new Map<string, string | undefined>();
  for (const word of words) for (const form of formsOf(word)) pieces.set(form, undefined);
  for (const word of ahead) for (const form of formsOf(word)) pieces.set(form, nameOf(word));
  // 点 is known by another meaning already.
  for (const word of below.flatMap(({ lessons }) => lessons.flatMap((lesson) => lesson.words)))
    for (const form of formsOf(word)) pieces.set(form, undefined);
  for (const name of [own, ...below].flatMap(({ names }) => names)) pieces.set(name, undefined);
  const longest = Math.max(...[...pieces.keys()].map(({ length }) => length));
  // 杯 is understood by whoever knows 杯子.
  const signs = new Map(
    [...pieces]
      .reverse()
      .sort(([, a], [, b]) => Number(!a) - Number(!b))
      .flatMap(([form, word]) => [...form].map((sign) => [sign, word] as const)),
  );

  /** Takes the longest word that stands at each place. */
  function* wordsIn(text: string): Generator<string> {
    for (let at = 0, length = 1; at < text.length; at += length) {
      for (length = longest; length > 1 && !pieces.has(text.slice(at, at + length)); ) length--;
      const piece = text.slice(at, at + length);
      const word = pieces.has(piece) ? pieces.get(piece) : signs.get(piece);
      if (word) yield word;
    }
  }
  const progress = readRecord(store, sharedKeys.lessons);
  const last = ahead.slice(0, newInSeries).at(-1);
  return {
    ahead: ahead.map(nameOf),
    reach: (1 + Math.max(words.findLastIndex(isMet), words.indexOf(last!))) / words.length,
    byLessons: own.lessons.some(({ id }) => progress[id]),
    newIn: (...texts) => [...new Set(texts.flatMap((text) => [...wordsIn(text)]))],
  };
}

/**
 * What the learner has met of a level, "1" to "7". Who has come further, or was placed there by a test, has met it all; so has
 * everybody beyond the lessons, where nothing tells what was taught.
 */
export async function metAt(level: string, store: Store | undefined = safeStore()): Promise<Met> {
  const taught = firstLessons.map((lesson) => lesson.level).filter((one) => one <= level);
  if (!taught.includes(level) || level < lessonNow(store).level || Number(level) <= provenLevel(store))
    return metAll;
  const [own, ...below] = await Promise.all(taught.reverse().map(courseWords));
  return metOf(own!, below, store);
}

/** The words of any level that the learner has met, on whichever device. */
export const wordsMetAt = async (level: string, store: Store | undefined = safeStore()) =>
  wordsMet(await courseWords(level), store);
