/** French and English words without what changes with person, number and time: “mangeons” and “mangé” have one stem. */
import { once } from '@/lib/once';
import { isLight } from './light-words';
import { unaccented } from './unaccented';
import { alone, type Foreign, related } from './word-forms';

/** Of several things, one. */
const singular = (word: string, language: Foreign): string =>
  language === 'fr'
    ? word.replace(/^(.{2,}[^s])[sx]$/, '$1')
    : /ies$/.test(word)
      ? word.replace(/ies$/, 'y')
      : word.replace(/^(.{2,}(?:ss|x|z|ch|sh))es$|^(.{2,}[^sui])s$/, '$1$2');

/** What is cut off a word, as much as there is. */
const endings: Record<Foreign, RegExp[]> = {
  en: [
    /^(.{4,}?)(ness|ful|fully|ment)$/,
    /^(.+[^aeou])(y|ying)$/,
    /^(.{2,}?)(ie|ied|ily|e|ed|ing|ingly|er|est|ly|ely)$/,
  ],
  fr: [
    /^(.{2,}[^m])(ente)$/,
    /^(.{3,}?)(e(?:use?)?ment|ation)$/,
    /^(.{3,}i)(ere?)$/,
    /^(.{3,}?)(issante?|e?ante?|aite|euse?|ive|[ao]ise|ie|ee?)$/,
    /^(.{3,}?)(iss(?:on|ez|ent|ait?|aient)|[ei]r(?:aient|ion|iez|ait|on|ont|ez|ai|a)|e?(?:aient|ait?|on)|ion|iez|oi|ent|ez|er|ir|i|eu|if|a)$/,
  ],
};

const cutOff = (word: string, language: Foreign): string => {
  const one = singular(word, language);
  const [, cut = one, ending = ''] = endings[language].map((ending) => one.match(ending)).find(Boolean) ?? [];
  // Answering and answer are one word, and the latter has an ending, too.
  const stem = /^(?:ing|ed)$/.test(ending) ? cut.replace(/(..)er$/, '$1') : cut;
  // Running, donner
  return stem.replace(/([bdglmnprt])\1$/, '$1');
};

const setsIn = (words: string) => words.split('|').map((set) => unaccented(set).trim().split(/\s+/));

function readStems(language: Foreign): Map<string, string> {
  const stems = new Map<string, string>();
  const add = (form: string, first: string) => stems.has(form) || stems.set(form, first);
  for (const forms of setsIn(alone[language])) for (const form of forms) add(form, forms[0]!);
  for (const forms of setsIn(related[language]))
    for (const form of forms) {
      add(form, forms[0]!);
      const cut = cutOff(form, language);
      if (cut.length > 2) add(cut, forms[0]!);
    }
  return stems;
}
const stems = { fr: once(() => readStems('fr')), en: once(() => readStems('en')) };

/** What all forms of a word have in common. */
export function stemOf(word: string, language: Foreign): string {
  const known = stems[language]();
  const plain = unaccented(word);
  if (isLight(plain, language)) return known.get(plain) ?? plain;
  const cut = cutOff(plain, language);
  return known.get(plain) ?? known.get(singular(plain, language)) ?? known.get(cut) ?? cut;
}
