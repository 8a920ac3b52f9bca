/** Puts simple French and English sentences into Chinese, word by word; nothing where it isn't sure of every word. */
import { plain } from '@/lib/text';
import { correct } from '../mistakes';
import type { Foreign } from '../talk';
import { action } from './action';
import { isCountry } from './countries';
import { findForeign } from './dictionary';
import { find, nounPhrase } from './noun-phrase';

/**
 * Takes what is left after a matched beginning and gives its Chinese. An undefined result means
 * “not sure”: sentence() then tries the next row of predicates instead of giving up.
 */
type Make = (rest: string, language: Foreign) => string | undefined;
/**
 * Puts the Chinese beginning before what make finds. When make finds nothing the beginning is
 * dropped too, so a bare 喜欢 or 想 never comes out as an answer.
 */
const after =
  (begin: string, make: Make): Make =>
  (rest, language) => {
    const made = make(rest, language);
    return made && begin + made;
  };
/**
 * “Very big” and “big” come out alike: the adverb is cut off here, because the row that calls this
 * puts 很 in front anyway.
 */
export const quality: Make = (rest, language) =>
  find(rest.replace(/^(?:very|so|really|tres|très|vraiment) /, ''), language, /形/);
const excessive: Make = (rest, language) => {
  const found = find(rest, language, /形/);
  return found && `太${found}了`;
};

/** What one has learned to do takes 会, everything else 能. */
const learned = /^(?:说|写|唱|跳舞|游泳|开车|做|打|踢|弹|骑)/;
/**
 * The choice rests on the Chinese that action gives, not on the foreign verb: 游泳 becomes 会游泳, and
 * with 不 as the argument 不会游泳, while an action that begins with none of the listed verbs gets 能.
 */
const able =
  (not: string): Make =>
  (rest, language) => {
    const done = action(rest, language);
    return done && `${not}${learned.test(done) ? '会' : '能'}${done}`;
  };

/**
 * The whole rest has to be one of these keys. French says them with avoir (“ai faim”) and English
 * with be (“am free”), hence one row of predicates for both verbs.
 */
const states: Record<string, string> = {
  faim: '很饿',
  soif: '很渴',
  froid: '很冷',
  chaud: '很热',
  free: '有时间',
  libre: '有时间',
};
const state: Make = (rest) => states[plain(rest)];
const age: Make = (rest) => rest.match(/^(\d+)(?: years old| ans)?$/)?.[1]?.concat('岁');
/** 我是学生 needs no 一个, and whoever is “French” is 法国人. */
const what: Make = (rest, language) => {
  const country = findForeign(rest, language).find(({ text }) => isCountry(text));
  // Cuts 一 and the one sign behind it, the measure word: 一个学生 becomes 学生.
  return country ? `${country.text}人` : nounPhrase(rest, language)?.replace(/^一./, '');
};

