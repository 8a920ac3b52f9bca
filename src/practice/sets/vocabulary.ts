/** The sets about words: those of a lesson, those due today, new ones. */
import type {} from '@/learner/vocab/vocab';
import { shuffled } from '@/lib/chance';
import { newInSeries } from '@/lib/progress/met';
import { wordKey } from '@/lib/progress/review-key';
import { fetchIdioms, fetchWords } from '../data';
import type { Item, PracticeWord } from '../item';
import type { PracticeSet, Wanted } from './set';
import { introduction, meaningOf, pairsOf, taught, wordFor } from './word-items';

export const keyOf = ({ name, text }: Pick<PracticeWord, 'name' | 'text'>) => wordKey(name ?? text);

type Found = { word: PracticeWord; level: string };

/** Idioms are reviewed like words. */
async function idiomsAsWords({ level, locale }: Wanted): Promise<Found[]> {
  const idioms = await fetchIdioms(locale);
  return idioms.map(({ zh, ...idiom }) => {
    const others = shuffled(idioms.filter((other) => other.zh !== zh)).slice(0, 3);
    const word = { ...idiom, text: zh, others: others.map((one): [string, string] => [one.zh, one.meaning]) };
    return { word, level };
  });
}

/** The words of this level, then those of the others, the nearest first, and at last idioms. */
async function* wordsAround(wanted: Wanted): AsyncGenerator<Found[]> {
  const { level, levels, locale } = wanted;
  const far = (one: string) => Math.abs(Number(one) - Number(level)) + (one > level ? 0.5 : 0);
  for (const one of Object.keys(levels).sort((a, b) => far(a) - far(b)))
    yield (await fetchWords(locale, one)).map((word) => ({ word, level: one }));
  yield idiomsAsWords(wanted);
}

const plain = (text: string) => text.replace(/[（）\d\s]/g, '');

/** Exactly these words, wherever they stand in the base. */
async function wordsNamed(wanted: Wanted, names: string[]): Promise<Found[]> {
  const found = new Map<string, Found>();
  const missing = new Set(names.map(plain).filter(Boolean));
  for await (const around of wordsAround(wanted)) {
    for (const one of around) if (missing.delete(one.word.text)) found.set(one.word.text, one);
    if (!missing.size) break;
  }
  return names.flatMap((name) => found.get(plain(name)) ?? []);
}

/** What is due today at every written level, the longest due first. */
async function wordsDue(wanted: Wanted): Promise<Found[]> {
  const due = window.KorvaVocab?.getDueQueue().filter((key) => key.startsWith(wordKey(''))) ?? [];
  if (!due.length) return [];
  const found = new Map<string, Found>();
  for await (const around of wordsAround(wanted)) {
    for (const one of around) {
      const key = keyOf(one.word);
      // 只 is the measure word of HSK 1 before it is “only”.
      if (due.includes(key) && !found.has(key)) found.set(key, one);
    }
    if (found.size === due.length) break;
  }
  // What is no word can't be asked, and would be due for ever.
  for (const key of due) if (!found.has(key)) window.KorvaVocab?.setStatus(key, 'new');
  return due.flatMap((key) => found.get(key) ?? []);
}

const seconds = 2.5;

/** Meanings against the clock. */
export const flash: PracticeSet = async (wanted) => {
  const names = wanted.address
    .get('words')
    ?.split(/[,，、]/)
    .filter(Boolean);
  const words = names?.length
    ? shuffled(await wordsNamed(wanted, names))
    : (await wordsDue(wanted)).slice(0, wanted.count);
  return words.map(({ word, level }) => ({ ...meaningOf(word, level, 2), seconds }));
};

/** Whoever comes to review is asked for nothing else: new words wait until they are wanted. */
export const onlyDue = (address: URLSearchParams): boolean => address.get('words') === 'due';

/** Due words, then new ones, a few every ten minutes; or only one of them. */
export const vocabulary: PracticeSet = async (wanted) => {
  const { level, locale, count, address, met } = wanted;
  const due = address.get('words') === 'new' ? [] : (await wordsDue(wanted)).slice(0, count);
  const reviews = due.map(({ word, level: own }) => (Math.random() < 0.5 ? meaningOf : wordFor)(word, own));
  if (onlyDue(address)) return reviews;
  const ahead = new Set(met.ahead);
  const unknown = (await fetchWords(locale, level)).filter(
    (word) =>
      window.KorvaVocab?.getStatus(keyOf(word)) === 'new' &&
      (!ahead.size || ahead.has(word.name ?? word.text)),
  );
  const room = Math.ceil((count - reviews.length) / 4);
  return [
    ...reviews,
    ...taught(
      unknown.slice(0, room),
      (word) => introduction(word, level),
      (word) => meaningOf(word, level),
      (word) => wordFor(word, level),
    ),
  ];
};

/** So many pairs stand side by side. */
const pairsAtOnce = 5;

/**
 * Words and their meanings, side by side: what is due first, then what was met of the level and what comes next. Who has met
 * little of it also gets words from below.
 */
export const memory: PracticeSet = async (wanted) => {
  const { level, levels, locale, count, met, unit } = wanted;
  const below = String(Number(level) - 1);
  const own = await fetchWords(locale, level);
  const due = new Set(window.KorvaVocab?.getDueQueue(own.map(keyOf)));
  const ahead = new Set(met.ahead);
  const [next, known] = [true, false].map((isAhead) =>
    own.filter((word) => !due.has(keyOf(word)) && ahead.has(word.name ?? word.text) === isAhead),
  ) as [PracticeWord[], PracticeWord[]];
  const fresh = next.slice(0, newInSeries);
  const isOnSubject = (word: PracticeWord) => unit !== undefined && word.unit === unit;
  const mixed = shuffled(known).sort((a, b) => Number(isOnSubject(b)) - Number(isOnSubject(a)));
  const words = [
    ...shuffled(own.filter((word) => due.has(keyOf(word)))),
    ...(met.byLessons ? [...mixed, ...fresh] : [...fresh, ...mixed]),
    ...(met.ahead.length && levels[below] ? shuffled(await fetchWords(locale, below)) : []),
  ];
  const boards: Item[] = [];
  // A board is as much work as several questions.
  while (boards.length < count / 2 && words.length >= pairsAtOnce) {
    const board: PracticeWord[] = [];
    for (const word of words)
      if (board.length < pairsAtOnce && board.every((other) => areApart(word, other))) board.push(word);
    for (const word of board) words.splice(words.indexOf(word), 1);
    if (board.length < pairsAtOnce) break;
    boards.push(pairsOf(board, level));
  }
  return boards;
};

/** No meaning of one stands among those of the other. */
function areApart(a: PracticeWord, b: PracticeWord): boolean {
  const senses = ({ meaning }: PracticeWord) =>
    meaning
      .toLowerCase()
      .replace(/\(.*?\)/g, '')
      .split(/[;,/]/)
      .map((sense) => sense.trim())
      .filter(Boolean);
  return (
    !senses(a).some((sense) => senses(b).includes(sense)) &&
    !a.text.includes(b.text) &&
    !b.text.includes(a.text)
  );
}
