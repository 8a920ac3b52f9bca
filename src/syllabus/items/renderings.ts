/** Which things a sentence names, each with all that says it in Chinese, French and English. */
import { isEmpty, isPlain } from '@/questions/translation/plain-words';
import { type Language, said, wordsOf } from '@/questions/translation/said';
import { type Foreign, stemOf } from '@/questions/translation/stems';
import { readRenderings } from '../base';
import { isChinese } from '../base/cut';

/** An expression by its parts: Chinese words, or stems. */
type Expression = string[];
/** A Chinese expression with those that may stand in its place, and all that translates it. */
type Rendering = Record<Language, Expression[]> & { isLight: boolean };

type Sentence = { pieces: { text: string }[]; fr: string; en: string };
type Thing = { zh: Expression; foreign: Expression; renderings: Rendering[] };
/** `free` are the words that nothing explains, in Chinese and in the translation. */
type Things = { things: Thing[]; free: { zh: string[]; foreign: string[] } };

export type Renderings = { thingsIn(sentence: Sentence, language: Foreign): Things };

const numeral = /^[零〇一二两俩仨三四五六七八九十百千万亿半]+$/;

/** To get off work isn’t to work, and not to remember is to forget. */
const particle = /^(?:off|out|up|down|back|away|over|not|no|pas|sans|without)$/;

/** The words that carry the sense of an expression. */
function stemsOf(expression: string, language: Foreign): Expression {
  const words = wordsOf(said(expression, language));
  const telling = words.filter((word) => !isPlain(word, language) || particle.test(word));
  return [...new Set((telling.length ? telling : words).map((word) => stemOf(word, language)))];
}

/** By the first word of what they are about. */
function read(): Map<string, Rendering[]> {
  const all = new Map<string, Rendering[]>();
  for (const { isLight, zh, fr, en } of readRenderings()) {
    const one = {
      isLight,
      zh: zh.map((expression) => expression.split(' ')),
      fr: fr.map((expression) => stemsOf(expression, 'fr')),
      en: en.map((expression) => stemsOf(expression, 'en')),
    };
    const [first = ''] = one.zh[0]!;
    all.set(first, [...(all.get(first) ?? []), one]);
  }
  return all;
}

const lengthOf = (parts: Expression) => parts.join('').length;

export function createRenderings(): Renderings {
  let all: ReturnType<typeof read> | undefined;
  return {
    thingsIn({ pieces, ...texts }, language) {
      all ??= read();
      const chinese = new Set(pieces.map(({ text }) => text).filter(isChinese));
      const foreign = new Set(wordsOf(said(texts[language], language)).map((word) => stemOf(word, language)));
      const near = [...chinese]
        .flatMap((word) => all!.get(word) ?? [])
        .filter(({ zh }) => zh[0]!.every((word) => chinese.has(word)));
      // 看书 before 看, and “school bag” before “bag”.
      const found = near
        .flatMap((one): Thing[] => {
          const [said] = one[language]
            .filter((parts) => parts.every((part) => foreign.has(part)))
            .sort((a, b) => lengthOf(b) - lengthOf(a));
          return said ? [{ zh: one.zh[0]!, foreign: said, renderings: [one] }] : [];
        })
        .sort((a, b) => lengthOf(b.zh) - lengthOf(a.zh) || lengthOf(b.foreign) - lengthOf(a.foreign));
      const things: Thing[] = [];
      for (const one of found) {
        const same = things.find(({ zh }) => `${zh}` === `${one.zh}`);
        if (same) same.renderings.push(...one.renderings);
        else if (!things.some(({ zh }) => zh.some((word) => one.zh.includes(word)))) things.push(one);
      }
      const told = new Set(things.flatMap(({ zh }) => zh));
      const explained = new Set(near.flatMap((one) => one[language]).flat());
      return {
        things: things.filter(
          ({ foreign, renderings }) =>
            !renderings.some(({ isLight }) => isLight) && !foreign.every((word) => isEmpty(word, language)),
        ),
        free: {
          zh: [...chinese].filter((word) => !told.has(word) && !isPlain(word, 'zh') && !numeral.test(word)),
          foreign: [...foreign].filter((word) => !explained.has(word) && !isPlain(word, language)),
        },
      };
    },
  };
}
