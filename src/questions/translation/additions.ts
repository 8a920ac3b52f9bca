/** Words that make another thing of a sentence where no way to say it has them: “before”, “can”, “tomorrow”. */
import { once } from '@/lib/once';
import { type Said, wordsOf } from './said';
import { ownStem, rootOf } from './synonyms';
import type { Foreign } from './word-forms';

/**
 * Split at white space, so an entry is a single word and a phrase can't stand here. Line breaks
 * and order mean nothing.
 */
const telling: Record<Foreign, string> = {
  en: `
    before ago until away up down off inside outside beside next near under behind between above without must
    should need want wish hope try like also too only again never always often sometimes rarely yesterday today
    tomorrow tonight morning afternoon evening night midday last first second more less most least although though
    but them her me monday tuesday wednesday thursday friday saturday sunday week month year day old young big
    small hot cold easy difficult expensive cheap good bad left buy sell stop start finish forget wash make
    wear win lose pay draw dad mum brother sister son daughter husband wife uncle aunt grandpa grandma teacher
    doctor friend parents school station hospital restaurant shop house classroom breakfast lunch dinner coffee tea
    water clothes film car train bus plane bike luggage
  `,
  fr: `
    dois doit devez faut enseigner durer donner partir petit parce droit avant ago jusque sans contre sous dessous
    derrière devant près côté moins vouloir devoir essayer espérer obliger seulement seul jamais souvent parfois
    rarement hier aujourdhui demain matin midi soir nuit dernier prochain premier malgré eux mal difficile facile
    vieux jeune grand chaud froid cher mauvais lundi mardi mercredi jeudi vendredi samedi dimanche semaine mois
    acheter vendre finir arrêter oublier laver gagner perdre dessiner combien besoin sortir venir rentrer regarder
    asseoir offrir papa maman frère soeur fils fille mari femme oncle tante grandpère grandmère professeur médecin ami
    parents école gare hôpital restaurant magasin maison café thé eau vêtements film match voiture train bus avion
    vélo bagage
  `,
};

/** Where such words tell nothing: “up there”, “what it is like”. They do in what stands in brackets: “turn it off”. */
const harmless: Record<Foreign, RegExp> = {
  en: /(\b(?:turn|switch|take|get|put) (?:[a-z]+ ){0,2}off\b)|\boff\b|\b(?:up|down) (?=(?:on|in|at|from|there|here|north|south)\b)|\bmost likely\b|\b(?:is|was|be|looks?) like\b|\bmade (?:by|\d|of|from)\b/g,
  fr: /(\bpetite? (?:frere|soeur))|\bpetite?s? |\bpas besoin\b|\bparties? d/g,
};

/**
 * The lists, the answer and the known translations all pass through here, so their words are
 * compared in the same form. Changing it for one of them alone would make matches fail.
 */
const stemsOf = (words: string[], language: Foreign) => new Set(words.map((word) => ownStem(word, language)));
/**
 * Without `trim`, the line break at the start would put an empty word into the list.
 */
const readTelling = (language: Foreign) => stemsOf(telling[language].trim().split(/\s+/), language);
const tellingStems = { fr: once(() => readTelling('fr')), en: once(() => readTelling('en')) };

/** Whether an answer has such a word. */
export function saysMore(answer: Said, ways: Said[]): boolean {
  // There is no list for Chinese. Returning here also narrows the type, so the tables below can be
  // read with `language`.
  const { language } = answer;
  if (language === 'zh') return false;
  const rootsIn = (stems: Iterable<string>) => [...stems].map((stem) => rootOf(stem, language));
  // Words of all the ways are put together, so one way that has a word is enough to allow it. They
  // are stemmed in the answer's language, so the ways must be in that language too. Harmless uses
  // aren't cut from them, which only allows more.
  const foreseen = new Set(rootsIn(stemsOf(ways.flatMap(wordsOf), language)));
  // `$1` puts back what the brackets caught and is empty where they caught nothing: “turn it off”
  // stays whole, while “up there” becomes “there” and “most likely” disappears.
  const text = answer.text.replace(harmless[language], '$1');
  const own = [...stemsOf(wordsOf({ ...answer, text }), language)];
  // The list is asked by stem, but the comparison goes by root, so a listed word passes if a way
  // has another word of the same root. “He eats before work” against “He eats at work” leaves
  // `before`, which no way has, so the answer says more. An answer without listed words gives
  // false.
  return rootsIn(own.filter((stem) => tellingStems[language]().has(stem))).some(
    (root) => !foreseen.has(root),
  );
}
