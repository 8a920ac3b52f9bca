/** What people want to say to Chinese friends, waiters and doctors, as a whole: `phrasebook.txt` has the ways to ask for each. */
import { readFileSync } from 'node:fs';
import { once } from '@/lib/once';
import { stemOf } from '@/questions/translation/stems';
import type { Foreign } from '../talk';
import { wordsOf } from '../translate/words';

/** These change nothing in what is meant. */
const idle = {
  fr: new Set('le la l les un une des du de d alors donc'.split(' ')),
  en: new Set("a an the is am are 's just some any of to".split(' ')),
};

/** The words of a phrase in any order, whatever their forms. */
function coreOf(words: string[], language: Foreign): string {
  const telling = words.filter((word) => !idle[language].has(word));
  return telling
    .map((word) => stemOf(word, language))
    .sort()
    .join(' ');
}

/** By the very words, and by what they have in common with others. */
const keysOf = (text: string, language: Foreign): string[] => {
  const words = wordsOf(text, language).filter((word) => word !== ',');
  // « S’il vous plaît » holds no telling word.
  return [`= ${words.join(' ')}`, coreOf(words, language)].filter(Boolean);
};

const phrases = once(() => {
  const all = { fr: new Map<string, string>(), en: new Map<string, string>() };
  for (const line of readFileSync('src/assistant/answers/reading/phrasebook.txt', 'utf8')
    .trim()
    .split('\n')) {
    const [zh = '', fr = '', en = ''] = line.split(' | ');
    for (const [language, ways] of [
      ['fr', fr],
      ['en', en],
    ] as const)
      for (const way of ways.split(';'))
        for (const key of keysOf(way, language))
          if (key.trim() !== '=' && !all[language].has(key)) all[language].set(key, zh);
  }
  return all;
});

export function inPhrasebook(text: string, language: Foreign): string | undefined {
  const [exact = '', core = ''] = keysOf(text, language);
  const known = phrases()[language];
  return known.get(exact) ?? (core.includes(' ') ? known.get(core) : undefined);
}
/** Word by word, and not only much the same. */
export const isInPhrasebook = (text: string, language: Foreign): string | undefined =>
  phrases()[language].get(keysOf(text, language)[0]!);
