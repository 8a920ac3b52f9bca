/** The words of a level, and which of them can stand beside each other as right and wrong answers. */
import { combined } from '@/lib/combined';
import { grouped } from '@/lib/grouped';
import { commonStamp, type Group, type Sentence, type Word } from '../at-build/base';
import { cut, type Piece } from '../at-build/cut';
import { lexicon } from '../at-build/lexicon';
import { rank } from '../at-build/official';
import { pinyinOf } from '../at-build/pinyin';
import { stored } from '../at-build/stored';
import { diceOf, type Meaning, meaningFor, untold, type Wording } from './item';
import type { Synonyms } from './synonyms';

export type Candidate = Word & {
  /** Its first word class. */
  kind: string;
  senses: Record<'fr' | 'en', string[]>;
  /** What it means, as a question may put it. */
  told: Meaning;
};
/** A sentence with the word that it shows, cut and read once for all its questions. */
export type Example = Sentence & {
  word: Candidate;
  pieces: Piece[];
  pinyin: string;
  /** Its place among those of the level. */
  nth: number;
  /** Wrong answers for its word where it stands in the sentence, if there are any. */
  others: string[];
};
/** Wrong answers for a word. Those of another kind do only where it is asked among many. */
type Rivals = { others: Pick<Candidate, 'text' | 'told'>[]; areOfKind: boolean };
export type Pool = {
  level: number;
  words: Candidate[];
  examples: Example[];
  /** The same for some of its words. */
  part(words: Candidate[]): Pool;
  groups: Group[];
  synonyms: Synonyms;
  /** Whether learners of the level have met a word. */
  isKnown(word: string): boolean;
  /** Three wrong answers for a word, or none: near it, but never right as well, and no two alike. */
  others(word: Candidate, dice: () => number): Candidate[];
  /** The same for everybody who asks for the word alone. */
  rivals(word: Candidate): Rivals;
};
/** What questions about single words and sentences are made from. They are kept while it stays the same. */
export type Own = Pick<Pool, 'level' | 'words' | 'examples' | 'rivals' | 'synonyms'>;

/** The senses of a meaning, without what stands in brackets, "to" and articles. */
export const sensesOf = (meaning: string) =>
  meaning
    .toLowerCase()
    .replace(/\(.*?\)/g, '')
    .split(/[;,]/)
    .map((sense) =>
      sense
        .trim()
        .replace(/^((to|to be|the|an?|être|se|la|le|les|une?|des) |s’|l’)/, '')
        .trim(),
    )
    .filter(Boolean);

export const candidate = (word: Word): Candidate =>
  combined(word, {
    // 没（有）
    text: word.text.replace(/[（）]/g, ''),
    kind: word.classes.replace(/（.*?）/g, '')[0] ?? '',
    senses: { fr: sensesOf(word.fr), en: sensesOf(word.en) },
    told: untold(word),
  });

const share = (a: string[], b: string[]) => a.some((one) => b.includes(one));

type Same = (a: string, b: string) => boolean;

/** Whether the meaning of one word would do for the other. */
export const meanAlike = (a: Candidate, b: Candidate, same: Same): boolean =>
  share(a.senses.fr, b.senses.fr) || share(a.senses.en, b.senses.en) || same(a.text, b.text);

/** Finds the words that share a sense with a word, without comparing it to every other. */
function sharers(all: Candidate[]): (word: Candidate) => Set<Candidate> {
  const keysOf = ({ senses }: Candidate) => [
    ...senses.fr.map((sense) => `fr ${sense}`),
    ...senses.en.map((sense) => `en ${sense}`),
  ];
  const bySense = grouped(all, keysOf);
  const found = new Map<Candidate, Set<Candidate>>();
  return (word) => {
    const own = found.get(word) ?? new Set(keysOf(word).flatMap((key) => bySense.get(key) ?? []));
    found.set(word, own);
    return own;
  };
}

type Used = { sentence: Sentence; word: Candidate };

function exampleOf({ sentence, word }: Used, nth: number, { level, others }: Pool): Example {
  let pinyin: string | undefined;
  let wrong: string[] | undefined;
  return {
    word,
    nth,
    pieces: cut(sentence.source, level),
    get pinyin() {
      return (pinyin ??= pinyinOf(sentence.source, level, word));
    },
    get others() {
      return (wrong ??= others(word, diceOf(`${sentence.id}c`)).map(({ text }) => text));
    },
    ...sentence,
  };
}

