/**
 * The ways in which a sentence can be said: “[Mum/Mom/My mother] is cooking [dinner/]”, where one of each choice is enough, and
 * an empty one may be left out. Words of Chinese are parted by blanks.
 */
import { denies } from './denial';
import { isLight } from './light-words';
import { type Language, numbersOf, type Said, said, wordsOf } from './said';
import { stemOf } from './stems';

/** A choice as it is written, and the words that have to be there for it. */
type Choice = { text: string; words: string[] };

export type Near = {
  /** A way with the choices that come closest to an answer. */
  model: Said;
  /** What the answer doesn't say, each with all words that would do, joined by `|`, and `+` within an expression. */
  missing: string[];
};

/** 花儿 is 花, but 儿子, 女儿 and 这儿 are no such words; 洗一洗 is 洗洗. */
const plainly = (chinese: string) =>
  chinese
    .replace(/(\p{Script=Han})一\1/gu, '$1')
    .replace(/([^\P{Script=Han}女婴幼少孤胎这那哪])儿(?![子童女媳科歌])/gu, '$1');

const numeral = /^[零〇一二两俩仨三四五六七八九十百千万亿半\d]+$/;

/** What a text says beside its numbers: stems, or Chinese words. */
function tellingWords(text: string, language: Language, isChoice = false): string[] {
  const words =
    language === 'zh'
      ? text
          .split(' ')
          .flatMap((word) => (/\p{Script=Han}/u.test(word) && !numeral.test(word) ? plainly(word) : []))
      : wordsOf(said(text, language));
  const telling = words.filter((word) => !isLight(word, language));
  // “Get” for “buy” has to be there, too.
  const needed = telling.length || !isChoice ? telling : words;
  return [...new Set(language === 'zh' ? needed : needed.map((word) => stemOf(word, language)))];
}

/** Where there is a choice, its numbers are words, and so is a denial: [cheap/not expensive], [half an hour/30 minutes]. */
const denial = '≠';
const wordOf = ({ value }: { value: number }) => `${value}`;

function choiceOf(text: string, language: Language): Choice {
  const one = said(text.replace(/ (?=\p{Script=Han})/gu, ''), language);
  const words = [...tellingWords(text, language, true), ...numbersOf(one).map(wordOf)];
  return { text, words: denies(one) ? [...words, denial] : words };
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
            ...tellingWords(piece, language).map((word) => [{ text: '', words: [word] }]),
          ],
    );

function wordsIn(one: Said): (word: string) => boolean {
  const { language } = one;
  const isDenied = denies(one);
  const text = plainly(one.text);
  const numbers = numbersOf(one).map(wordOf);
  const stems = language === 'zh' ? undefined : new Set(wordsOf(one).map((word) => stemOf(word, language)));
  return (word) => {
    if (word === denial) return isDenied;
    return /\d/.test(word) ? numbers.includes(word) : (stems?.has(word) ?? text.includes(word));
  };
}

/** Sets an answer beside each way to say a sentence. */
export function besideEach(ways: string[], answer: Said): Near[] {
  const { language } = answer;
  const says = wordsIn(answer);
  return ways.map((way) => {
    let text = '';
    const missing: string[] = [];
    for (const choices of choicesIn(way, language)) {
      const [taken] = choices
        .filter(({ words }) => words.every(says))
        .sort((a, b) => b.words.length - a.words.length);
      text += (taken ?? choices[0]!).text;
      if (!taken) missing.push(choices.map(({ words }) => words.join('+')).join('|'));
    }
    return { model: said(language === 'zh' ? text.replace(/ /g, '') : text, language), missing };
  });
}
