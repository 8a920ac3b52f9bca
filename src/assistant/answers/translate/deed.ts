/** What somebody does or is, with all that is told around it: “eat noodles in the kitchen”. */
import { own } from '@/syllabus/load';
import type { Foreign } from '../talk';
import { type Around, around, aside, every, nothingElse, together } from './around';
import { articles, formsOf, type Pattern, patternsOf } from './patterns';
import { fillings, kinds } from './slots';
import { isOwner, things } from './things';
import { remember, type Text } from './words';

export type Deed = Pick<Pattern, 'zh' | 'not' | 'past' | 'now'> & { around: Around };
export type Subject = { zh: string; kinds: string; any?: boolean };
/** Of whom nothing is told: “to eat noodles”. */
export const nobody: Subject = { zh: '', kinds: '' };

/** Words that are the same but for their endings: « mariés », « photos ». */
const alike = (one: string, other: string, language: Foreign): boolean =>
  one === other || (one.length > 3 && stem(one, language) === stem(other, language));
const stem = (word: string, language: Foreign) =>
  language === 'en' ? word.replace(/s$/, '') : word.replace(/euses?$/, 'eux').replace(/e?s?$/, '');
const degree = /^(?:very|so|really|quite|tres|trop|vraiment|super|hyper|tellement|si)$/;

type Filled = { slots: Record<string, string>; when: string[]; rest: string[] };

const asking =
  /^(?:what|why|how|when|where|who|which|pourquoi|comment|quand|ou|ce|qui|si|quoi|combien|quel\w*)$/;

/** What may stand there: other deeds and whole sentences take all the rest. */
function slot(name: string, words: string[], text: Text, subject: Subject) {
  if (/^(?:deed|doing)$/.test(name)) {
    const done = deedIn(words, text, subject, name === 'doing');
    return done ? [{ value: inner(done), rest: [], when: done.around.when }] : [];
  }
  if (/^(?:told|asked)$/.test(name)) {
    // « Je comprends pas pourquoi… »
    const told = name === 'told' || asking.test(words[0]!) ? text.tell(words, text) : undefined;
    return told ? [{ value: told, rest: [], when: [] }] : [];
  }
  return fillings(name, words, text).map((one) => ({ ...one, when: [] }));
}

/** All ways in which the words fill what a pattern leaves open. */
function fill(pattern: string[], words: string[], text: Text, subject: Subject): Filled[] {
  const [next, ...others] = pattern;
  if (!next) return [{ slots: {}, when: [], rest: words }];
  const [first = '', ...after] = words;
  if (next.startsWith('{')) {
    const name = next.slice(1, -1);
    const found = first ? slot(name, words, text, subject) : [];
    return found.flatMap(({ value, rest, when }) =>
      fill(others, rest, text, subject).map((more) => ({
        slots: { [name]: value, ...more.slots },
        when: [...when, ...more.when],
        rest: more.rest,
      })),
    );
  }
  if (isSame(first, next, others[0] === '{place}', text)) return fill(others, after, text, subject);
  const isIdle = articles[text.language].test(first) || degree.test(first);
  return isIdle && after.length ? fill(pattern, after, text, subject) : [];
}

/** « À Paris », « en France » and « dans le sud » are one place to Chinese. */
const into: Record<Foreign, RegExp> = { fr: /^(?:a|en|dans|sur)$/, en: /^(?:in|at)$/ };

function isSame(word: string, expected: string, isPlace: boolean, { language, names }: Text): boolean {
  // « Marie » isn't « marié ».
  if (word === 'marie' && names.has(word)) return false;
  if (alike(word.replace('@', ''), expected, language)) return true;
  if (/^(?:my|mon|ma|mes)$/.test(expected)) return isOwner(word);
  return isPlace && into[language].test(expected) && into[language].test(word);
}

/** What one has learned to do takes 会. */
const learnt =
  /^能(?=说(?!慢|话)|唱|跳舞|游泳|开车|弹|拉小|骑|滑雪|做(?:饭|菜)|下国际|打(?:网|篮|麻|太|乒|羽)|写(?:汉字|字$))/;

/** Chinese says these in another way than their parts would. */
const mend = (zh: string): string =>
  zh
    .replace(/^([来去])在/, '$1')
    .replace(/一点儿(?=[一两三四五六七八九十])/, '')
    .replace(/吃(?=\+?[^，]*汤$)/, '喝')
    .replace(/^学\+跟(.+?)一起/, '跟$1学+')
    .replace(/(?:爱|喜欢)人$/, '喜欢那儿的人')
    // 喜欢看书和做饭, but 要在家看书
    .replace(
      '&',
      /^(?:很|更|最)?(?:喜欢|讨厌|擅长)/.test(zh) ? '和' : /(?:^|[想要])(?:待)?在[^&]+&/.test(zh) ? '' : '，',
    )
    .replace(/^会(?=[^，]{1,4}度$)/, '')
    .replace(learnt, '会');

/** What things and animals do, too. */
const byThings = /^(?:帮|到|来|走|开\+门|关\+门|发)/;
const byAnimals = /^(?:吃|喝|睡|跑|走|来|去|玩|坐|回|哭|到|看|听)/;
const ofPeople = /^(?:很?喜欢|想|爱|觉得|希望|知道|打算|讨厌)/;

