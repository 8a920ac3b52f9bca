/** A sentence as it is compared: its language, in small letters without accents. */
import { type Found, languages, numbersIn, numbersInChinese } from '@/lib/numbers';
import { hasChinese } from '@/lib/text';
import { unaccented } from './unaccented';

export type Language = 'zh' | 'fr' | 'en';
export type Said = { text: string; language: Language };

const french =
  /\b(?:[ldjnmtsc]’|qu’|le|la|les|une?|des|du|de|est|sont|je|tu|il|elle|ils|elles|nous|vous|on|en|ce|cette|ces|ça|mon|ma|mes|ton|ta|tes|sa|ses|au|aux|où|et|pas|que|qui|combien|merci|bonjour|dans|avec|pour|pourquoi|plus|très|si|son|notre|votre|leur|d’accord|papa|maman|monsieur|viens|allons|y)(?!\p{L})|[éèêàùçœô]/gu;
const english =
  /\b(?:the|is|are|was|were|i|you|he|she|it|we|they|my|your|his|her|our|this|that|these|to|of|in|and|what|where|how|who|there|has|have|do|does|did|can|will|with|for|not|at|please|than|when|don|let|an|too|once|come)(?!\p{L})|’(?:s|m|re|ll|ve|d|t)(?!\p{L})/gu;

/** Expressions with words that mean something else by themselves: en train de faire. */
const empty = /\ben train d(?:e |’)|s’il (?:te|vous) plait|\bof course\b/g;

/** Expressions that have the words of others. */
const single: [RegExp, string][] = [
  [/\bday after tomorrow\b/g, 'overmorrow'],
  [/\bday before yesterday\b/g, 'ereyesterday'],
  [/\bapres-demain\b/g, 'surlendemain'],
  [/\bavant-hier\b/g, 'avanthier'],
  [/\bthe us\b(?! all)/g, 'america'],
  [/\bu\.s\.(?:a\.)?/g, 'america'],
  [/\b(?:sur|out of) (?:a )?(?:cent|hundred)\b/g, ''],
  [/\ba couple of\b/g, 'two'],
  [/\ban hour and a half\b/g, '90 minutes'],
  [/(^|[^a] |[a-z]a )une heure et demie\b/g, '$1 90 minutes'],
  [/\bl’est\b/g, 'l’orient'],
  [/(^|[a-z] )neuf(?=\s*(?:$|[.,;!?]|(?:et|pour|hier|qu[ie]?)\b))/g, '$1nouveau'],
  [/\ba sec(?:ond)?\b/g, 'a moment'],
  [/\bwanna\b/g, 'want to'],
  [/\bgonna\b/g, 'going to'],
  [/(\d) ?am\b|\ba\.m\./g, '$1 morning'],
  [/(\d) ?pm\b|\bp\.m\./g, '$1 pm'],
  [/\bhow long\b/g, 'how much time'],
  [/(\d) ?h\b/g, '$1 heures'],
  [/(\d)h(?=\d)/g, '$1 heures '],
  [/\bla-bas\b/g, 'la'],
];

/** Nobody is meant: il faut, il fait froid. */
const impersonal =
  /\bil (?=(?:n’|ne )?(?:y (?:a|avait|aura)|faut|fallait|faudra|fait|pleu|neige|vaut))|(y a-t|fait|faut|pleut|neige)-il/g;

/** 好不热闹 is 很热闹, and no denial. */
const lively = /好不(?=热闹|高兴|开心|快活|威风|得意|自在|痛快)/g;

/** Whoever knows the language says it: a few words don't tell French from English. */
export function said(given: string, known?: Language): Said {
  const text = given
    .toLowerCase()
    .replace(/['‘`]/g, '’')
    .replace(/\b(do|does|did|is|are|was|were|ca|wo|would|could|should|has|have|had)nt\b/g, '$1n’t')
    .replace(lively, '好');
  const countOf = (words: RegExp) => text.match(words)?.length ?? 0;
  const language = known ?? (hasChinese(text) ? 'zh' : countOf(french) > countOf(english) ? 'fr' : 'en');
  const plainly = unaccented(text).replace(impersonal, '$1 ').replace(empty, ' ');
  return { text: single.reduce((rest, [from, to]) => rest.replace(from, to), plainly), language };
}

export const numbersOf = ({ text, language }: Said): Found[] =>
  language === 'zh' ? numbersInChinese(text) : numbersIn(text, languages[language]);

/** The French or English words of a sentence, without its numbers. */
export const wordsOf = (one: Said): string[] =>
  numbersOf(one)
    .reduce((rest, { text }) => rest.replace(new RegExp(`(^|[^a-z])${text}(?![a-z])`), '$1 '), one.text)
    .match(/[a-z]+/g) ?? [];
