/** The ways to say each deed in French and English, as `deeds.txt` has them. */
import { readFileSync } from 'node:fs';
import { once } from '@/lib/once';
import type { Foreign } from '../talk';
import { formsFrom } from './forms';
import { wordsOf } from './words';

/**
 * `学+{thing} | learn {thing} | apprendre {thing}`: what a learner may fill in stands in braces, + is where 了 goes and ^ where
 * 不 does. After the Chinese may stand how it's denied (/), what it was (>) and what it is now (=), where that isn't the same.
 */
export type Pattern = {
  zh: string;
  not?: string;
  past?: string;
  now?: string;
  words: string[];
  /** Of whom it can be told. */
  subject?: string;
};

export const articles: Record<Foreign, RegExp> = { fr: /^(?:l[ea]s?|une?)$/, en: /^(?:the|an?|some|any)$/ };

const slots = /\{(?!subject)\w+\}/g;
/** 喜欢{deed} is “like {doing}”, too: where there is one place to fill, it has the name that it has in the way. */
const renamed = (words: string[]) => (zh: string) => {
  const [name, ...others] = words.filter((word) => word.startsWith('{'));
  return name && !others.length ? zh.replace(slots, name) : zh;
};

/** The ways to say each deed, by their verbs. « Se lever » is a verb of its own. */
const patterns = once(() => {
  const all = { fr: new Map<string, Pattern[]>(), en: new Map<string, Pattern[]>() };
  for (const line of readFileSync('src/assistant/answers/translate/deeds.txt', 'utf8').trim().split('\n')) {
    if (line.startsWith('# ')) continue;
    const [chinese = '', en = '', fr = ''] = line.split(' |');
    const [, zh = '', not, past, now] =
      chinese.match(/^([^/>=]+)(?:\/([^>=]+))?(?:>([^=]+))?(?:=(.+))?$/) ?? [];
    for (const [language, ways] of [
      ['en', en],
      ['fr', fr],
    ] as const)
      for (const way of ways.split(';')) {
        const words = wordsOf(way, language).filter((word) => !articles[language].test(word));
        const subject = /^\{/.test(words[0] ?? '') ? words.shift()!.slice(1, -1) : undefined;
        const verb = words[0] === 'se' ? words.splice(0, 2).join(' ') : words.shift();
        if (!verb) continue;
        const named = renamed(words);
        all[language].set(verb, [
          ...(all[language].get(verb) ?? []),
          {
            zh: named(zh),
            words,
            ...(not && { not: named(not) }),
            ...(past && { past: named(past) }),
            ...(now && { now: named(now) }),
            ...(subject && { subject }),
          },
        ]);
      }
  }
  for (const own of Object.values(all))
    for (const [verb, ways] of own)
      own.set(
        verb,
        ways.toSorted((a, b) => weightOf(b) - weightOf(a)),
      );
  return all;
});

/** What says more is tried first. */
function weightOf({ words, subject }: Pattern): number {
  const weights = words.map((word) => (word.startsWith('{') ? (loose[word] ?? 2) : 4));
  return weights.reduce((sum, weight) => sum + weight, subject ? 5 : 0);
}
const loose: Record<string, number> = {
  '{thing}': 1,
  '{any}': 1,
  '{object}': 1.5,
  '{told}': 1,
  '{asked}': 1,
  '{deed}': 1.5,
  '{doing}': 1.5,
};

export const patternsOf = (verb: string, language: Foreign): Pattern[] =>
  patterns()[language].get(verb) ?? [];

export const formsOf = formsFrom({
  fr: () => [...patterns().fr.keys()].map((verb) => verb.replace(/^se /, '')),
  en: () => patterns().en.keys(),
});
