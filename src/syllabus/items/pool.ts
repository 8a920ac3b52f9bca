/** The words of a level, and which of them can stand beside each other as right and wrong answers. */
import { type Dice, diceFor, drawn } from '@/lib/chance';
import { combined } from '@/lib/combined';
import { grouped } from '@/lib/grouped';
import type { Group, Sentence, Word } from '../base';
import { cut, type Piece } from '../base/cut';
import { lexicon } from '../base/lexicon';
import { rank } from '../base/official';
import { pinyinOf } from '../base/pinyin';
import { type Meaning, meaningFor, untold, type Wording } from './item';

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
/** Wrong answers for a word, three or more, any of which can stand together. Those of another kind do only where it is asked among many. */
type Rivals = { others: Pick<Candidate, 'text' | 'told'>[]; areOfKind: boolean };
export type Pool = {
  level: number;
  words: Candidate[];
  examples: Example[];
  /** A pool with only some of its words. */
  part(words: Candidate[]): Pool;
  groups: Group[];
  /** Whether learners of the level have met a word. */
  isKnown(word: string): boolean;
  /** Three or more wrong answers for a word, or none: of its kind, but never right as well, and no two alike. */
  others(word: Candidate, dice: Dice, most?: number): Candidate[];
  /** All wrong answers for a word, whoever asks for it. */
  rivals(word: Candidate): Rivals;
};
/** What questions about single words and sentences are made from. They are kept while it stays the same. */
export type Own = Pick<Pool, 'level' | 'words' | 'examples' | 'rivals'>;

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
      return (wrong ??= others(word, diceFor('wrong words in a sentence', sentence.id)).map(
        ({ text }) => text,
      ));
    },
    ...sentence,
  };
}

/** A question takes three wrong answers. So many are there to draw them from, where it is asked again and again. */
const asked = 3;
const spare = 8;

export function createPool(
  level: number,
  words: readonly Word[],
  earlier: readonly Word[],
  groups: Group[],
  same: Same,
  /** Those of each word by its number, where they are known. */
  known?: () => Map<number, Rivals>,
): Pool {
  const own = words.map(candidate);
  const all = [...own, ...earlier.map(candidate)];
  const groupOf = new Map(groups.flatMap((group) => group.words.map((word) => [word, group] as const)));
  const members = grouped(all, ({ text, kind }) => [`${groupOf.get(text)?.zh} ${kind}`]);
  const alike = grouped(own, ({ kind, text }) => [`${kind}${text.length}`]);
  const kin = grouped(all, ({ kind }) => [kind]);
  const helpers = all.filter(({ kind }) => !/^[名动形]?$/.test(kind));

  const sharing = sharers(all);
  /** Whether a learner could defend one word where the other is asked. */
  const confusable = (a: Candidate, b: Candidate) =>
    a.text.includes(b.text) || b.text.includes(a.text) || sharing(a).has(b) || same(a.text, b.text);

  let examples: Example[] | undefined;
  let byWord: Map<Candidate, Example[]> | undefined;

  /** All from one list, so that none stands apart from the others. */
  function someOf(list: Candidate[], word: Candidate, dice: Dice, most: number): Candidate[] {
    const chosen: Candidate[] = [];
    for (const one of drawn(list, dice)) {
      if ([word, ...chosen].some((other) => confusable(other, one))) continue;
      if (chosen.push(one) === most) break;
    }
    return chosen.length < asked ? [] : chosen;
  }

  function rivalsOf(word: Candidate): Rivals {
    const dice = diceFor('wrong words for a word', word.n);
    const near = pool.others(word, dice, spare);
    // A particle has few others of its kind.
    const others = near.length ? near : someOf(helpers, word, dice, spare);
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
    isKnown: (word) => (lexicon.get(word)?.level ?? 99) <= level,
    others(word, dice, most = asked) {
      const { text, kind } = word;
      const group = groupOf.get(text);
      // Words of the same subject ask for a closer look.
      const mates = group && members.get(`${group.zh} ${kind}`);
      for (const list of [mates, alike.get(`${kind}${text.length}`), kin.get(kind)]) {
        const chosen = list ? someOf(list, word, dice, most) : [];
        if (chosen.length) return chosen;
      }
      return [];
    },
    rivals({ n }) {
      rivals ??= (known ?? readRivals)();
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