/** Whether this can be told of somebody, or of something. */
function isToldOf({ zh, subject: only }: Pattern, { kinds: who }: Subject): boolean {
  // « Il » is nobody where it rains.
  if (who === 'I!' && only !== 'it') return false;
  if (only) return !!who && kinds[only]!.test(who);
  if (!who || who.includes('h')) return true;
  if (who.startsWith('a')) return !zh.includes('+') || byAnimals.test(zh);
  if (!who.includes('a') && ofPeople.test(zh)) return false;
  return !zh.includes('+') || /[av]/.test(who) || byThings.test(zh);
}

/** Only these are done with a thing, for somebody's sake, or for somebody. */
const takes: [scene: RegExp, deeds: RegExp][] = [
  [/^用(?!.*[语文]$)/, /^(?:学|写|做|吃|喝|付|工作|打|画|切|听|看|练|拍|说)/],
  [/^对/, /^(?:很|太|真|不|更).*(?:善良|好|友好|热情|耐心|严格|礼貌)了?$/],
  [/^为了/, /^(?:学|来|搬|戒|减|换|工作)/],
  [/^给/, /^(?:做|买|织|写|唱|画|拍|准备|找|带|缝|种|烤|切|开门|打开|点|订)/],
];

const much = /^(?:a lot|very much|so much|beaucoup|tellement|trop|vraiment|enormement)$/;
const ownOne =
  /^(?:an?|une?|the|l[ea]s?|my|m(?:on|a|es)|his|her|s(?:on|a)|our|notre|your|t(?:on|a)|this|that|c(?:e|ette|et))$/;

/** A thing without any word before it is hardly what somebody means: “it's foggy”. */
const isLoose = (words: string[], text: Text): boolean =>
  !ownOne.test(words[0] ?? '') &&
  things(words, text).some(
    ({ value, rest }) => /^[oxe]*$/.test(value.kinds) && words.length - rest.length === 1,
  );

/** Reads a verb and all that follows it. */
export function deed(verb: string, words: string[], text: Text, subject: Subject): Deed | undefined {
  return remember(text, `deed ${verb} ${subject.zh} ${subject.kinds}`, words, () => {
    for (const pattern of patternsOf(verb, text.language)) {
      if (!isToldOf(pattern, subject) || (pattern.zh === '是{any}' && isLoose(words, text))) continue;
      for (const filled of fill(pattern.words, words, text, subject)) {
        const done = filledIn(pattern, filled, text);
        if (done) return done;
      }
    }
    return undefined;
  });
}

const perTime = ([first = '', unit = '']: string[]): string | undefined =>
  /^(?:an?|per|par)$/.test(first) && /^(?:day|jour|week|semaine|month|mois|year|an)$/.test(unit)
    ? every(unit)
    : undefined;

function filledIn({ zh, ...others }: Pattern, { slots, when, rest }: Filled, text: Text): Deed | undefined {
  // “Ten characters a day”
  const per = /^[一两三四五六七八九十\d]/.test(Object.values(slots)[0] ?? '') && perTime(rest);
  if (per) return filledIn({ zh, ...others }, { slots, when: [...when, per], rest: rest.slice(2) }, text);
  const after = rest.join(' ');
  // “I miss you a lot”, “it's too small for me”
  const isMuch = /^(?:很|爱|喜欢|讨厌)/.test(zh) && much.test(after);
  // “I should speak more”
  const isMore = /^(?:more|plus|davantage)$/.test(after) && /^\p{Script=Han}+\+/u.test(zh);
  const isForMe = /^太|得太/.test(slots.quality ?? zh) && /^(?:for me|pour moi)$/.test(after);
  const more = isMuch || isForMe || isMore ? nothingElse : around(rest, text);
  if (!more || (zh.includes('{subject}') && (more.how.length || more.scene.length))) return undefined;
  if (takes.some(([scene, deeds]) => more.scene.some((one) => scene.test(one)) && !deeds.test(zh)))
    return undefined;
  // 想让我星期六工作: when it is to be done is told with it.
  const isOthers = /\{who\}\{deed\}/.test(zh);
  if (isOthers) slots.deed = when.join('') + slots.deed;
  const { not, past, now } = others;
  const put = (template: string) =>
    template.replace(/\{(\w+)\}/g, (whole, name: string) => slots[name] ?? whole);
  return {
    zh: (isMore ? '多' : '') + mend(put(isMuch ? zh.replace(/^(喜欢|爱|讨厌)/, '很^$1') : zh)),
    ...(not && { not: put(not) }),
    ...(past && { past: put(past) }),
    ...(now && { now: put(now) }),
    around: together({ ...nothingElse, when: isOthers ? [] : when }, more),
  };
}

