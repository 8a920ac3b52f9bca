/** What questions are compared by: the stems of their words, and what these have in common across languages. */

import type { Language } from '@/lib/locale';
import { once } from '@/lib/once';
import { hasChinese, plain } from '@/lib/text';
import { isLight } from '@/questions/translation/light-words';
import { stemOf } from '@/questions/translation/stems';
import { synonyms } from './synonyms';

const foreign = ['fr', 'en'] as const;

const stemmed = new Map<string, string>();

/** Its language stands first, since “main” is no « main ». */
function stem(word: string, language: 'fr' | 'en'): string {
  const key = `${language}:${word}`;
  const known = stemmed.get(key);
  if (known) return known;
  const made = `${language}:${stemOf(word, language)}`;
  stemmed.set(key, made);
  return made;
}

/** The groups of synonyms that each stem or Chinese word belongs to. */
const groups = once(() => {
  const found = new Map<string, Set<string>>();
  for (const [i, line] of synonyms.trim().split('\n').entries())
    for (const word of line.split(' '))
      for (const key of hasChinese(word) ? [word] : foreign.map((language) => stem(word, language)))
        found.set(key, (found.get(key) ?? new Set()).add(`#${i}`));
  return found;
});

const chineseWords = once(() => [...groups()].filter(([word]) => hasChinese(word)));

/** Words as they are written, without accents. */
export const wordsIn = (text: string): string[] =>
  plain(text)
    .replace(/œ/g, 'oe')
    .match(/\p{Script=Han}|[a-z]+|\d+/gu) ?? [];

function ofChinese(text: string): string[] {
  const signs = text.match(/[\p{Script=Han}\da-z]/giu) ?? [];
  const pairs = signs.slice(1).map((sign, i) => `${signs[i]}${sign}`);
  return [...pairs, ...chineseWords().flatMap(([word, of]) => (text.includes(word) ? [...of] : []))];
}

export function featuresOf(words: string[], language: Language): Set<string> {
  if (language === 'zh') return new Set(ofChinese(words.join('')));
  const stems = words.map((word) => (/[a-z]/.test(word) ? stem(word, language) : word));
  return new Set(stems.flatMap((one) => [one, ...(groups().get(one) ?? [])]));
}

/** Small words say little about what is asked, and a group less than the word itself. */
export function shareOf(feature: string): number {
  const [, language, word] = feature.match(/^(fr|en):(.+)/) ?? [];
  if (word) return isLight(word, language as 'fr' | 'en') ? 0.5 : 1;
  return feature.startsWith('#') ? 0.8 : 1;
}
