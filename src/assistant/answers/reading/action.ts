/** Puts into Chinese what somebody does: “eat noodles”, « aller au cinéma ». */
import { plain } from '@/lib/text';
import type { Foreign } from '../talk';
import { find, nounPhrase, wordsFor } from './noun-phrase';

/** As it is, and as dictionaries list it: “mange” is manger. */
const irregular: Record<string, string> = {
  bois: 'boire',
  lis: 'lire',
  ecris: 'écrire',
  vois: 'voir',
  fais: 'faire',
  comprends: 'comprendre',
  apprends: 'apprendre',
  dors: 'dormir',
  connais: 'connaître',
};
/**
 * French verbs are tried as written and as an infinitive: “mange” gives mange and manger, “bois”
 * gives bois and boire. The table goes first because the endings can't make boire.
 */
const formsOf = (verb: string, language: Foreign) =>
  language === 'en' ? [verb] : [verb, irregular[verb] ?? verb.replace(/(?:es?|ent|ons|ez)$/, 'er')];
/** These hold their object already. */
const complete = /^(?:读书|睡觉|做饭|说话|唱歌|跑步|走路|[上下][班课学])$/;

/** Verbs that Chinese gives an object where they have none. */
const withObject: Record<string, string> = {
  吃: '吃饭',
  看: '看书',
  读: '看书',
  说: '说话',
  写: '写字',
  唱: '唱歌',
  睡: '睡觉',
  游: '游泳',
  开: '开车',
};

/**
 * The first group is filled only by past forms, and that alone adds 了. Accents are missing here
 * because the text has been through `plain`.
 */
const goes =
  /^(?:(?:go(?:ing)?|aller|vais|vas|va)|(went|suis allee?|es allee?|est allee?)) (?:to|aux?|a|en|chez) (?:the |la |l')?(.+)$/;
const somewhere = { en: /^(\S+) (?:in|at) (.+)$/, fr: /^(\S+) (?:dans|aux?|a|chez) (.+)$/ };
const doneSomewhere = /^(?:工作|学习|吃饭|睡觉|看书|喝|等)/;
/** These take no object. */
const alone = /^[出进走来去坐]$/;

/**
 * Tries going somewhere, doing something at a place, a verb by itself, then verb and object. Once
 * one of the first two patterns matches, its result is final, even undefined.
 */
export function action(text: string, language: Foreign): string | undefined {
  const [, gone, goal] = plain(text).match(goes) ?? [];
  if (goal) {
    // Cuts the goal from the text as typed, accents included, which needs `plain` to keep its
    // length.
    const where = nounPhrase(text.slice(-goal.length), language);
    return where && `去${where}${gone ? '了' : ''}`;
  }
  const [, deed, place] = plain(text).match(somewhere[language]) ?? [];
  if (place) {
    const where = nounPhrase(text.slice(-place.length), language);
    // `deed` is one word, and both place patterns need a space, so this calls itself only once.
    const done = where && action(text.slice(0, deed!.length), language);
    // 一个 goes: 在学校学习, not 在一个学校学习.
    return done && doneSomewhere.test(done) ? `在${where.replace(/^一个/, '')}${done}` : undefined;
  }
  const whole = formsOf(text, language)
    .map((form) => find(form, language, /动/))
    .find(Boolean);
  // A verb by itself gets its usual object, so 吃 becomes 吃饭; with an object of its own, below, it
  // stays 吃.
  if (whole) return withObject[whole] ?? whole;
  const [, first = '', rest = ''] = text.match(/^(\S+) (.+)$/) ?? [];
  // Passes over verbs that can't take the object: 看书 has one already, and 来 takes none.
  const verb = formsOf(plain(first), language)
    .flatMap((form) => wordsFor(form, language, /动/))
    .find((one) => !complete.test(one.text) && !alone.test(one.text));
  const object = verb && nounPhrase(rest, language);
  return object && verb.text + object;
}
