/** The things in a sentence that can't be put into Chinese whole. */
import { plain } from '@/lib/text';
import { type Entry, findForeign } from '../reading/dictionary';
import type { Foreign, Line } from '../talk';
import { wordsOf } from '../translate/words';

/** More would be a list to learn. */
const mostWords = 3;

/**
 * Compared with the whole word after `plain`, hence "pres" without its accent. The final `s?`
 * drops "things" as well as "thing".
 */
const vague =
  /^(?:mais|tout|toute|tous|chose|fois|plus|dans|pres|sous|chez|entre|pour|petite?|grande?|bien|avec|beaucoup|surtout|thing|time|very|much|have|with|from|like|love|some|near|suis|sont|the|and|are|was|has|had|you|not|all|les|des|une|est|que|qui|sur|par|ils|elle|mes|mon|ton|son|nos|pas|our|his|her|its|out|get)s?$/;

/**
 * The limit comes last, so words that lead to no noun don't use up one of the three places.
 */
export const wordsIn = (text: string, language: Foreign): Entry[] =>
  wordsOf(text, language)
    .filter((word) => plain(word).length > 2 && !vague.test(plain(word)))
    .flatMap((word) => {
      // Only nouns, marked 名, up to level 6 are offered.
      const things = findForeign(word, language).filter(
        ({ classes, level }) => /名/.test(classes) && level <= 6,
      );
      // The easiest noun stands for each word; on equal levels the dictionary's order decides,
      // since the sort is stable.
      return things.toSorted((one, other) => one.level - other.level).slice(0, 1);
    })
    .slice(0, mostWords);

export const usefulWords = (words: Entry[]): Line => [
  `这些词有用：${words.map(({ text, pinyin }) => `${text}（${pinyin}）`).join('、')}`,
  'Voici des mots pour le dire.',
  'Here are words to say it with.',
];
