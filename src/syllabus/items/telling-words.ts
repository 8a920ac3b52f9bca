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

/**
 * Kept apart by language, because the same text is split and trimmed by other rules in each.
 */
const known = { fr: new Map<string, string[]>(), en: new Map<string, string[]>() };

/** What a translation has to contain: the beginnings of the words that carry the sense. */
export function tellingWords(text: string, language: 'fr' | 'en'): string[] {
  // A text without any telling words is kept as an empty list, which ?? lets through, so it isn’t
  // worked out again.
  const words = known[language].get(text) ?? wordsIn(text, language);
  known[language].set(text, words);
  // This is the kept array itself: a caller that changes it changes the answer for every later
  // call with this text.
  return words;
}

/**
 * Common words go out before endings are cut, so they have to match as written. An ending goes
 * only if more than two letters remain: “studies”, “studying” and “study” all give “stud”, but
 * “used” would leave “us” and stays whole. Words of one or two letters end up empty.
 */
function wordsIn(text: string, language: 'fr' | 'en'): string[] {
  // “Aujourd’hui” is shortened before the split, which in French cuts at the apostrophe and would
  // leave “hui” as a word. In English the apostrophe survives it, so that “don’t” is found among
  // the common words. Of a French pair with a hyphen only the longer half counts, or the first if
  // they are equal: “petit-déjeuner” gives “déjeuner”, then “déjeun”.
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
  // Drops the empty forms, and counts words with the same beginning once.
  return [...new Set(words.filter(Boolean))];
}
