/** A sentence as it is compared: in small letters without accents, with one spelling for what has several. */
import { type Found, languages, numbersIn, numbersInChinese } from '@/lib/numbers';
import { unaccented } from './unaccented';

export type Language = 'zh' | 'fr' | 'en';
export type Said = { text: string; language: Language; numbers: Found[] };

/** Expressions whose words mean something else by themselves, and other ways to write some. */
const expressions: Record<Language, [RegExp, string][]> = {
  zh: [],
  fr: [
    // Nobody is meant: il faut, il fait froid.
    [
      /\bil (?=(?:n’|ne |te |vous |me |nous )?(?:y (?:a|avait|aura)|suffit|faut|fallait|faudra|fait|pleu|neige|vaut))/g,
      '',
    ],
    [/\ben train d(?:e |’)|s’il (?:te|vous) plait/g, ''],
    [/(^|[^a] |[a-z]a )une heure et demie\b/g, '$1 90 minutes'],
    [/(\d) ?h(?![a-z])/g, '$1 heures '],
    [/(\d) ?m\b/g, '$1 metres '],
    [
      /(^|[^n]’|[^’a-z])(?:il )?y a (?! *des )(?=(?: *[^ .,!?]+ +){1,4}(?:minutes?|heures?|jours?|semaines?|mois|ans?|annees?|siecles?)\b(?! (?:dans|par|en|a)\b))/g,
      '$1ago ',
    ],
    [/aujourd[’ ]+hui/g, 'aujourdhui'],
    [/\bweekend/g, 'week-end'],
    [/\bpetit[ -]dej\b/g, 'petit dejeuner'],
    [/\bl’est\b/g, 'l’orient'],
    [/(^|[a-z] )neuf(?=\s*(?:$|[.,;!?]|(?:et|pour|hier|qu[ie]?)\b))/g, '$1nouveau'],
  ],
  en: [
    [/\b(do|does|did|is|are|was|were|ca|wo|would|could|should|has|have|had)nt\b/g, '$1n’t'],
    [/\b(i)m\b|\b(let)s (?=[a-z])/g, '$1$2’s '],
    [/\bof course\b/g, ''],
    [/\ban hour and a half\b/g, '90 minutes'],
    [/(\d) ?am\b|\ba\.m\./g, '$1 morning'],
    [/\b(?:on|at) ([a-z]+day|weekend)s\b/g, 'every $1'],
    [/\bwanna\b/g, 'want to'],
  ],
};

export function said(given: string, language: Language): Said {
  const plain = unaccented(given.replace(/['‘`]/g, '’'));
  const text = expressions[language].reduce((rest, [from, to]) => rest.replace(from, to), plain);
  return {
    text,
    language,
    numbers: language === 'zh' ? numbersInChinese(text) : numbersIn(text, languages[language]),
  };
}

/** The French or English words of a sentence, without its numbers. */
export const wordsOf = ({ text, numbers }: Said): string[] =>
  numbers
    .reduce((rest, number) => rest.replace(new RegExp(`(^|[^a-z])${number.text}(?![a-z])`), '$1 '), text)
    .match(/[a-z]+/g) ?? [];