/** What follows the subject; the first that fits and whose words are all known. */
const predicates: [RegExp, Make][] = [
  [
    /^(?:do not|don't|doesn't|n'|ne )(?:like|aimes?) (?:pas )?/,
    after('不喜欢', (rest, language) => nounPhrase(rest, language) ?? action(rest, language)),
  ],
  [
    /^(?:really )?(?:likes?|loves?|aimes?)(?: bien| beaucoup)? (?:to )?/,
    after('喜欢', (rest, language) => action(rest, language) ?? nounPhrase(rest, language)),
  ],
  [/^(?:want to|would like to|'d like to|veux|voudrais|aimerais) /, after('想', action)],
  [/^(?:want|would like|'d like|veux|voudrais) /, after('想要', nounPhrase)],
  [/^(?:can't|cannot|can not) /, able('不')],
  [/^can /, able('')],
  [/^ne sais pas /, after('不会', action)],
  [/^sais /, after('会', action)],
  [/^ne peux pas /, after('不能', action)],
  [/^peu[xt] /, after('能', action)],
  [/^(?:have to|must|need to|dois) /, after('要', action)],
  [/^(?:do not have|don't have|n'ai pas|n'as pas) (?:any |an? |de |d')?/, after('没有', nounPhrase)],
  [/^(?:'m|am|'re|are|'s|is|suis|es|est|ai|as|a) /, state],
  [/^(?:'m|am|'re|are|'s|is|ai|as|a) /, age],
  [/^(?:have got|have|has|ai|as|a) /, after('有', nounPhrase)],
  [/^(?:(?:'m|am|'re|are|'s|is) (?:in|at)|(?:suis|es|est) (?:a|au|en)) /, after('在', nounPhrase)],
  [/^(?:'m|am|'re|are|'s|is|suis|es|est) (?:too|trop) /, excessive],
  [/^(?:'m|am|'re|are|'s|is|suis|es|est) /, after('很', quality)],
  [/^(?:'m|am|'re|are|'s|is|suis|es|est) /, after('是', what)],
  [/^(?:live in|habite (?:a|au|en)) /, after('住在', nounPhrase)],
  [/^(?:not|do not|don't|doesn't) /, after('不', action)],
  [/^/, action],
];

const subjects: [RegExp, string][] = [
  [/^(?:i(?=[ '])|je |j'(?=[aeiouh]))/, '我'],
  [/^(?:you(?=[ '])|tu |vous )/, '你'],
  [/^(?:he(?=[ '])|il )/, '他'],
  [/^(?:she(?=[ '])|elle )/, '她'],
  [/^(?:we(?=[ '])|nous |on )/, '我们'],
  [/^(?:they(?=[ '])|ils |elles )/, '他们'],
  [/^(?:it(?=[ '])|this |that(?=[ '])|ce |c'(?=est ))/, '这'],
];
const asking = /^(?:do|does|est-ce que|est-ce qu') ?(?=you|he|she|they|we|tu|il|elle|vous)/;
const times: [RegExp, string][] = [
  [/ ?\b(?:today|aujourd'hui)\b ?/, '今天'],
  [/ ?\b(?:tomorrow|demain)\b ?/, '明天'],
  [/ ?\b(?:yesterday|hier)\b ?/, '昨天'],
  [/ ?\b(?:tonight|this evening|ce soir)\b ?/, '今天晚上'],
  [/ ?\b(?:now|maintenant)\b ?/, '现在'],
  [/ ?\b(?:every day|tous les jours)\b ?/, '每天'],
];

const openQuestion =
  /\b(?:what|who|where|when|why|how|which|quoi|qui|ou|quand|pourquoi|comment|combien|quel(?:le)?s?)\b/;

/** “I want to eat noodles tomorrow” is 我明天想吃面条。 */
export function sentence(text: string, language: Foreign): string | undefined {
  let said = text
    .trim()
    .replace(/[‘’]/g, "'")
    .replace(/[.!?\s]+$/, '');
  /** Takes away what is found, in spite of capitals and accents. */
  const take = (pattern: RegExp): boolean => {
    // The position is found in plain(said) but cuts said itself, so plain has to keep the length
    // of the text up to there.
    const found = plain(said).match(pattern);
    if (!found) return false;
    said = `${said.slice(0, found.index)} ${said.slice(found.index! + found[0].length)}`.trim();
    return true;
  };
  /** “My dog is big” tells of something. */
  const thing = () => {
    const [, name] =
      said.match(
        /^((?:my|your|his|her|our|the|this|mon|ma|mes|ton|ta|tes|notre|le|la|les) .+?)(?= (?:is|are|est|sont) )/i,
      ) ?? [];
    const found = name && nounPhrase(name, language);
    // Cuts only once the noun phrase is known. “Sont” begins no row of predicates, so it is read
    // as “is”.
    if (found) said = said.slice(name.length + 1).replace(/^(?:are|sont) /, 'is ');
    return found;
  };
  // « Je ne mange pas de viande » is read like “I not eat meat”.
  said = said
    .normalize('NFC')
    .replace(/\bn(?:e |')(?!sais|peux|ai|as|aim)(\S+) pas(?: de\b| d')?/i, 'not $1');
  // Goes first, because asking and subjects only look at the beginning: “Demain je mange” must be
  // “je mange” by then.
  const time = times.find(([pattern]) => take(pattern))?.[1] ?? '';
  // take stands on the left so that “do” is removed even where a question mark would already
  // settle it. The mark is looked for in text, as said has lost it.
  const asks = take(asking) || /\?\s*$/.test(text);
  if (openQuestion.test(plain(said))) return undefined;
  const subject = subjects.find(([pattern]) => take(pattern))?.[1] ?? thing();
  if (!subject) return undefined;
  for (const [pattern, make] of predicates) {
    const found = plain(said).match(pattern);
    let told = found && make(said.slice(found[0].length), language);
    if (!told) continue;
    // « Grand » is 高 for people.
    if (language === 'fr' && /^[我你他她]/.test(subject)) told = told.replace(/^很大$/, '很高');
    // Chinese puts the time behind the subject. A question loses its opening 很: 很累 becomes 累吗？
    const whole = subject + time + (asks ? `${told.replace(/^很/, '')}吗？` : `${told}。`);
    return correct(whole)?.text ?? whole;
  }
  return undefined;
}
