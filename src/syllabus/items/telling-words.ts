import { languages, numbersIn } from '@/lib/numbers';
import { plain } from '@/lib/text';
import type { Example } from './pool';
import type { Synonyms } from './synonyms';

/** Words that every sentence has, whatever it is about. */
const common = {
  en: new Set(
    'a an the to of in on at for from with by and or but so as if than then is are was were be been being am do does did done have has had can could will would shall should may might must let i you he she it we they me him her us them my your his its our their mine yours this that these those there here not no yes too very just please ’s what who how when where why which going go get got one some any all one ones really quite more much many lot lots about out up down over off back before after like want don’t doesn’t didn’t isn’t aren’t wasn’t weren’t can’t couldn’t won’t wouldn’t haven’t hasn’t i’m you’re he’s she’s it’s we’re they’re i’ve you’ve we’ve they’ve i’ll you’ll he’ll she’ll we’ll they’ll i’d you’d he’d she’d we’d they’d that’s there’s what’s who’s let’s where’s how’s it’ll there’ll that’ll who’ll i’d’ve something into yet still even only around away already during along onto such'.split(
      ' ',
    ),
  ),
  fr: new Set(
    'un une le la les l du de des d au aux à et ou mais donc car ni si que qu qui quoi dont où en y dans sur sous par pour avec sans chez est es suis sommes êtes sont été être était étaient sera ai as a avons avez ont avait eu avoir je j tu il elle on nous vous ils elles me m te t se s lui leur moi toi eux mon ma mes ton ta tes son sa ses notre nos votre vos leurs ce c cet cette ces ça cela ne n pas plus non oui très bien aussi tout tous toute toutes quel quelle quels quelles comment quand pourquoi combien fait faire faut va vais vas allons allez vont aller là ici vraiment voudrais voudrait aimerais veux veut peu trop moins quelque chose monsieur madame mademoiselle messieurs mesdames allô encore pendant alors déjà droit moment arriver arrive arrivé côté donc ainsi ici même mêmes car force puis'.split(
      ' ',
    ),
  ),
};

/** Endings that change with person, number and time. */
const endings = {
  en: /((?<=grand)(father|mother|pa|ma)|ies|ied|ying|ing|ed|es|s|y|e)$/,
  fr: /(aient|erons|erez|eront|ions|iez|ait|ais|ent|ons|ez|er|ir|re|ée|és|ées|é|es|e|s|x)$/,
};

/** Beginnings of one and the same word. */
const formsOf = (sets: string) =>
  new Map(sets.split('|').flatMap((set) => set.split(' ').map((word) => [word, set.split(' ')] as const)));
const forms = {
  en: formsOf(
    'notebook exercis|buy bought get got|vegetabl food grocer|now moment current|dinner supper meal eat|even tonight night|biggest largest|shopp mall|sofa couch|everyon everybod|someon somebod|anyon anybod|deliciou tast|start begin began begun|see saw seen visit|write wrot writ|eat at dinner lunch breakfast meal|tim when|drink drank drunk|tak took|giv gav|com cam get got|get got gott|gon went go|say said|tell told|think thought|teach taught|bring brought|catch caught|fall fell|feel felt|find found|forget forgot|hear heard|hold held|hurt|keep kept|know knew|leav left|los lost|mak mad|meet met|pay paid|read|rid rod|run ran runn|sell sold|send sent|sing sang sung|sit sat sitt|sleep slept|speak spok|spend spent|stand stood|swim swam swimm|wak wok|wear wor|win won winn|child kid|parent mum mother mom dad father|hop wish want|mum mother mom|dad father|autumn fall|film movi|flat apartment|holida vacation|shop stor|small littl|big larg|hous hom|ill sick|phon mobil|colour color|favourit favorit|neighbour neighbor|centr center mall|metr meter|kilometr kilometer|theatr theater|travell travel|programm program|lift elevator|trouser pant|rubbish trash garbage|biscuit cookie|sweet cand|queu lin|underground subwa metro',
  ),
  fr: formsOf(
    'légum course|mang repa déjeun dîn|ann ans|soir soiré nuit|ennuyeu ennuy ennui|finir fini fin termin|commenc début|lèv lev debout|boi buv bu|voir voi voy vu verr|vien ven vena|dorm dort dor|prend pren pri prenn|met mett mis|lire li lu lis|écri écrit écriv|dire di dis dit|cour couru|sor sort|par part|connai connu|ouvr ouver|couvr couver|sais sait savoir sav su|peut peux pouv pu pourr|doi dev du|croi croy cru|reçoi recev reçu|rend rendu|perd perdu|vend vendu|attend attendu|vieu vieil|nouveau nouvel nouvell nouv neuf neuv|beau bel bell|yeux œil|jour journ|matin matiné|maman mère mè|papa père pè|élèv étudiant|professeur prof|voitu auto|portab téléphon|ordinateur ordi|petit peti|regard voi vu|restaurant resto|football foot|travail boulot job|meilleur mieu|entrepris boît|fai fass|refai refass',
  ),
};

