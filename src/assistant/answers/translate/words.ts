/** French and English as the translator reads them: small plain words, without contractions and the shortcuts of phones. */
import { plain } from '@/lib/text';
import { nameIn } from '../assistant/first-names';
import { findForeign } from '../reading/dictionary';
import type { Foreign } from '../talk';

/** Beyond that, no sentence is simple. */
export const longest = 24;

/** “Two hundred” is 200. */
const hundreds = (many: string): string | undefined => {
  const at = [
    'one|a|un',
    'two|deux',
    'three|trois',
    'four|quatre',
    'five|cinq',
    'six',
    'seven|sept',
    'eight|huit',
    'nine|neuf',
  ].findIndex((names) => names.split('|').includes(many));
  return at < 0 ? undefined : `${at + 1}00`;
};
const strong: Record<string, string> = { me: 'moi', te: 'toi', le: 'lui', la: 'elle', les: 'eux' };
const shortcuts: Record<Foreign, [RegExp, string | ((...found: string[]) => string)][]> = {
  fr: [
    [/\b(?:chui|jsuis|jsui|chuis|j suis)\b/g, 'je suis'],
    [
      /\bj(ai|aime|adore|habite|avais|etais|apprends|arrive|ecoute|espere|essaie|etudie|attends|ecris)\b/g,
      'je $1',
    ],
    [/\bj(?:'|e )?(?=sais|peux|veux|vais|fais|dois|pense|crois|viens|travaille|bosse|mange|te |me )/g, 'je '],
    [/\b(?:c|s)(?: |)est\b/g, "c'est"],
    [/\bya\b/g, 'il y a'],
    [/\b(?:tas|ta)(?= (?:pas|deja|un|une|des|quel|faim|soif)\b)/g, 'tu as'],
    [/\bt'(?=(?:es|as|aimes?|habites?|etais|avais|apprends|arrives|ecoutes)\b)/g, 'tu '],
    [/\btu tu\b/g, 'tu te'],
    [/\bs'(?=ils?\b)/g, 'si '],
    // « J’ai que dix minutes »
    [
      /\b(ai|as|a|avons|avez|ont|mange|bois|parle|connais) que (?=une? |de |des |\d|deux|trois|quatre|cinq|dix|vingt|le |la )/g,
      '$1 seulement ',
    ],
    // « C’est bien le bus pour la gare ? »
    [/\b(est|sont) bien (?=(?:l[ea]s?|une?|mon|ma|ton|ta|ici|l'))/g, '$1 '],
    [/^enfin,? /g, ''],
    [/ pour commencer$/g, ''],
    [/\b(dois|doit|faut|vais) y aller\b/g, '$1 partir'],
    [/\b(\w+) cents?\b/g, (whole, many) => hundreds(many) ?? whole],
    [/\bbcp\b/g, 'beaucoup'],
    [/\bmnt\b/g, 'maintenant'],
    [/\btjs\b/g, 'toujours'],
    [/\b(?:pk|pq|pcq|psk|pck)\b/g, 'parce que'],
    [/\bds\b/g, 'dans'],
    [/\bauj\b/g, "aujourd'hui"],
    [/\bpis\b/g, 'et'],
    [/\bdu coup\b/g, 'donc'],
    [/\baujourd'hui\b/g, 'aujourdhui'],
    [/\b(qu|lorsqu|puisqu|jusqu|[jlndcsmt])'/g, '$1e '],
    [/-t-(?=il|elle|on)/g, ' '],
    [
      /(?<!(?:vingt|trente|quarante|cinquante|soixante|septante|nonante|quatre|dix|et))-|-(?!(?:et-)?(?:une?|deux|trois|quatre|cinq|six|sept|huit|neuf|dix|onze|douze|treize|quatorze|quinze|seize|vingts?)\b)/g,
      ' ',
    ],
    [/\bau\b/g, 'a le'],
    [/\baux\b/g, 'a les'],
    [/\bdu\b/g, 'de le'],
    [/\bdes\b/g, 'de les'],
    [/\ben train de\b/g, ''],
    // « Je viens te chercher »
    [
      /\b(v[ie]\w+|v[ao]\w*|all\w+) (me|te|le|la|les|nous|vous) chercher\b/g,
      (_, verb, who) => `${verb} chercher ${strong[who] ?? who}`,
    ],
    [/^moi,? (?=je\b)/g, ''],
    [/\b(et|mais) (?:moi,? (?=je\b)|toi,? (?=tu\b)|lui,? (?=il\b)|nous,? (?=on\b))/g, '$1 '],
    [/^moi,? ce est /g, 'je me appelle '],
    [/\by a il\b/g, 'il y a'],
    [/(^|, |\b(?:et|mais|donc|car|que) )y a\b/g, '$1il y a'],
    [
      /\b(vingt|trente|quarante|cinquante|soixante) (?=(?:deux|trois|quatre|cinq|six|sept|huit|neuf)\b)/g,
      '$1-',
    ],
  ],
  en: [
    [/\bim\b/g, 'i am'],
    // “So were tired”
    [/(^|\b(?:so|because) )were\b(?! you| they| we)/g, '$1we are'],
    [/\bive\b/g, 'i have'],
    [
      /\bill (?=(?:wait|call|see|be|go|come|send|try|take|have|do|give|tell|let|bring|text|meet|pay|buy|make)\b)/g,
      'i will ',
    ],
    [/\bid(?= (?:like|love|rather)\b)/g, 'i would'],
    [/\b(do|does|did|is|are|was|were|have|has|had|would|could|should)n'?t\b/g, '$1 not'],
    [/\b(?:ain't)\b/g, 'is not'],
    [/\bcan'?t\b|\bcannot\b/g, 'can not'],
    [/\bwon'?t\b/g, 'will not'],
    [/\b(there|what|where|who|how|he|she|that|it)s\b(?= (?!own))/g, "$1 's"],
    [/\blet'?s\b/g, 'let us'],
    [/\b(they|you|we)'?re\b(?<!were)/g, '$1 are'],
    [/'m\b/g, ' am'],
    [/'ll\b/g, ' will'],
    [/'ve\b/g, ' have'],
    [/'d\b/g, ' would'],
    [/(?<! )'s\b/g, " 's"],
    [/\bwould (?:really )?(?:like|love)\b/g, 'want'],
    [/ to start$/g, ''],
    // “My girlfriends parents”
    [
      /\b(my|your|his|her|our|the) (\w+[^s])s (?=(?:parents|mother|mum|mom|father|dad|family|house|birthday|name|sister|brother|cat|dog|car|phone|job|wedding)\b)/g,
      "$1 $2 's ",
    ],
    [/\b(have|has) (you|they|we|he|she) got\b/g, 'do $2 have'],
    // “I’ve got” has, and “I got married” became.
    [/\b(have|has) got\b(?! (?:married|divorced|lost|up|home|back|engaged))/g, '$1'],
    [/'s got\b(?! (?:married|divorced|lost|up|home|back|engaged))/g, 'has'],
    [/\bgonna\b/g, 'going to'],
    [/\bwanna\b/g, 'want to'],
    [/\bgotta\b/g, 'have to'],
    [/\bu\b/g, 'you'],
    [/\bur\b/g, 'your'],
    [/\b(?:cos|cuz|coz|bc|cause|'cause)\b/g, 'because'],
    [/\bn\b/g, 'and'],
    [/\bo'clock\b/g, 'oclock'],
    [/(\b(?:have|has|had|is|are|was|were)|'s) no (?=\w)/g, '$1 not any '],
    [
      /\b(twenty|thirty|forty|fifty|sixty|seventy|eighty|ninety) (?=(?:one|two|three|four|five|six|seven|eight|nine)\b)/g,
      '$1-',
    ],
    [/ anywhere\b/g, ''],
    [/\b(\w+) hundred\b/g, (whole, many) => hundreds(many) ?? whole],
    [/\bright (?=here|there)/g, ''],
    // “I make my own bread”
    [/\b(make|cook|grow|bake|sew|build) my own (\w+)/g, '$1 $2 myself'],
    [/(?<!(?:twenty|thirty|forty|fifty|sixty|seventy|eighty|ninety))-/g, ' '],
  ],
};
/** These change nothing in what is told. */
const idle: Record<Foreign, RegExp> = {
  fr: /,? ?\b(?:s'il (?:te|vous) plait|svp|stp|lol|mdr|haha+|hihi|en fait|franchement|du tout)\b|, (?:alors|quoi|hein|monsieur|madame|professeure?|cherie?)$/g,
  en: /,? ?\b(?:please|pls|plz|lol|haha+|hehe|actually|honestly|basically|at all|tho$|though$)\b|, (?:then|sir|madam|teacher|mate|dear|darling|love)$/g,
};

/** A comma is a word, too: it may part two clauses. */
export function wordsOf(text: string, language: Foreign): string[] {
  // « Salé » isn't « sale ».
  let said = plain(text.replace(/salé/gi, 'sallé'))
    .replace(/[‘’´`]/g, "'")
    .replace(/œ/g, 'oe')
    .replace(/[«»“”"()!?.…\p{Extended_Pictographic}]/gu, ' ')
    .replace(/(\d)[h:](\d\d)\b/g, '$1h$2')
    .replace(/\s+/g, ' ')
    .trim()
    .replace(idle[language], ' ')
    .trim();
  for (const [short, full] of shortcuts[language]) said = said.replace(short, full as string);
  return said.replace(/,/g, ' , ').split(/\s+/).filter(Boolean);
}

/** One text while it is read: the same words are tried in many ways. */
export type Text = {
  language: Foreign;
  names: Map<string, string>;
  /** Those names that are words, too: Rose, Mark. */
  people: Set<string>;
  /** French words that end in é, so that « fermés » is no farm; and « à », where it is never « a ». */
  accented: Set<string>;
  /** It asks something, or may do. */
  asks?: true;
  known: Map<string, unknown>;
  /** Reads a sentence within the sentence: “I think that…”. */
  tell: (words: string[], text: Text) => string | undefined;
};

/** Monday is a day, and many a capital only begins a sentence. */
const noName =
  /^(?:mon|tues|wednes|thurs|fri|satur|sun)day$|^(?:pis|et|mais|and|but|so|my|m[ao]n?|the|oui|non|yes|no|alors|i|je|tu|ils?|elles?|on|[nv]ous|ce|h?e|she|it|we|you|they|th(?:is|at|ere)|lets|dont|cant)(?: |$)/iu;

export function read(text: string, language: Foreign, tell: Text['tell']): { words: string[]; text: Text } {
  const words = wordsOf(text, language).filter((word, at, all) => word !== ',' || at < all.length - 1);
  const names = new Map<string, string>();
  const people = new Set<string>();
  for (const [name] of text.matchAll(/\p{Lu}[\p{L}]+(?:[- ]\p{Lu}[\p{L}]+)*|\p{Script=Han}+/gu))
    for (const part of [name, ...name.split(/[- ]/)]) {
      const key = wordsOf(part, language).join(' ');
      // « ENCORE » cries.
      if (noName.test(part) || /^\p{Lu}{4,}$/u.test(part)) continue;
      const isWord = findForeign(part, language).length > 0;
      const isPerson = !!nameIn(`called ${part}`);
      // “Tomorrow” only begins a sentence, and Rose is no colour.
      if (isWord && isPerson) people.add(key);
      if (!isWord || isPerson || !text.trim().startsWith(part)) names.set(key, part);
    }
  const accented = new Set(
    (
      text
        .normalize('NFC')
        .toLowerCase()
        .match(/[\p{L}]+ée?s?(?!\p{L})/gu) ?? []
    ).map((word) => plain(word)),
  );
  if (/(?<!\p{L})à(?!\p{L})/iu.test(text) && !/(?<!\p{L})a(?!\p{L})/iu.test(text)) accented.add('a');
  if (/(?<!\p{L})où(?!\p{L})/iu.test(text)) accented.add('ou');
  return { words, text: { language, names, people, accented, known: new Map(), tell } };
}

export function remember<T>(text: Text, what: string, words: string[], make: () => T): T {
  const key = `${what} ${words.join(' ')}`;
  if (!text.known.has(key)) text.known.set(key, make());
  return text.known.get(key) as T;
}

/** What the first words mean, and the words after them. */
export type Found<T> = { value: T; rest: string[] };
