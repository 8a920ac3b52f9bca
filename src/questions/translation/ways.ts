/**
 * The ways in which a sentence can be said: “[Mum/Mom/My mother] is cooking [dinner/]”, where one of each choice is enough, and
 * an empty one may be left out. Words of Chinese are parted by blanks.
 * A small word by itself in brackets has to be there, too: “She [has] a new job”.
 */
import { denies } from './denial';
import { isLight } from './light-words';
import { type Language, type Said, said, wordsOf } from './said';
import { inRoots } from './same';
import { isSlip } from './slips';
import { stemOf } from './stems';
import { rootOf } from './synonyms';

/** A choice as it is written, and the words that have to be there for it. */
type Choice = {
  text: string;
  words: string[];
  /** In Chinese its words only hold the sentence together: whether they are right is judged apart. */
  isLight?: boolean;
};

type Near = {
  /** A way with the choices that come closest to an answer. */
  text: string;
  /** What the answer doesn't say, each with all words that would do, joined by `|`, and `+` within an expression. */
  missing: string[];
};

const numeral = /^[零〇一二两俩仨三四五六七八九十百千万亿半\d]+$/;

/** Where there is a choice, its numbers are words, and so is a denial: [cheap/not expensive], [half an hour/30 minutes]. */
const denial = '≠';
const factsOf = (one: Said): string[] => [
  ...one.numbers.map(({ value }) => `${value}`),
  ...(denies(one) ? [denial] : []),
];

const unspaced = (text: string) => text.replace(/ (?=\p{Script=Han})/gu, '');

/** A part of a way, what it says beside its numbers, and which of these words tell something by themselves. */
function read(text: string, language: Language) {
  const isChinese = language === 'zh';
  const one = said(isChinese ? unspaced(text) : text, language);
  const words = isChinese
    ? text.split(' ').filter((word) => /\p{Script=Han}/u.test(word) && !numeral.test(word))
    : wordsOf(one);
  const stemsOf = (words: string[]) => (isChinese ? words : words.map((word) => stemOf(word, language)));
  return { one, all: stemsOf(words), telling: stemsOf(words.filter((word) => !isLight(word, language))) };
}

function choiceOf(text: string, language: Language): Choice {
  const { one, all, telling } = read(text, language);
  const facts = factsOf(one);
  // “Get” for “buy” has to be there, too.
  const words = [...(telling.length || facts.length ? telling : all), ...facts];
  return { text, words, isLight: language === 'zh' && !telling.length };
}

/** The choices that a way leaves, one after another. What is fixed has to be said word by word. */
const choicesIn = (way: string, language: Language): Choice[][] =>
  way
    .split(/\[([^\]]*)\]/)
    .flatMap((piece, i): Choice[][] =>
      i % 2
        ? [piece.split('/').map((text) => choiceOf(text, language))]
        : [
            [{ text: piece, words: [] }],
            ...read(piece, language).telling.map((word) => [{ text: '', words: [word] }]),
          ],
    );

/** “Leau” is “l’eau”. */
const withoutArticle = (word: string, language: Language): string[] =>
  language === 'fr' && /^[cdjlmnst][aeiouyh]/.test(word) && !isLight(word, language) ? [word.slice(1)] : [];

function saysIn(one: Said): (word: string) => boolean {
  const { language } = one;
  const facts = factsOf(one);
  if (language === 'zh') {
    const text = inRoots(one.text);
    return (word) => (/[\d≠]/.test(word) ? facts.includes(word) : text.includes(inRoots(word)));
  }
  const words = wordsOf(one);
  const stems = [...words, ...words.flatMap((word) => withoutArticle(word, language))].map((word) =>
    stemOf(word, language),
  );
  const all = new Set([...facts, ...stems.map((stem) => rootOf(stem, language))]);
  return (word) => all.has(rootOf(word, language)) || stems.some((stem) => isSlip(stem, word));
}

/** Sets an answer beside each way to say a sentence. */
export function besideEach(ways: string[], answer: Said): Near[] {
  const says = saysIn(answer);
  return ways.map((way) => {
    let text = '';
    const missing: string[] = [];
    for (const choices of choicesIn(way, answer.language)) {
      const [taken] = choices
        .filter(({ words }) => words.every(says))
        .sort((a, b) => b.words.length - a.words.length);
      text += (taken ?? choices[0]!).text;
      if (!taken && !choices.every(({ isLight }) => isLight))
        missing.push(choices.map(({ words }) => words.join('+')).join('|'));
    }
    return { text: answer.language === 'zh' ? unspaced(text) : text.replace(/ +/g, ' '), missing };
  });
}
