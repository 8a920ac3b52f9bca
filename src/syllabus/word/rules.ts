/** What stands around a word in the official list. */
import { syllablesOf, withoutTones } from '../syllables';
import type { Word } from '../words';

/** The characters of a word, each once. */
const signsOf = (text: string): string[] => [...new Set(text)];

/** How a word reads one of its characters. */
const soundIn = ({ text, p }: Word, c: string): string | undefined =>
  syllablesOf(text, p.replace(/[()]/g, '').split('/')[0]!)?.[text.indexOf(c)];

/** How a character is read in this word. Where it is light, or changes its tone like 一 and 不, shorter words tell its own. */
function readingOf(c: string, entry: Word, words: Word[]): string {
  if (entry.text === c) return entry.p;
  const sound = soundIn(entry, c) ?? '';
  const plain = withoutTones(sound);
  if (sound !== plain && !/[一不]/.test(c)) return sound;
  const others = words
    .filter(({ text }) => text.includes(c))
    .sort((a, b) => a.text.length - b.text.length)
    .map((word) => soundIn(word, c) ?? '');
  return others.find((other) => other !== plain && (!plain || withoutTones(other) === plain)) ?? sound;
}

export type Sign = { c: string; p: string; count: number };
export type Relative = Word & { shared: number };

export type Found = {
  entry: Word;
  chars: Sign[];
  /** Other words with a character of this one, those with the most in common first. */
  family: Relative[];
  samePos: Word[];
  sameLv: Word[];
  /** The words just before and after it in the list of its level. */
  before?: Word;
  after?: Word;
};

/** The same word can stand in several places: the number tells which one is meant, else the level. */
export function findEntry(words: Word[], w: string, lv: string, n: number): Word | undefined {
  const found = words.filter((word) => word.w === w);
  const ofLevel = found.filter((word) => word.lv === lv);
  return ofLevel.find((word) => word.n === n) ?? ofLevel.at(-1) ?? found[0];
}

const byNumber = (a: Word, b: Word) => a.n - b.n;

export function collect(words: Word[], entry: Word): Found {
  const others = words.filter(({ w }) => w !== entry.w);
  const chars = signsOf(entry.text).map((c) => ({
    c,
    p: readingOf(c, entry, words),
    count: words.filter(({ text }) => text.includes(c)).length,
  }));
  const ofLevel = words.filter(({ lv }) => lv === entry.lv);
  const place = ofLevel.indexOf(entry);
  return {
    entry,
    chars,
    family: others
      .map((word) => ({ ...word, shared: [...entry.text].filter((c) => word.text.includes(c)).length }))
      .filter(({ shared }) => shared)
      .sort((a, b) => b.shared - a.shared || byNumber(a, b)),
    samePos: others.filter(({ pos }) => pos && pos === entry.pos).sort(byNumber),
    sameLv: others.filter(({ lv }) => lv === entry.lv).sort(byNumber),
    before: ofLevel[place - 1],
    after: ofLevel[place + 1],
  };
}
