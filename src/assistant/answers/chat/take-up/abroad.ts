/** What a French or English sentence speaks of, as far as single words tell it, for those that can't be put into Chinese whole. */
import { plain } from '@/lib/text';
import { findForeign } from '../../reading/dictionary';
import type { Foreign } from '../../talk';
import { formsOf } from '../../translate/patterns';
import { type About, type Clause, type Slot, whoIs } from './clause';

/**
 * Clauses are cut at these. No group here captures, since split would put captured text among the
 * pieces. The patterns in these tables are written in small letters and without accents, for they
 * meet text that has gone through plain.
 */
const parts: Record<Foreign, RegExp> = {
  fr: /[,.!?;:()]+|\b(?:et|mais|parce qu[e']|car|donc|alors|puis)\b/,
  en: /[,.!?;:()]+|\b(?:and|but|because|so|then|cos|cause)\b/,
};
/**
 * French needs no “ne” here: the second half of the negation is enough. “Plus” counts with “de”
 * after it, as it can also mean more.
 */
const negated: Record<Foreign, RegExp> = {
  fr: /\b(?:pas|jamais|rien|plus de|aucune?)\b/,
  en: /\b(?:not|never|no|nobody|nothing|[a-z]+n'?t)\b/,
};
/** “My boys” are 我的男孩儿, as one is. */
export const isOfMany = (text: string): boolean =>
  /^(?:[\w']+ ){0,3}?(?:my|our|mes|nos) (?:\w+ )?\w+(?:[^s']s|ren)\b/.test(plain(text));
/**
 * A plural needs a number or such a word before it, so an s alone proves nothing. English lets one
 * word stand between: “two little dogs”.
 */
const several: Record<Foreign, RegExp> = {
  fr: /\b(?:deux|trois|quatre|cinq|six|des|les|mes|nos|\d+) \w+s\b/,
  en: /\b(?:two|three|four|five|six|some|many|\d+) (?:\w+ )?\w+(?:s|ren)\b|\b(?:my|our) \w+(?:s|ren)\b/,
};
/**
 * The order in each pair matters: clausesAbroad takes the first as 了 and the second as 要. In
 * French an auxiliary with a participle's ending tells the past, and “vais” with an infinitive's
 * ending what is ahead.
 */
const times: Record<Foreign, [past: RegExp, ahead: RegExp]> = {
  fr: [
    /\b(?:hier|dernier|derniere|avant|etais|etait|avais|avait)\b|\b(?:ai|a|avons|ont|suis|est|sommes) (?:\w+ )?\w+(?:e|i|u|is|it)e?s?\b(?=$| )/,
    /\b(?:demain|prochaine?|bientot|(?:vais|va|allons|vont) \w+(?:er|ir|re)|voudrais|j'aimerais)\b/,
  ],
  en: [
    /\b(?:yesterday|last|ago|was|were|did|had|went|used to)\b|\b\w{3,}ed\b/,
    /\b(?:tomorrow|next|soon|will|going to|gonna|want to|would like|'ll)\b/,
  ],
};
/**
 * One clause may fill several slots: « 5 ans » gives lasting, age and number.
 */
const tells: Record<Foreign, [Slot, RegExp][]> = {
  fr: [
    ['company', /\b(?:avec|seule?|ensemble)\b/],
    [
      'time',
      /\b(?:hier|demain|matin|soir|midi|lundi|mardi|mercredi|jeudi|vendredi|samedi|dimanche|heures?|h)\b/,
    ],
    ['lasting', /\b(?:depuis|pendant|ans|mois|semaines?)\b/],
    ['reason', /\b(?:parce|pour)\b/],
    ['name', /\bs'?appelle\b/],
    ['age', /\b\d+ ans\b/],
    ['winner', /\b(?:gagn|perd)\w+/],
    ['number', /\b(?:\d+|deux|trois|quatre|cinq|six)\b/],
    ['place', /\b(?:a|au|en|dans|chez)\b|\bde (?!la|les?|des|mon|ma|mes|l')[a-z]+$/],
  ],
  en: [
    ['company', /\b(?:with|alone|together)\b/],
    ['time', /\b(?:yesterday|tomorrow|morning|evening|night|\w+day|o'clock|[ap]m)\b/],
    ['lasting', /\b(?:for|since|years?|months?|weeks?)\b/],
    ['reason', /\b(?:because|cos|for)\b/],
    ['name', /\b(?:called|name)\b/],
    ['winner', /\b(?:won|win|lost|lose)\b/],
    ['age', /\byears? old\b|\b(?:is|am|(?:i|she|he|it)'?[ms]) \d+\b/],
    ['number', /\b(?:\d+|two|three|four|five|six)\b/],
    ['place', /\b(?:in|at|to)\b/],
  ],
};

/**
 * The groups stand in the order in which aboutWhom takes them apart: me, you, he, she, and the
 * noun after “my”. A new group must keep that order in both languages. The leftmost match counts,
 * so “he sees my sister” is about him.
 */
const subjects: Record<Foreign, RegExp> = {
  fr: /\b(?:(j'|je|moi|on|nous)|(tu|vous)|(il)|(elle)|(?:ma|mon|mes|notre) (\w+))(?=\b| )/,
  en: /\b(?:(i|im|i'm|we|we're)|(you)|(he|he's)|(she|she's)|(?:my|our) (\w+))\b/,
};

/** “The eldest is getting married”, « la petite est malade » */
const child: Record<Foreign, RegExp> = {
  fr: /^(?:l'aine(e)?|(?:la|ma) (petite|grande|derniere)|(?:le|mon) (?:petit|grand|dernier)) (?=(?:est|a|va|fait|se|ne|me|passe|dort|aime|adore|apprend|commence|entre|joue|veut)\b|[snm]')/,
  en: /^(?:the|my|our) (?:eldest|oldest|youngest|middle one|little one)\b/,
};

/**
 * Gives undefined if the clause names nobody, and the caller then keeps whom it had.
 */
function aboutWhom(text: string, language: Foreign): About | undefined {
  const one = text.match(child[language]);
  // The groups catch the French feminine forms. The English pattern has none, so there the pronoun
  // stays open.
  if (one) return { who: 'other', pronoun: one[1] || one[2] ? '她' : undefined };
  const found = text.match(subjects[language]);
  if (!found) return /\b(?:my|mine|me|mon|ma|mes|moi)\b/.test(text) ? { who: 'me' } : undefined;
  const [, me, you, he, she, named] = found;
  if (me || you) return { who: me ? 'me' : 'you' };
  if (he || she) return { who: 'other', pronoun: he ? '他' : '她' };
  const who = whoIs(findForeign(named!, language)[0]?.text ?? '');
  // A noun that is no person, or that the dictionary lacks, is judged by its place: “my house is
  // big” begins with it and is about a thing, “at my school” has it further on and is about the
  // learner.
  return who ?? { who: found.index ? 'me' : 'thing' };
}

/** These mean too much, and something else in each language. */
const vague =
  /^(?:认识|知道|说|去|来|走|想|看|做|有|给|要|是|让|找|到|用|会|能|喜欢|爱|叫|放|带|拿|开|打|玩|过|学会|告诉)$/;
/** A word may stand for one of these. */
const senses = 1;
const common =
  /^(?:an?|the|is|are|am|be|was|i|to|of|in|on|at|it|do|does|le|la|les|une?|de|des|du|est|suis|ai|as|a|et|que|qui|ce|ca|en|y|pas|ne|me|te|se|mon|ma|my|called|appelles?|sounds?)$/;

/** « Son » is no sound, and whoever loves dancing speaks of no love. */
const passing: Record<Foreign, RegExp> = {
  fr: /\b(?:son|sa|ses|ton|ta|tes|leurs?|notre|votre|par|sur|car|si)\b/g,
  en: /\b(?:loves|loved|likes|(?:i|we|they|you|really|just|also|would) love)\b/g,
};

function termsIn(text: string, language: Foreign): string[] {
  return (text.replace(passing[language], ' ').match(/[a-z][a-z'-]*/g) ?? []).flatMap((all) => {
    // Cuts off what is elided, so that “l'ecole” is looked up as “ecole”; “aujourd'hui” stays
    // whole, having more than two letters before the apostrophe.
    const word = all.replace(/^[a-z]{1,2}'/, '');
    if (common.test(word)) return [];
    // Vague words go after the cut, so a vague first sense leaves nothing and no rarer one takes
    // its place.
    const things = findForeign(word, language)
      .slice(0, senses)
      .filter(({ text }) => !vague.test(text));
    // The word may be a form of a verb, so its verbs are looked up too. Here the entries that are
    // no verbs go before the cut, or a noun could use up the one place.
    const deeds = formsOf(word, language).flatMap(({ verb }) =>
      findForeign(verb, language)
        .filter(({ classes }) => /动/.test(classes))
        .slice(0, senses)
        .filter(({ text }) => !vague.test(text)),
    );
    return [...things, ...deeds].map((entry) => entry.text);
  });
}

/** These tell nothing. */
const idle =
  /^(?:oui|non|yes|no|yeah|nope|merci|thanks?|thank you|bonjour|salut|hello|hi|(?:oui )?[cç]a va|d'accord|ok(?:ay)?|please|stp|s'il te pla[iî]t|never mind|par(?:fois|don)|sorry|(?:haha ?)+|(?:(?:ah|oh|ha|euh) )*(?:(?:c'est|that's|that is|it's) (?:\w+ )?)?(?:joli|beau|bien|cool|drole|marrant|mignon|gentil|lovely|nice|great|good|funny|cute|kind|interesting|true|fair|perfect|parfait|super|genial)(?: ca| idea| to know| one)?)$/;

export function clausesAbroad(message: string, language: Foreign, before: About): Clause[] {
  // Carried from clause to clause, so one without a subject is about whoever came before; the
  // first falls back on `before`.
  let about = before;
  return plain(message)
    .replace(/’/g, "'")
    .split(parts[language])
    .flatMap((part): Clause[] => {
      const text = part.trim();
      // Idle clauses leave before `about` is set, so “that's nice” in between changes nobody.
      if (!text || idle.test(text)) return [];
      about = aboutWhom(text, language) ?? about;
      const [past, ahead] = times[language];
      return [
        {
          text,
          isChinese: false,
          sentence: 0,
          words: termsIn(text, language),
          about,
          namesNobody: false,
          time: past.test(text) ? '了' : ahead.test(text) ? '要' : '',
          isNot: negated[language].test(text),
          isOfMany: several[language].test(text),
          tells: new Set(tells[language].flatMap(([slot, pattern]) => (pattern.test(text) ? slot : []))),
        },
      ];
    });
}
