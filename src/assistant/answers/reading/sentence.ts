/** Puts simple French and English sentences into Chinese, word by word; nothing where it isn't sure of every word. */
import { plain } from '@/lib/text';
import { correct } from '../mistakes';
import type { Foreign } from '../talk';
import { findForeign } from './dictionary';

const articles = /^(?:l[ea]s?|the|some|du|de la|de l'|des|l')(?: |(?<='))/;
const counted = /^(an?|une?|one|two|deux|three|trois|four|quatre) /;
const numbers: Record<string, string> = {
  two: '两',
  deux: '两',
  three: '三',
  trois: '三',
  four: '四',
  quatre: '四',
};
const owners: [RegExp, string][] = [
  [/^(?:my|mon|ma|mes) /, '我'],
  [/^(?:your|ton|ta|tes|votre|vos) /, '你'],
  [/^his /, '他'],
  [/^her /, '她'],
  [/^(?:our|notre|nos) /, '我们'],
];
const relatives = /^(?:爸爸?|妈妈?|哥哥|姐姐|弟弟|妹妹|爷爷|奶奶|家|朋友|老师|男朋友|女朋友|丈夫|妻子)$/;

/** Beyond these levels, a word is rarely what a beginner means; a thing has one name. */
const highest = (kind: RegExp) => (kind === things ? 6 : 3);
const things = /名|代/;
const wordsFor = (text: string, language: Foreign, kind: RegExp) =>
  findForeign(text, language).filter(
    ({ level, classes }) => level <= highest(kind) && kind.test(classes.replace(/（.*?）/g, '')),
  );
const find = (...asked: Parameters<typeof wordsFor>) => wordsFor(...asked)[0]?.text;

/** “My dog” is 我的狗, “a dog” 一只狗; a name stays as it is. */
export function nounPhrase(text: string, language: Foreign): string | undefined {
  const said = text.trim();
  const small = plain(said).replace(/[‘’]/g, "'");
  const owner = owners.find(([word]) => word.test(small));
  if (owner) {
    const thing = nounPhrase(said.replace(/^\S+ /, ''), language);
    return thing && `${owner[1]}${relatives.test(thing) ? '' : '的'}${thing}`;
  }
  const pair = said.split(/ (?:and|et) /);
  if (pair.length === 2) {
    const both = pair.map((one) => nounPhrase(one, language));
    return both.every(Boolean) ? both.join('和') : undefined;
  }
  const count = small.match(counted)?.[1];
  const rest = said.slice(said.length - small.replace(count ? counted : articles, '').length);
  const found = find(rest, language, things);
  if (!found) return /^\p{Lu}[\p{L}-]+(?: \p{Lu}[\p{L}-]+)*$/u.test(rest) ? rest : undefined;
  if (!count) return found;
  const many = `${numbers[count] ?? '一'}个${found}`;
  return correct(many)?.text ?? many;
}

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

const goes =
  /^(?:(?:go(?:ing)?|aller|vais|vas|va)|(went|suis allee?|es allee?|est allee?)) (?:to|aux?|a|en|chez) (?:the |la |l')?(.+)$/;
const somewhere = { en: /^(\S+) (?:in|at) (.+)$/, fr: /^(\S+) (?:dans|aux?|a|chez) (.+)$/ };
const doneSomewhere = /^(?:工作|学习|吃饭|睡觉|看书|喝|等)/;
/** These take no object. */
const alone = /^[出进走来去坐]$/;

/** What one does: “eat noodles”, « apprendre le chinois ». */
export function action(text: string, language: Foreign): string | undefined {
  const [, gone, goal] = plain(text).match(goes) ?? [];
  if (goal) {
    const where = nounPhrase(text.slice(-goal.length), language);
    return where && `去${where}${gone ? '了' : ''}`;
  }
  const [, deed, place] = plain(text).match(somewhere[language]) ?? [];
  if (place) {
    const where = nounPhrase(text.slice(-place.length), language);
    const done = where && action(text.slice(0, deed!.length), language);
    return done && doneSomewhere.test(done) ? `在${where.replace(/^一个/, '')}${done}` : undefined;
  }
  const whole = formsOf(text, language)
    .map((form) => find(form, language, /动/))
    .find(Boolean);
  if (whole) return withObject[whole] ?? whole;
  const [, first = '', rest = ''] = text.match(/^(\S+) (.+)$/) ?? [];
  const verb = formsOf(plain(first), language)
    .flatMap((form) => wordsFor(form, language, /动/))
    .find((one) => !complete.test(one.text) && !alone.test(one.text));
  const object = verb && nounPhrase(rest, language);
  return object && verb.text + object;
}

type Make = (rest: string, language: Foreign) => string | undefined;
const after =
  (begin: string, make: Make): Make =>
  (rest, language) => {
    const made = make(rest, language);
    return made && begin + made;
  };
export const quality: Make = (rest, language) =>
  find(rest.replace(/^(?:very|so|really|tres|très|vraiment) /, ''), language, /形/);
const excessive: Make = (rest, language) => {
  const found = find(rest, language, /形/);
  return found && `太${found}了`;
};

/** What one has learned to do takes 会, everything else 能. */
const learned = /^(?:说|写|唱|跳舞|游泳|开车|做|打|踢|弹|骑)/;
const able =
  (not: string): Make =>
  (rest, language) => {
    const done = action(rest, language);
    return done && `${not}${learned.test(done) ? '会' : '能'}${done}`;
  };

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
/** 我是学生 needs no 一个. */
const what: Make = (rest, language) => nounPhrase(rest, language)?.replace(/^一./, '');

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
    if (found) said = said.slice(name.length + 1).replace(/^(?:are|sont) /, 'is ');
    return found;
  };
  said = said.normalize('NFC');
  const time = times.find(([pattern]) => take(pattern))?.[1] ?? '';
  const asks = take(asking) || /\?\s*$/.test(text);
  if (openQuestion.test(plain(said))) return undefined;
  const subject = subjects.find(([pattern]) => take(pattern))?.[1] ?? thing();
  if (!subject) return undefined;
  for (const [pattern, make] of predicates) {
    const found = plain(said).match(pattern);
    const told = found && make(said.slice(found[0].length), language);
    if (!told) continue;
    const whole = subject + time + (asks ? `${told.replace(/^很/, '')}吗？` : `${told}。`);
    return correct(whole)?.text ?? whole;
  }
  return undefined;
}