const known = { fr: new Map<string, string[]>(), en: new Map<string, string[]>() };

/** What a translation has to contain: the beginnings of the words that carry the sense. */
export function tellingWords(text: string, language: 'fr' | 'en'): string[] {
  const words = known[language].get(text) ?? wordsIn(text, language);
  known[language].set(text, words);
  return words;
}

function wordsIn(text: string, language: 'fr' | 'en'): string[] {
  const words = text
    .toLowerCase()
    .replace('aujourd’hui', 'aujourd')
    .replace('right now', 'now')
    // grand-père is one word, which some say in another way.
    .replace(/(\p{L}+)-(\p{L}+)/gu, (whole, first, second) =>
      language === 'en' ? whole : first.length < second.length ? second : first,
    )
    .split(language === 'fr' ? /[^\p{L}]+/u : /[^\p{L}’]+/u)
    .map((word) => word.replace(/’s?$/, ''))
    .filter((word) => !common[language].has(word))
    .map((word) => [word.replace(endings[language], ''), word].find((form) => form.length > 2) ?? '');
  return [...new Set(words.filter(Boolean))];
}

/** Beijing and Wang: written with a capital inside a sentence. */
const properNames = /(?<!^|[.?!…] )\p{Lu}\p{L}+/gu;

/**
 * The telling words of a translation, each with those that would do as well, and its numbers in digits. There are none where
 * it is so free that a word by word translation would hardly have any: “À qui souhaitez-vous parler ?” for 您找谁.
 */
export function tellingForeign(
  example: Pick<Example, 'fr' | 'en' | 'pieces'>,
  language: 'fr' | 'en',
  synonyms: Synonyms,
): string[] {
  const whole = example[language].toLowerCase();
  const numbers = numbersIn(whole, languages[language]);
  const text = numbers.reduce((rest, number) => rest.replace(number.text, ' '), whole);
  const meanings = example.pieces.flatMap(({ text }) => {
    const names = synonyms.namesOf(text, language);
    return names.length ? { names, plainly: names.map(plain) } : [];
  });
  const properly = example[language].match(properNames)?.map((name) => name.toLowerCase()) ?? [];
  let close = 0;
  const telling = tellingWords(text, language);
  const words = telling.map((word) => {
    const own = [word, ...(forms[language].get(word) ?? [])];
    // J’achète, acheter
    const plainly = own.map(plain);
    const isSame = (name: string) =>
      plainly.some((form) => name[0] === form[0] && (name.startsWith(form) || form.startsWith(name)));
    const same = meanings.flatMap(({ names, plainly }) => (plainly.some(isSame) ? [names] : []));
    if (same.length || properly.some((name) => name.startsWith(word))) close++;
    const others = new Set([...own, ...same.flat()]);
    return [word, ...[...others].filter((other) => !other.includes(word))].join('|');
  });
  if (close < telling.length / 2) return [];
  return [...words, ...numbers.flatMap(({ value }) => (value > 1 ? String(value) : []))];
}
