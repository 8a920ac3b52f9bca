/** Words that make another thing of a sentence where no way to say it has them: “before”, “can”, “tomorrow”. */
import { once } from '@/lib/once';
import { type Said, wordsOf } from './said';
import { ownStem, rootOf } from './synonyms';
import type { Foreign } from './word-forms';

const telling: Record<Foreign, string> = {
  en: `
    before ago until from away up down off inside outside beside next near under behind between above without must
    should need want wish hope try like also too only again never always often sometimes rarely yesterday today
    tomorrow tonight morning afternoon evening night midday last first second more less most least although though
    but them her me where monday tuesday wednesday thursday friday saturday sunday week month year day old young big
    small hot cold easy difficult expensive cheap good bad right left buy sell stop start finish forget wash make
    wear win lose pay draw dad mum brother sister son daughter husband wife uncle aunt grandpa grandma teacher
    doctor friend parents school station hospital restaurant shop house classroom breakfast lunch dinner coffee tea
    water clothes film car train bus plane bike luggage
  `,
  fr: `
    avant ago jusque sans contre sous dessous derrière devant près côté moins vouloir devoir essayer espérer obliger
    droit seulement seul toujours jamais souvent parfois rarement hier aujourdhui demain matin midi soir nuit
    dernier prochain premier parce malgré eux moi mal difficile facile vieux jeune petit grand chaud froid cher
    mauvais lundi mardi mercredi jeudi vendredi samedi dimanche semaine mois acheter vendre finir arrêter oublier
    laver gagner perdre dessiner combien besoin sortir venir partir rentrer regarder asseoir offrir papa maman frère
    soeur fils fille mari femme oncle tante grandpère grandmère professeur médecin ami parents école gare hôpital
    restaurant magasin maison café thé eau vêtements film match voiture train bus avion vélo bagage
  `,
};

const rootsOf = (words: string[], language: Foreign) =>
  new Set(words.map((word) => rootOf(ownStem(word, language), language)));
const readTelling = (language: Foreign) => rootsOf(telling[language].trim().split(/\s+/), language);
const roots = { fr: once(() => readTelling('fr')), en: once(() => readTelling('en')) };

/** Whether an answer has such a word. */
export function saysMore(answer: Said, ways: Said[]): boolean {
  const { language } = answer;
  if (language === 'zh') return false;
  const foreseen = rootsOf(ways.flatMap(wordsOf), language);
  return [...rootsOf(wordsOf(answer), language)].some(
    (root) => roots[language]().has(root) && !foreseen.has(root),
  );
}