const clitics: Record<string, string[][]> = {
  me: [['moi'], ['a', 'moi']],
  te: [['toi'], ['a', 'toi']],
  nous: [['nous'], ['a', 'nous']],
  vous: [['vous'], ['a', 'vous']],
  '@it': [['@it']],
  le: [['@le']],
  la: [['@la']],
  les: [['@les']],
  lui: [['a', 'lui']],
  leur: [['a', 'eux']],
  y: [['la', 'bas']],
  // « J’en parle », « j’en ai marre »
  en: [['de', 'ca'], []],
};
const reflexive = /^(?:me|te|se|nous|vous)$/;

/** « Je te le donne »: the short words before a French verb, with the orders in which Chinese may take them. */
export function afterVerb(
  before: string[],
  verb: string,
  rest: string[],
  who = '',
): { verb: string; rest: string[] }[] {
  const [one] = before;
  if (!one) return [{ verb, rest }];
  if (one === 'y' && verb === 'avoir') return [];
  // « Tu peux me l’écrire »
  if (before[1])
    return reflexive.test(one) && /^l[ea]s?$/.test(before[1])
      ? afterVerb([before[1]], verb, [...rest, 'a', ...(own(clitics, one)?.[0] ?? [])])
      : [];
  const ways = (own(clitics, one) ?? []).flatMap((who) => [
    { verb, rest: [...who, ...rest] },
    ...(who[0] === 'a' || one === 'y' ? [{ verb, rest: [...rest, ...who] }] : []),
  ]);
  const whose = { me: '我', te: '你', nous: '我们', vous: '你' }[one];
  return reflexive.test(one) && (!who || !whose || whose === who)
    ? [{ verb: `se ${verb}`, rest }, ...ways]
    : ways;
}
export const isShort = (word: string): boolean => reflexive.test(word) || !!own(clitics, word);

/** A deed that nobody is named for: “to eat noodles”, “cooking and reading”. */
export function deedIn(words: string[], text: Text, subject = nobody, isDoing = false): Deed | undefined {
  return remember(text, `deedIn ${subject.zh} ${isDoing}`, words, () => {
    const lead = leading(words, text);
    let [first = '', ...rest] = lead.rest;
    const before: string[] = [];
    while (text.language === 'fr' && isShort(first) && rest.length) {
      before.push(first);
      [first = '', ...rest] = rest;
    }
    const wanted = isDoing ? /^doing$/ : text.language === 'fr' ? /^bare$/ : /^(?:bare|doing)$/;
    const who = { zh: subject.zh, kinds: subject.kinds.startsWith('I') ? subject.kinds : '' };
    for (const { verb } of formsOf(first, text.language).filter(({ tense }) => wanted.test(tense)))
      for (const way of afterVerb(before, verb, rest, subject.zh)) {
        const done = deed(way.verb, way.rest, text, who);
        if (done) return { ...done, around: together(lead.around, done.around) };
      }
    return severalIn(words, text, subject, isDoing);
  });
}

function severalIn(words: string[], text: Text, subject: Subject, isDoing: boolean): Deed | undefined {
  for (let at = 1; at < words.length - 1; at++) {
    if (!/^(?:and|et|,|or|ou)$/.test(words[at]!)) continue;
    const from = words[at] === ',' && /^(?:and|et)$/.test(words[at + 1]!) ? at + 2 : at + 1;
    const one = deedIn(words.slice(0, at), text, subject, isDoing);
    const other = one && deedIn(words.slice(from), text, subject, isDoing);
    const join = words[at] === ',' ? '、' : /^o/.test(words[at]!) ? '或者' : '&';
    const when = [...(one?.around.when ?? []), ...(other?.around.when ?? [])];
    if (other) return { zh: `${inner(one)}${join}${inner(other)}`, around: { ...nothingElse, when } };
  }
  return undefined;
}

/** Adverbs before a verb: “I really often”. */
export function leading(words: string[], text: Text): { around: Around; rest: string[] } {
  const isOther = words.length < 2 || /^(?:too|how|comment|why|pourquoi)$/.test(words[0]!);
  const first = isOther ? undefined : aside(words, text).find(({ value }) => value.how ?? value.when);
  if (!first?.rest.length) return { around: nothingElse, rest: words };
  const more = leading(first.rest, text);
  return { around: together({ ...nothingElse, ...first.value }, more.around), rest: more.rest };
}

/** Without any time, as it stands after 想 and 喜欢. */
const inner = ({ zh, around: { how, scene, span } }: Deed): string =>
  `${how.join('')}${scene.join('')}${lasting(zh, span ?? '')}`
    .replace(/^会(?=说)/, '')
    .replace(/^(.)得很([早晚])$/, '$2$1')
    .replace(/(?<=.)了$/, '')
    .replace(/^在(.+?)来$/, '来$1')
    .replace(/(^|一样)是(?:一个)?(?=[^我你他她]*$)/, '$1当');

/** 一本书, 我的车: what is so exact stands after 了. */
export const isCounted = /^(?:[一二两三四五六七八九十几\d这那很第]|太多)|的|^[我你他她]/;

/** 睡八个小时觉. */
export function lasting(zh: string, span: string): string {
  const [head = '', tail = ''] = zh.replace('^', '').split('+');
  return !zh.includes('+') || isCounted.test(tail) || /^[去来到]$/.test(head)
    ? head + tail + span
    : head + span + tail;
}