export function createPool(
  level: number,
  words: readonly Word[],
  earlier: readonly Word[],
  groups: Group[],
  same: Same,
  synonyms: Synonyms,
): Pool {
  const own = words.map(candidate);
  const all = [...own, ...earlier.map(candidate)];
  const groupOf = new Map(groups.flatMap((group) => group.words.map((word) => [word, group] as const)));
  const byKind = grouped(all, ({ kind }) => [kind]);
  const members = grouped(all, ({ text }) => [groupOf.get(text)]);

  const sharing = sharers(all);
  /** Whether a learner could defend one word where the other is asked. */
  const confusable = (a: Candidate, b: Candidate) =>
    a.text.includes(b.text) || b.text.includes(a.text) || sharing(a).has(b) || same(a.text, b.text);

  let examples: Example[] | undefined;
  let byWord: Map<Candidate, Example[]> | undefined;

  function rivalsOf(word: Candidate): Rivals {
    const dice = diceOf(`w${word.n}`);
    const near = pool.others(word, dice);
    // A particle has few others of its kind, and any noun is wrong beside it.
    const others = near.length ? near : pool.others({ ...word, kind: '名' }, dice);
    return { others: others.map(({ text, told }) => ({ text, told })), areOfKind: near.length > 0 };
  }
  const readRivals = () => new Map(own.map((word) => [word.n, rivalsOf(word)]));
  let rivals: Map<number, Rivals> | undefined;

  const pool: Pool = {
    level,
    words: own,
    get examples() {
      examples ??= own
        .flatMap((word) => word.sentences.map((sentence) => ({ sentence, word })))
        .map((used, nth) => exampleOf(used, nth, pool));
      return examples;
    },
    part(words) {
      const all = (byWord ??= grouped(pool.examples, ({ word }) => [word]));
      return combined(pool, { words, examples: words.flatMap((word) => all.get(word) ?? []) });
    },
    groups,
    synonyms,
    isKnown: (word) => (lexicon.get(word)?.level ?? 99) <= level,
    others(word, dice) {
      const kin = byKind.get(word.kind) ?? [];
      const group = groupOf.get(word.text);
      const rated: { one: Candidate; far: number }[] = [];
      // Words of the same subject ask for a closer look, so they come first.
      const mates = group ? members.get(group)!.filter(({ kind }) => kind === word.kind) : [];
      // Forty are choice enough, whatever the size of the level.
      const start = Math.floor(dice() * kin.length);
      for (let i = 0; i < mates.length + kin.length && rated.length < 40; i++) {
        const one = mates[i] ?? kin[(start + i - mates.length) % kin.length]!;
        if (confusable(word, one)) continue;
        const far =
          Math.abs(one.text.length - word.text.length) * 2 +
          Math.abs(one.en.length - word.en.length) / 8 +
          dice();
        rated.push({ one, far: group && groupOf.get(one.text) === group ? far - 2 : far });
      }
      const chosen: Candidate[] = [];
      while (chosen.length < 3 && rated.length) {
        const nearest = rated.reduce((best, next) => (next.far < best.far ? next : best));
        rated.splice(rated.indexOf(nearest), 1);
        if (!chosen.some((other) => confusable(nearest.one, other))) chosen.push(nearest.one);
      }
      return chosen.length === 3 ? chosen : [];
    },
    rivals({ n }) {
      rivals ??= stored(import.meta.url, `rivals-${level}`, [], readRivals, commonStamp());
      return rivals.get(n)!;
    },
  };
  return pool;
}

/** More than this nobody likes to type on a phone where every letter counts. */
const longest = 16;
export const isShort = ({ zh }: Sentence) => (zh.match(/[\u4e00-\u9fff]/g)?.length ?? 0) <= longest;

/** What every question from a sentence ends with. */
export const explain = (example: Example, reader: Wording) => ({
  analysis: { text: `${example.zh} (${example.pinyin}) ${meaningFor(example, reader)}` },
  sourceRef: example.id,
  level: rank(example.level),
  words: [example.word.text],
});
