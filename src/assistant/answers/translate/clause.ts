/** One clause: who, when, and what is told of them. */
import { own } from '@/syllabus/load';
import { isInPhrasebook } from '../reading/phrasebook';
import type { Foreign } from '../talk';
import { type Around, around, aside, nothingElse, placesOf, together } from './around';
import { deed, deedIn, type Subject } from './deed';
import { countIn } from './numbers';
import { formsOf } from './patterns';
import { qualities } from './qualities';
import { here } from './slots';
import { isOwner, nationOf, type Thing, things } from './things';
import { type Say, told, toldOf } from './told';
import { groups } from './verbs';
import { type Found, remember, type Text } from './words';

/** Who, and what is told of them. */
export type Clause = { who: string; told: string; isThing?: boolean };
/**
 * `who` is empty where Chinese names nobody or where `told` has the name inside it already, as in
 * 我很想你, so the two can simply be joined.
 */
export const inOne = ({ who, told }: Clause): string => who + told;
/** Whom the clause before was about, and whether it told what they are: “… and happy” needs no verb then. */
export type Before = { who: string; be: boolean };
/**
 * For one whole word, written without accents. “'s” counts because it can stand as a word of its
 * own.
 */
export const isBe = /^(?:am|is|are|was|were|'s|suis|es|est|sommes|etes|sont|etais|etait)$/;

const me = { zh: '我', kinds: 'hm' };
const us = { zh: '我们', kinds: 'hm' };
const you = { zh: '你', kinds: 'h' };
/**
 * “It” has no Chinese here. `whole` puts 这 or 那 before 是 where the sentence needs a word.
 */
const it = { zh: '', kinds: 'I' };
const rain = { zh: '', kinds: 'I!' };
/**
 * The readings of a word are tried in order, and `phrased` takes the last as the usual one, so 他
 * has to stay behind the rain in « il ».
 */
const pronouns: Record<string, Subject[]> = {
  i: [me],
  je: [me],
  you: [you],
  tu: [you],
  vous: [you],
  he: [{ zh: '他', kinds: 'h' }],
  // « Il pleut »
  il: [rain, { zh: '他', kinds: 'h' }],
  she: [{ zh: '她', kinds: 'h' }],
  elle: [{ zh: '她', kinds: 'h' }],
  we: [us],
  nous: [us],
  on: [us],
  they: [{ zh: '他们', kinds: 'h' }],
  ils: [{ zh: '他们', kinds: 'h' }],
  elles: [{ zh: '她们', kinds: 'h' }],
  it: [it],
  ce: [it],
  ca: [it],
  cela: [it],
  that: [it],
  this: [{ zh: '这个', kinds: 'o' }],
};

/** « Mon fils, il travaille », « mon plat préféré, c'est… » */
const again = /^(?:ils?|elles?|ce|ca)$/;
/**
 * « Mon frère et moi, on… »: `subjectOf` drops the “on” or « nous » that takes such a pair up
 * again.
 */
const withMe = /^我和|和我$/;
/** Things need a word before them to be spoken of: « laisse tomber » is about no lead. */
const hasArticle =
  /^(?:an?|the|th(?:is|at|ese|ose)|every|each|all|some|many|no|more|most|une?|l[ea]s?|ce(?:t|tte|s)?|de|chaque|tou(?:t|s|te|tes)|plusieurs|quelques|beaucoup|combien|quel\w*|which|what|how|mr|mrs|ms|dr|monsieur|madame|mme|docteur)$/;
/**
 * `length` is the number of words the thing took. English may start with a bare plural such as
 * “cats”, so there a final s or the right kind is enough; French has to show an article, an owner,
 * a number or a name, or be one of a few Chinese words.
 */
const mayBegin = (words: string[], text: Text, { kinds, zh }: Subject, length: number): boolean =>
  hasArticle.test(words[0]!) ||
  isOwner(words[0]) ||
  !!countIn(words[0]!) ||
  text.names.has(words[0]!) ||
  kinds.includes('k') ||
  !!nationOf(words[0]!, text.language) ||
  (text.language === 'fr'
    ? /^(?:什么|谁|大家|没有人|一个人|.*[我你他她].*|一切|很多人|太多人)$/.test(zh)
    : /[hpfdltsgx*]/.test(kinds) || /s$/.test(words[length - 1] ?? ''));

/** “My sister and I talk every day” */
const withI = (words: string[], text: Text): Found<Subject>[] => {
  // The place of “i” must be at least 2 to leave room for somebody and “and”. The words before
  // “and” have to be one person to the last word; 我 then goes first, as Chinese has it.
  const at = words.indexOf('i');
  if (text.language === 'fr' || at < 2 || words[at - 1] !== 'and') return [];
  return things(words.slice(0, at - 1), text)
    .filter(({ value, rest }) => !rest.length && value.kinds.includes('h'))
    .map(({ value }) => ({ value: { zh: `我和${value.zh}`, kinds: 'h' }, rest: words.slice(at + 1) }));
};

/** All that a clause may begin with as whom or what it's about. */
export const subjects = (words: string[], text: Text): Found<Subject>[] => [
  ...withI(words, text),
  ...(own(pronouns, words[0] ?? '') ?? []).map((value) => ({ value, rest: words.slice(1) })),
  ...things(words, text)
    .filter(
      ({ value, rest }) =>
        value.zh &&
        !/^(?:me|him|them|us|moi|toi)$/.test(words[0]!) &&
        mayBegin(words, text, value, words.length - rest.length),
    )
    .map(({ value, rest }) => subjectOf(value, rest[0] === ',' ? rest.slice(1) : rest, text)),
];

/**
 * Words between a thing and its verb may still belong to the thing: they are turned into a 的
 * before it and taken out of what the predicate has to read.
 */
function subjectOf(value: Thing, after: string[], text: Text): Found<Subject> {
  const [next = ''] = after;
  // “The food here”, “the food on the plane”
  const near = after.length > 1 ? own(here, next) : undefined;
  // Needs a word after “here”, since something must be left to be told of the subject.
  if (near) return { value: { ...value, zh: `${near}的${value.zh}` }, rest: after.slice(1) };
  const isPlaced = after.length > 2 && !isOwner(next) && !value.kinds.includes('h');
  // A place belongs to the thing only if a form of “be” follows at once: “the food on the plane is
  // good” makes 飞机上的菜. People are left out, and so is a next word that tells an owner.
  const there = isPlaced ? placesOf(after, text).find(({ rest }) => isBe.test(rest[0] ?? '')) : undefined;
  if (there) return { value: { ...value, zh: `${there.value}的${value.zh}` }, rest: there.rest };
  const zh = own(people, value.zh);
  if (zh) return { value: { ...value, zh }, rest: after };
  // « Mon fils, il travaille » goes on with « travaille », as Chinese doesn't say the subject
  // twice.
  const isAgain = again.test(next) || (withMe.test(value.zh) && /^(?:on|nous)$/.test(next));
  return { value, rest: text.language === 'fr' && isAgain ? after.slice(1) : after };
}
/**
 * Applied to subjects alone: 人 at the head of a clause means everybody, and 一个人 somebody.
 */
const people: Record<string, string> = { 人: '大家', 一个人: '有人' };

/** Food is 好吃, and somebody is 老师, and no 一个老师. */
function fitting(zh: string, { kinds, zh: who }: Subject, language: Foreign): string {
  // 老 is for the living, so a thing that is 很老 becomes 很旧. Subjects without any kind are left as
  // they are.
  if (kinds && !/[haI]/.test(kinds)) zh = zh.replace(/^(很\^?|真|太)老(?=了?$)/, '$1旧');
  if (!kinds.includes('h')) zh = zh.replace(/^(很\^?|真|不|太|最|有点儿)帅/, '$1漂亮');
  // Just a 好 at the end, or before a final 了, is changed: 很好 becomes 很好吃, while 很好看 stays.
  if (/f/.test(kinds)) return zh.replace(/^((?:很\^?|真|不|太|最))好(?=了?$)/, '$1好吃');
  if (/d/.test(kinds)) return zh.replace(/^((?:很\^?|真|不|太|最))好(?=了?$)/, '$1好喝');
  if (/[ha]/.test(kinds) && /甜(?=了?$)/.test(zh)) return zh.replace('甜', '可爱');
  // A big family has many in it.
  if (who.endsWith('家人')) return zh.replace(/[大高](?=了?$)/, '多').replace(/小(?=了?$)/, '少');
  if (who.endsWith('生活')) return zh.replace('漂亮', '美好');
  if (!/h/.test(kinds)) return zh;
  // These changes are for people, since all others have returned above. French « petit » in a
  // comparison is about height, so 比我小 becomes 比我矮, which English keeps as it is; a lone pronoun
  // that is 很小 becomes 个子很小.
  const job = zh
    .replace(/^是一个/, '是')
    .replace(/好玩儿/, '有意思')
    .replace(/^(比.+)小$/, language === 'fr' ? '$1矮' : '$&')
    .replace(/^(很\^?|太)小(?=了?$)/, /^[我你他她]$/.test(who) ? '个子$1小' : '$&');
  // « Grand » said of a person is tall: 很大 becomes 很高. The lookbehind spares 年纪大, which is about
  // age.
  return language === 'fr'
    ? job.replace(/^(很\^?|真|太|比.+|跟.+一样|没有.+|最|有点儿)(?<!年纪)大(?=了?$)/, '$1高')
    : job;
}

/** 你给你打电话 is said by nobody. */
const repeats = (who: string, said: string): boolean =>
  /^(?:我|你|我们)$/.test(who) &&
  !/觉得|知道|希望|说|告诉|记得|明白|高兴|相信|自己|让|^比/.test(said) &&
  new RegExp(
    `${who === '我们' ? '我' : who}(?![的们以家爸妈哥姐弟妹爷奶丈妻儿女男朋老公岳同孩父母叔阿表孙侄未婚前邻室爱全])`,
  ).test(said);

/** What the words would mean, and nobody does. */
const isOdd = (who: string, kinds: string, said: string): boolean =>
  /^是$|怎么(?:很|常常)|不觉得.*真|要常常|常常要|为了是|怎么.*打电话|.没有人/.test(said) ||
  repeats(who, said) ||
  (who.endsWith('菜') && /[大小]$/.test(said)) ||
  (said.includes('强壮') && !kinds.includes('h')) ||
  (/^(?:什么|时间)$/.test(who) && /^(?:很|真|太|不)|错/.test(said));

/** “I read a book yesterday” has no form of its own for what is over. */
const isOver = (verb: string, words: string[], when: string[]): boolean =>
  /^(?:read|put|cut|hurt|shut|quit|let)$/.test(verb) &&
  words.includes(verb) &&
  /昨|前|上个|去年/.test(when.join(''));

/** Reads from the verb on. */
export function predicate(
  words: string[],
  text: Text,
  subject: Subject,
  before = nothingElse,
): Clause | undefined {
  // The label holds the subject and what came before, because the result depends on them as much
  // as on the words. Without them one subject could get the sentence of another.
  return remember(text, `predicate ${subject.zh} ${subject.kinds} ${JSON.stringify(before)}`, words, () => {
    // The first reading that passes `deed`, `told` and `isOdd` is the answer, so the order of
    // `groups` decides between several good ones.
    for (const { verb, rest, say: heard, around } of groups(words, text, subject.zh)) {
      const done = deed(verb, rest, text, subject);
      if (!done) continue;
      const zh = fitting(done.zh, subject, text.language);
      // What was said before the subject goes first, then what stood by the verb, then what
      // followed it. `isOver` needs the times of all three, so the tense is settled after this.
      const all = together(before, together(around, done.around));
      const say: Say =
        heard.tense === 'now' && isOver(verb, words, all.when) ? { ...heard, tense: 'past' } : heard;
      // A place that will stand before the subject is taken out of the scene, or it would be said
      // twice.
      const place = placeOf(zh, all, subject);
      const said = told({ ...done, zh, around: place ? { ...all, scene: [] } : all }, say, subject);
      if (said && !isOdd(subject.zh, subject.kinds, said))
        return whole(said, say, subject, all.when.join(''), place);
    }
    return undefined;
  });
}

/** “The food is good here” is 这儿的菜很好吃. */
function placeOf(zh: string, { scene }: Around, { zh: who, kinds }: Subject): string | undefined {
  // Only where a quality is told, with one single place, and of a thing or of people in general:
  // “people here are kind” is about the people of a place, while “he is happy here” is about him.
  const isOfPlace = !!who && (!/[hI]/.test(kinds) || /^(?:[^我你他她的]{0,3}人|大家)$/.test(who));
  const [place = ''] = scene;
  return /^(?:很|太|真|更|又)/.test(zh) && scene.length === 1 && place.startsWith('在') && isOfPlace
    ? place.slice(1)
    : undefined;
}

/** « Un livre, il est lourd » is told of no man. */
const ofThings = /^(?:很|太|不|真).*(?:重|轻|贵|便宜|辣|咸|酸|好吃|好喝|远|近|方便|有用|旧|新鲜)了?$/;

/** Whom the clause names in Chinese, and what it tells of them. */
function whole(
  said: string,
  { tense }: Say,
  { zh: who, kinds }: Subject,
  when: string,
  place?: string,
): Clause {
  // From here on each special case returns at once, so an earlier one keeps the later ones from
  // being tried.
  if (said.includes('小时候以前')) return { who, told: said.replace('小时候以前', '小时候') };
  // « Tu me manques » is 我很想你.
  if (said.includes('{subject}')) return { who: '', told: said.replace('{subject}', who) };
  // 今天天气很好
  if (who === '天气' && when && said.startsWith(when))
    return { who: '', told: `${when}天气${said.slice(when.length)}` };
  // “I'm from Texas”
  if (/^是[\p{Script=Latin} -]+人$/u.test(said)) return { who, told: said.replace(/^是(.+)人$/u, '来自$1') };
  // “My name is Tom”, “what's your name”
  const [, whose = '', name = ''] = who.match(/^(.+?)的(名字|姓)$/) ?? [];
  // 我的名字 with 是Tom becomes 我 and 叫Tom; 你的名字 with 是什么 becomes 你 and 叫什么名字, and 姓 does without the
  // last word. A name must be letters alone: one with a space keeps 的名字是.
  if (whose && /^是(?=什么$|(?!什么)\p{L}+$)/u.test(said)) {
    const called = name === '姓' ? '姓' : '叫';
    return {
      who: whose,
      told: said.replace('是什么', `${called}什么${name === '姓' ? '' : '名字'}`).replace(/^是/, called),
    };
  }
  if (/^[他她]$/.test(who) && ofThings.test(said)) return { who: '', told: said, isThing: true };
  // A 是 with no subject, or with 这个, needs a pointing word: “it's a dog” starts with 这是, and “it
  // was a dog” with 那是. The weather words 晴 and 阴 do without.
  const isThis = /^是(?!晴|阴)/.test(said) && /^(?:这个)?$/.test(who);
  const pointer = /past|was/.test(tense) ? '那' : '这';
  // For a place found by `placeOf`, 大家 turns back into 人, since 这儿的大家 is not said: 这儿的人很好.
  return {
    who: isThis ? pointer : place ? `${place}的${who.replace('大家', '人')}` : who,
    told: said,
    isThing: !kinds.includes('h'),
  };
}

/**
 * The group holds the word for “not”; « plus » is kept apart from « pas » because it adds 了 at the
 * end.
 */
const thereIs: Record<Foreign, RegExp> = {
  en: /^there (?:is|are|'s|was|were|will be|will not be) (not )?(?:any )?/,
  fr: /^il (?:ne )?y (?:a|avait|aura|aurait) (pas |plus )?/,
};
/** 桌子上有一本书. */
export function exists(words: string[], text: Text, before = nothingElse): string | undefined {
  // The space added at the end lets the pattern match when nothing follows; in that case no thing
  // is found and the result is undefined.
  const start = `${words.join(' ')} `.match(thereIs[text.language]);
  if (!start) return undefined;
  for (const { value, rest } of things(words.slice(start[0].trim().split(' ').length), text).toReversed()) {
    // “There is a problem with my phone” makes the phone the subject, followed by 有问题. It holds
    // only if the phone uses up all the words that are left.
    const matter =
      value.bare === '问题' &&
      /^(?:with|avec)$/.test(rest[0] ?? '') &&
      things(rest.slice(1), text).find((one) => !one.rest.length)?.value.zh;
    if (matter) return `${matter}${start[1] ? '没' : ''}有问题`;
    // Whatever follows the thing must be asides to the last word, and a length of time is refused
    // because the sentence below has no place for it.
    const more = value.zh ? around(rest, text) : undefined;
    if (!more || more.span) continue;
    const { when, how, scene } = together(before, more);
    // The place opens the sentence as its subject, so 在 goes: 桌子上有一本书.
    const place = scene.map((one) => one.replace(/^在/, '')).join('');
    if (value.zh === '没有人') return `${when.join('')}${place}${how.join('')}没有人`;
    // After 没有 the thing stands bare, without number or measure word: 没有书, but 有一本书.
    return `${when.join('')}${place}${how.join('')}${start[1] ? `没有${value.bare}${start[1] === 'plus ' ? '了' : ''}` : `有${value.zh}`}`
      .replace('有很多风', '风很大')
      .replace('有很多交通', '堵车很厉害');
  }
  return undefined;
}

/** “It's hard to learn Chinese” is 学中文很难. */
export function judged(words: string[], text: Text): string | undefined {
  // The opening is cut off, a quality is read, and after “to” or « de » a deed has to follow.
  // Chinese turns them round: 学中文 first, then 很难.
  const start = `${words.join(' ')} `.match(/^(?:it (?:is|'s|was)|(?:ce|il) (?:est|etait)) (?:(not|pas) )?/);
  if (!start) return undefined;
  for (const { value, rest } of qualities(words.slice(start[0].trim().split(' ').length), text)) {
    const done =
      /^(?:to|de|for|pour)$/.test(rest[0] ?? '') && !/^太/.test(value.told) && deedIn(rest.slice(1), text);
    // The `^` marks a 很 that was really said as “very”. “Not very hard” is thus 不太难 and “not hard”
    // 不难; without “not” just the mark is removed.
    const how = start[1]
      ? value.told.replace(/^很(\^?)/, (_, very) => (very ? '不太' : '不'))
      : value.told.replace('^', '');
    if (done && how) return toldOf(done) + how;
  }
  return undefined;
}

/** “Learning characters is hard”, “running helps me” */
function ofDeed(words: string[], text: Text, before: Around): Clause | undefined {
  // Finds where the deed ends and its verb begins. In “learning characters is hard” that is 2: the
  // two words before must be a deed, and the rest is read as told of a thing. The verbs besides
  // “be” don't count as the first word.
  const at = words.findIndex((word, i) => isBe.test(word) || (i > 0 && /^(?:helps?|makes?|me)$/.test(word)));
  const doing = at > 0 && words.length > at + 1 ? deedIn(words.slice(0, at), text) : undefined;
  const zh = doing && toldOf(doing);
  return zh ? predicate(words.slice(at), text, { zh, kinds: 'o' }, before) : undefined;
}

/** “I got up and had breakfast”, « je suis fatigué mais content », « je suis Odile, 71 ans, de Roubaix » */
function ofThem(words: string[], text: Text, before: Around, { who: zh, be }: Before): Clause | undefined {
  // The words have no subject of their own, so they are read with the one from the clause before,
  // and with a small verb put in front where they lack one.
  const isFrench = text.language === 'fr';
  const tell = (verb: string[]) => predicate([...verb, ...words], text, { zh, kinds: 'h' }, before);
  // « On a bu du thé et parlé »
  const forms = isFrench ? formsOf(words[0]!, 'fr') : [];
  // « Parlé » with its accent is a participle, and so is a word that can be nothing else. A form
  // that could also be the present, written without an accent, is not taken for one.
  const isDone =
    forms.some(({ tense }) => tense === 'done') &&
    (text.accented.has(words[0]!) || forms.every(({ tense }) => tense === 'done'));
  const more =
    be && !isDone ? undefined : (tell([isFrench ? 'ai' : 'am']) ?? tell([isFrench ? 'est' : 'am']));
  // The reading with the added verb is kept for a participle, an age, an origin or a nationality;
  // other words are read again as they stand.
  const said = more && (isDone || /岁$|^来自|^是.+人$/.test(more.told)) ? more : tell([]);
  const all = said ?? (be ? tell([isFrench ? 'est' : 'is']) : undefined);
  // `whole` may name somebody else or nobody; then the words were not about the same person after
  // all, and the reading is dropped.
  return all?.who === zh ? all : undefined;
}

/** “Yesterday in Paris, …” */
function afterAside(words: string[], text: Text, before: Around, last?: Before): Clause | undefined {
  // The plain places come after all of `aside`, as a last try.
  const scenes = placesOf(words, text).map(({ value, rest }) => ({ value: { scene: [`在${value}`] }, rest }));
  for (const { value, rest } of [...aside(words, text), ...scenes] as Found<Partial<Around>>[]) {
    const after = rest[0] === ',' ? rest.slice(1) : rest;
    // “Tomorrow is my birthday”
    const isIt = value.when && isBe.test(after[0] ?? '');
    // “Tomorrow is my birthday” has no subject once 明天 is taken off, so it is read as “it is my
    // birthday” with 明天 kept as what came before.
    const told = isIt ? [text.language === 'fr' ? 'ce' : 'it', ...after] : after;
    // The rest is a clause again and may open with another aside, so `before` grows with each
    // round. An opening length of time is refused, and at least two words have to be left.
    const more = !value.span && told.length > 1 && clause(told, text, together(before, value), last);
    if (more) return more;
  }
  return undefined;
}

/**
 * The ways of reading go from the strictest to the loosest: fixed openings, a deed as subject, a
 * named subject, the subject of the clause before, an opening aside, and at last the phrasebook.
 * The first that succeeds is the answer.
 */
export function clause(words: string[], text: Text, before = nothingElse, last?: Before): Clause | undefined {
  return remember(text, `clause ${last?.who} ${last?.be} ${JSON.stringify(before)}`, words, () => {
    // A single word can be a clause only if the one before lends it a subject.
    if (!words.length || (words.length < 2 && !last?.who)) return undefined;
    // `judged` takes no `before`, so it is asked only when there is none; a “yesterday” already
    // read would otherwise be lost without a trace. The same holds for `phrased` below.
    const impersonal =
      exists(words, text, before) ?? (before === nothingElse ? judged(words, text) : undefined);
    if (impersonal) return { who: '', told: impersonal };
    const doing = ofDeed(words, text, before);
    if (doing) return doing;
    for (const { value, rest } of subjects(words, text)) {
      const said = rest.length ? predicate(rest, text, value, before) : undefined;
      if (said) return said;
    }
    return (
      (last && ofThem(words, text, before, last)) ??
      afterAside(words, text, before, last) ??
      (before === nothingElse ? phrased(words, text) : undefined)
    );
  });
}

/** A clause that the phrasebook has. */
function phrased(words: string[], text: Text): Clause | undefined {
  const [first = ''] = words;
  // For “it” this is an empty string, which still counts as a pronoun; undefined means that the
  // word is none, and then it must be an owner or one of the listed openings.
  const subject = own(pronouns, first)?.at(-1)?.zh;
  if (
    words.length < 2 ||
    (subject === undefined && !isOwner(first) && !/^(?:the|l[ea]s?|there|see|a)$/.test(first))
  )
    return undefined;
  const phrase = isInPhrasebook(words.join(' '), text.language);
  // Takes one statement alone: a comma or a question mark inside, or an end other than 。 or ！,
  // rules the phrase out, as it is to be joined into a longer sentence.
  if (!phrase || !/^[^，。！？]{2,}[。！]$/.test(phrase)) return undefined;
  const said = phrase.slice(0, -1);
  // Splits off a pronoun at the start unless it belongs to a longer name, as in 我妈妈 or 我们的; then
  // `who` stays empty and all of it is told. 们 is in the list so that 我们的 isn't cut after 我.
  const who = said.match(/^[我你您他她]们?(?![的们爸妈哥姐弟妹爷奶丈妻先太儿女朋老同家])/)?.[0] ?? '';
  // Somebody else's sentence may be much the same.
  return subject && who && who.replace('您', '你') !== subject
    ? undefined
    : { who, told: said.slice(who.length) };
}
