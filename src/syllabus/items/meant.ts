/** What a translation of a sentence has to say, thing by thing, each with all the words that would do. */

import type { Meant } from '@/questions/translation/compare';
import { isEmpty, isPlain } from '@/questions/translation/plain-words';
import { type Language, numbersOf, said, wordsOf } from '@/questions/translation/said';
import { type Foreign, stemOf } from '@/questions/translation/stems';
import { isChinese } from '../base/cut';
import { lexicon } from '../base/lexicon';
import type { Level } from '../base/official';
import type { Example } from './pool';
import type { Synonyms } from './synonyms';

type Sentence = Pick<Example, 'fr' | 'en' | 'pieces'> & { level: number | Level };

/** A Chinese word with those that translate it, alone or as parts of an expression. */
type Thing = { text: string; names: string[]; words: string[]; parts: string[] };
/** The `free` words translate none. */
type Aligned = { things: Thing[]; free: string[] };

const numeral = /^[零〇一二两俩仨三四五六七八九十百千万亿半]+$/;

/** Several questions ask of each sentence, in each direction; a build has but one list of synonyms. */
const known = { fr: new WeakMap<object, Aligned>(), en: new WeakMap<object, Aligned>() };

/** Which word of a translation says which Chinese word. */
function align(sentence: Omit<Sentence, 'level'>, language: Foreign, synonyms: Synonyms): Aligned {
  const before = known[language].get(sentence);
  if (before) return before;
  const { pieces, ...texts } = sentence;
  const words = wordsOf(said(texts[language], language)).filter((word) => !isPlain(word, language));
  const things = [...new Set(pieces.map((piece) => piece.text))]
    .filter((one) => isChinese(one) && !numeral.test(one))
    .map((one): Thing => ({ text: one, names: synonyms.namesOf(one, language), words: [], parts: [] }));
  const free: string[] = [];
  for (const stem of new Set(words.map((word) => stemOf(word, language)))) {
    const near = synonyms.alike(stem, language);
    const closeness = ({ names }: Thing) =>
      names.includes(stem)
        ? 3
        : names.some((name) => name.split('+').includes(stem))
          ? 2
          : names.some((name) => near.includes(name))
            ? 1
            : 0;
    const most = Math.max(...things.map(closeness));
    if (most) things.find((thing) => closeness(thing) === most)![most === 2 ? 'parts' : 'words'].push(stem);
    else free.push(stem);
  }
  // “Finish work” is 下班, and “work” isn’t.
  for (const { words, parts } of things) if (parts.length) words.push(parts.join('+'));
  const aligned = { things, free };
  known[language].set(sentence, aligned);
  return aligned;
}

/** Of two things, one would be enough, whatever stands beside it. */
const fewest = 3;

/**
 * Whether a translation can be told from a wrong one. Some are so free that a word by word translation would hardly have any of
 * their words: “À qui souhaitez-vous parler ?” for 您找谁.
 */
export function canBeJudged(example: Sentence, language: Foreign, synonyms: Synonyms): boolean {
  const { things, free } = align(example, language, synonyms);
  const told = things.filter(({ words }) => words.length);
  const numbers = numbersOf(said(example[language], language));
  return told.length + numbers.length >= fewest && told.flatMap(({ words }) => words).length >= free.length;
}

/** Nobody writes words of much later levels. */
const latest = ({ level }: Sentence) => Number.parseInt(`${level}`, 10) + 2;

/** Each word once, and none that any sentence may have. */
function meant(things: string[][], others: string[], language: Language): Meant {
  const tells = (word: string) => !isEmpty(word, language);
  const keywords = things.map((words) => [...new Set(words)].filter(tells)).filter(({ length }) => length);
  const known = new Set(keywords.flat());
  const besides = [...new Set(others)].filter((word) => tells(word) && !known.has(word));
  return { keywords: keywords.map((words) => words.join('|')), besides: besides.join('|') };
}

export function meantInForeign(example: Sentence, language: Foreign, synonyms: Synonyms): Meant {
  const { things, free } = align(example, language, synonyms);
  const near = (stems: string[]) => stems.flatMap((stem) => synonyms.alike(stem, language));
  /** 下课 is “finir les cours”, and so “terminer les cours”. */
  const reworded = (expressions: string[]) =>
    expressions.flatMap((expression) => {
      const parts = expression.split('+');
      return parts.length > 1
        ? parts.flatMap((part, i) => near([part]).map((other) => parts.with(i, other).join('+')))
        : [];
    });
  const told = things.filter(({ words }) => words.length);
  const untold = things.filter(({ words }) => !words.length);
  const synonymsIn = ({ text }: Thing) => synonyms.of(text, latest(example));
  const said = told.flatMap(({ words }) => words);
  /** “Chanter” may be close to “musique”, but where both stand, neither says the other. */
  const own = (words: string[], all: string[]) =>
    all.filter((word) => words.includes(word) || !said.includes(word));
  const lost = untold.filter(({ text, names }) => names.length && !isPlain(text, 'zh'));
  return meant(
    [
      ...told.map(({ words, names }) => own(words, [...words, ...near(words), ...reworded(words), ...names])),
      // What is said in other words than the dictionary has is one thing all the same: a kitten for 小猫.
      ...(free.length && lost.length
        ? [[...free, ...near(free), ...lost.flatMap(({ names }) => names)]]
        : []),
    ],
    [
      ...free,
      ...near(free),
      ...untold.flatMap(({ names }) => names),
      ...things.flatMap(synonymsIn).flatMap((other) => synonyms.meaningOf(other, language)),
    ],
    language,
  );
}

export function meantInChinese(example: Sentence, asked: Foreign, synonyms: Synonyms): Meant {
  const { things, free } = align(example, asked, synonyms);
  const chinese = (stems: string[]) =>
    stems
      .flatMap((stem) => synonyms.chineseOf(stem, asked))
      .filter((word) => (lexicon.get(word)?.level ?? 1) <= latest(example));
  const plainly = (words: string[]) => words.map((word) => word.replace(/(..)儿$/, '$1'));
  return meant(
    things
      .filter(({ text }) => !isPlain(text, 'zh'))
      .map(({ text, words }) => plainly([text, ...synonyms.of(text, latest(example)), ...chinese(words)])),
    plainly(chinese([...things.flatMap(({ words }) => words), ...free])),
    'zh',
  );
}
