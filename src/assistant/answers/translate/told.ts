/** Tells a deed of somebody, at its time: 没, 在, 了 and 过, and all that stands before a Chinese verb in its order. */
import type { Around } from './around';
import { type Deed, isCounted, lasting, nobody, type Subject } from './deed';

export type Say = {
  not?: boolean;
  /** « Je ne fume plus » */
  nomore?: boolean;
  /** “I have known her”, and until now. */
  perfect?: boolean;
  /** `was` lasted, « je travaillais »; `going` was going on, “I was working”; `since` began then; `ever` is lived through. */
  tense: 'now' | 'since' | 'going' | 'past' | 'was' | 'ever' | 'doing' | 'will';
};

type Telling = { deed: Deed; say: Say; subject: Subject };

const isQuality = /^(?:天气|很|太|不|真|有点|更|没那么)/;
const later = /明|后|下/;
const hasPlace = ({ scene }: Around) => scene.some((one) => one.startsWith('在'));
const withHow = ({ deed, ...others }: Telling, put: (how: string) => string | string[]): Telling => ({
  ...others,
  deed: { ...deed, around: { ...deed.around, how: deed.around.how.flatMap(put) } },
});
const withTense = ({ say, ...others }: Telling, tense: Say['tense']): Telling => ({
  ...others,
  say: { ...say, tense },
});

/** What can't be said so. */
const never: ((one: Telling) => boolean)[] = [
  ({ deed: { zh }, say }) => !!say.not && /^(?:能给|还好)/.test(zh),
  ({ deed: { zh, around } }) => /^(?:怎么样|没事|还好)$/.test(zh) && around.scene.length > 0,
  // « Ça a … » has nothing.
  ({ deed: { zh }, subject }) => /^有(?!风|雾)/.test(zh) && subject.kinds.startsWith('I'),
  // « Je suis mort » is only tired.
  ({ deed: { zh }, subject }) => zh.startsWith('去世') && /^[我你]$/.test(subject.zh),
  // “We haven't talked in two years” isn't 两年以后.
  ({ deed: { around }, say }) =>
    !!(say.perfect && say.not) &&
    around.when.some(
      (one) =>
        /[天月年时期钟]以后$/.test(one) &&
        !/[一二三四五六日]以后$/.test(one) &&
        /^[一两几三四五六七八九十]/.test(one),
    ),
  // “In one day” is no time from now where all is over.
  ({ deed: { around }, say }) =>
    /past|ever/.test(say.tense) && around.when.some((one) => /^[一两几三四五六七八九十]+.+以后$/.test(one)),
  // One goes 去哪儿, and never 在哪儿走.
  ({ deed: { zh, around } }) => /^[走来]\+?$/.test(zh) && hasPlace(around),
  // “I have a meeting with my boss” needs other words.
  ({ deed: { zh, around } }) =>
    /^(?:有|想要|需要)/.test(zh) && around.scene.some((one) => one.startsWith('跟')),
  // “We had a great trip”, too.
  ({ deed: { zh }, say }) => /^有.*(?:好|高兴|棒)/.test(zh) && /past|was/.test(say.tense),
  // “Yet” stands with “not”.
  ({ deed: { around }, say }) => around.how.includes('@还') && !say.not,
  ({ deed: { zh, around }, say }) =>
    !!around.span &&
    !around.since &&
    !/ever|since/.test(say.tense) &&
    /^(?:是|很|太|真)/.test(zh) &&
    !say.not,
];

/** What Chinese tells in another way: the first that applies gives what is told instead. */
const instead: ((one: Telling) => Telling | string | undefined)[] = [
  // 一整天都在家 and 整天看电视, but 工作了一整天.
  (one) => {
    const { span, ...others } = one.deed.around;
    const isDeed = one.deed.zh.includes('+');
    if (!span?.startsWith('一整') || (isDeed && one.say.tense !== 'now')) return undefined;
    const when = [...others.when, isDeed ? span.slice(1) : `${span}都`];
    return { ...one, deed: { ...one.deed, around: { ...others, when } } };
  },
  // 一个星期都睡得不好
  (one) => {
    const { span, since, ...others } = one.deed.around;
    return span && since && /得不/.test(one.deed.zh)
      ? { ...one, deed: { ...one.deed, around: { ...others, when: [...others.when, `${span}都`] } } }
      : undefined;
  },
  // 我谁都不认识
  (one) => {
    const verb = one.deed.zh.match(/^(\p{Script=Han}{1,3})\+?没有人$/u)?.[1];
    const zh = `谁都${/past|ever/.test(one.say.tense) ? '没' : '不'}${verb}`;
    return verb ? { ...one, deed: { ...one.deed, zh }, say: { tense: 'now' } } : undefined;
  },
  // 婚礼八月在成都, and 在那儿的一家银行工作
  (one) => {
    const { scene, when } = one.deed.around;
    const place = scene.find((one) => one.startsWith('在'));
    const time = one.deed.zh.match(/^[是在](.*(?:月|号|天|年|点|星期.|周末))$/)?.[1];
    if (!place || (!time && !one.deed.zh.startsWith('在'))) return undefined;
    const others = scene.filter((one) => one !== place);
    const around = { ...one.deed.around, scene: others, when: time ? [...when, time] : when };
    return { ...one, deed: { ...one.deed, zh: time ? place : `${place}的${one.deed.zh.slice(1)}`, around } };
  },
  // “I haven't slept for two days” is 两天没睡觉了.
  ({ deed, say, subject }) => {
    const { span, since, ...others } = deed.around;
    if (!span || !say.not) return undefined;
    const isLong = since ?? say.perfect ?? say.tense === 'since';
    const denied = told({ ...deed, around: others }, { ...say, tense: 'past', nomore: true }, subject);
    return isLong && denied?.includes('没') ? `${span}${denied.replace(/了$/, '')}了` : '';
  },
  // “We talked for hours”
  (one) =>
    one.deed.zh === '说+话' && one.deed.around.span
      ? { ...one, deed: { ...one.deed, zh: '聊+' } }
      : undefined,
  // “I haven't seen him since Christmas”
  (one) => {
    const since = one.deed.around.when.find((when) => /^从.+开始$/.test(when));
    const when = one.deed.around.when.map((one) => (one === since ? `${one.slice(1, -2)}以后` : one));
    return since && one.say.not && one.deed.zh.includes('+')
      ? withTense({ ...one, deed: { ...one.deed, around: { ...one.deed.around, when } } }, 'ever')
      : undefined;
  },
  // What was so “before” is something one knows, and « déjà allé » is, too.
  (one) =>
    one.say.tense === 'past' && one.deed.zh.includes('+') && one.deed.around.when.includes('以前')
      ? withTense(one, 'ever')
      : undefined,
  (one) =>
    one.say.tense === 'past' && /^(?:去|参观|见)\+/.test(one.deed.zh) && one.deed.around.how.includes('已经')
      ? withTense(
          withHow(one, (how) => (how === '已经' ? [] : how)),
          'ever',
        )
      : undefined,
  // « Je suis à la retraite depuis 2004 » is 我2004年退休的.
  ({ deed: { zh, around } }) =>
    zh.endsWith('了') && around.when.some((one) => /^从.+开始$/.test(one))
      ? `${around.when.join('').replace(/^从|开始$/g, '')}${zh.slice(0, -1)}的`
      : undefined,
  // 我在巴黎当老师
  ({ deed, say, subject }) => {
    const { scene } = deed.around;
    if (!deed.zh.startsWith('是') || !scene.length || /ever|since/.test(say.tense)) return undefined;
    const isJob =
      subject.kinds.includes('h') && !scene.includes('在哪儿') && /^是[^我你他她的]+$/.test(deed.zh);
    return isJob ? { deed: { ...deed, zh: deed.zh.replace('是', '当') }, say, subject } : '';
  },
  (one) =>
    one.deed.around.how.includes('@还') ? withHow(one, (how) => (how === '@还' ? '还' : how)) : undefined,
  // “At last he sleeps” is 终于睡觉了.
  (one) =>
    one.deed.around.how.includes('终于') && /now|doing/.test(one.say.tense) && !one.say.not
      ? withTense(one, 'past')
      : undefined,
  // 我房间里很热
  (one) =>
    /^天气.*[冷热]/.test(one.deed.zh) && one.deed.around.scene.length
      ? { ...one, deed: { ...one.deed, zh: one.deed.zh.slice(2) } }
      : undefined,
  // “I've just eaten”, but “it's just a cold”
  (one) => {
    if (!one.deed.around.how.includes('@刚')) return undefined;
    const isPast = one.say.tense === 'past';
    const now = withHow(one, (how) => (how === '@刚' ? (isPast ? '刚' : '只') : how));
    return isPast ? { ...now, deed: { ...now.deed, zh: now.deed.zh.replace('+', '') } } : now;
  },
  // “Again” is 又 for what has happened, and 再 for what will. « Encore » is 还 for what lasts.
  (one) => {
    const again = one.deed.around.how.find((how) => how === '@又' || how === '再');
    const isOver = !one.say.not && (one.say.tense === 'past' || one.deed.zh.endsWith('了'));
    const isLater = one.say.tense === 'will';
    const word = isOver || (again === '再' && !isLater) ? '又' : again === '再' ? '再' : '还';
    return again && again !== word ? withHow(one, (how) => (how === again ? word : how)) : undefined;
  },
  // 背还疼
  (one) => {
    const { how } = one.deed.around;
    const body = how.length ? one.deed.zh.match(/^(.{1,3})疼$/)?.[1] : undefined;
    const zh = `${body}${how.join('')}疼`;
    return body && !one.say.not
      ? { ...one, deed: { ...one.deed, zh, around: { ...one.deed.around, how: [] } } }
      : undefined;
  },
];

/** 明天不在家吃饭. */
export function told(deed: Deed, say: Say, subject: Subject): string | undefined {
  const { around, not } = deed;
  // 认识的 needs a time or a place.
  const isAlone = !around.scene.length && !around.when.length;
  const past = deed.past?.endsWith('的') && isAlone ? undefined : deed.past;
  const isPast = /past|ever|was/.test(say.tense) && (!say.not || past?.includes('+'));
  const zh = (say.tense === 'now' && deed.now) || (isPast && past) || deed.zh;
  const one: Telling = { deed: { zh, around, ...(not && { not }) }, say, subject };
  if (never.some((isWrong) => isWrong(one))) return undefined;
  for (const change of instead) {
    const other = change(one);
    if (typeof other === 'string') return other || undefined;
    // What was chosen for the tense holds, but for a new one.
    if (other)
      return told(
        other.say.tense === say.tense ? other.deed : { ...deed, ...other.deed, zh: deed.zh },
        other.say,
        subject,
      );
  }
  return inOrder(one);
}

/** Without a time of its own, as 学中文 in 学中文很难. */
export const toldOf = (deed: Deed): string | undefined =>
  told(deed, { tense: 'will' }, nobody)?.replace('&', '和');

function inOrder({ deed: { zh, not, around }, say, subject }: Telling): string | undefined {
  const { when, scene } = around;
  const isDoing = isGoingOn(zh, say, around, subject);
  // Somebody is eating apples, however many.
  const verb =
    say.not && not
      ? `${not}${say.nomore ? '了' : ''}`
      : core(isDoing ? zh.replace(/\+一[^点些]/, '+') : zh, say, around);
  if (!verb) return undefined;
  // “She is turning five tomorrow”, “we're getting divorced”
  if (/^(?:满|开始).+了$/.test(verb) && !say.not && when.some((one) => later.test(one)))
    return `${when.join('')}${verb.slice(0, -1)}`;
  if (say.tense === 'doing' && /^(?:离婚|退休)了$/.test(verb)) return `${when.join('')}要${verb}`;

  const [denied = ''] = (say.not && !not && verb.match(/^(?:不|没)(?=.)/)) || [];
  // 在这儿不能用
  const isAble = /^不[能会可]/.test(verb);
  const isRare = !!denied && around.how.includes('常常');
  const how = around.how.map((one) => (isRare && one === '常常' ? '不常' : one));
  // 外面在下雨: the place is all there is to tell it of.
  const isPlaceFirst = !subject.zh && (isQuality.test(verb) || subject.kinds.startsWith('I'));
  return [
    ...(isPlaceFirst ? scene.map((one) => one.replace(/^在/, '')) : []),
    ...when,
    formerly(zh, say, subject, when),
    // Everybody does it.
    subject.zh === '大家' && !how.includes('都') ? '都' : '',
    ...how,
    isRare || isAble ? '' : denied,
    isDoing && (isPlaceFirst || !hasPlace(around)) ? '在' : '',
    ...(isPlaceFirst ? [] : scene.map((one) => (isQuality.test(verb) ? toWhom(one, verb) : one))),
    verb.slice(isAble ? 0 : denied.length),
  ].join('');
}

/** 对我很好, but 跟你在一起很高兴. */
const toWhom = (scene: string, verb: string): string =>
  scene.replace(/^跟(.+)一起$/, /善良|友好|热情|耐心|严格|礼貌|好$/.test(verb) ? '对$1' : '跟$1在一起');

/** These take no time, so that nobody is 在 doing them. */
const instant =
  /^(?:[去来回到走丢给卖订见]|搬|结\+?婚|开始|毕|辞|换|下\+?班|上\+?班|起\+?床|出\+?[门生]|认识|告诉|邀请|送|在|从|离开)/;
const usual = /每|周末|常|总是|有时候|平时/;

function isGoingOn(
  zh: string,
  { not, tense }: Say,
  { when, how, span }: Around,
  { any, kinds }: Subject,
): boolean {
  // « Une fille mange », « il pleut »
  const isSeen = (!!any || kinds === 'I!') && /^(?:now|was)$/.test(tense);
  if (!/^(?:doing|going)$/.test(tense) && !isSeen) return false;
  if (!zh.includes('+') || instant.test(zh) || not || span) return false;
  return (
    !/明|后|下|今天晚上|月|点|星期|第一次/.test(when.join('')) && !usual.test([...how, ...when].join(''))
  );
}

/** What was so once, and no longer. */
function formerly(zh: string, { tense }: Say, { kinds }: Subject, when: string[]): string {
  if (when.length || !/^(?:past|was|going)$/.test(tense)) return '';
  const isDeed = zh.includes('+');
  // “It was raining”, “I was working”
  if (tense === 'going' || (kinds.startsWith('I') && tense === 'was' && isDeed)) return '当时';
  if (/^是.+人$|^住在了/.test(zh)) return '';
  if (isDeed) return tense === 'was' ? (/^(?:睡|笑|哭|等|洗澡|做饭)/.test(zh) ? '当时' : '以前') : '';
  if (!kinds.includes('h')) return '';
  return /^(?:很|真|太|有点)/.test(zh) ? '当时' : /^(?:是|有|住|跟.+住)/.test(zh) ? '以前' : '';
}

/** 没有一只狗 is 没有狗. */
const someOne = /^(有|是|想要|需要)一(?![些点起样])./;
/** How what is no deed is denied; the rest takes 不. */
const denials: [RegExp, string][] = [
  [/很\^/, '不太'],
  [/\^很/, '不'],
  [/^有(?!点儿)/, '没有'],
  [/^太(.+)了$/, '不太$1'],
  [/^(?:天气)?很/, '不'],
  [/^比/, '没有'],
  [/^听得懂/, '听不懂'],
  [/^(.{1,3})疼$/, '$1不疼'],
  [/得很/, '得不'],
  [/^(.*)了$/, '没$1'],
];

function deny(zh: string, { nomore, tense }: Say): string {
  const [head = '', tail = ''] = zh.split('+');
  if (zh.includes('+') && /^(?:past|ever)$/.test(tense))
    return `没${head}${tense === 'ever' ? '过' : ''}${tail.replace(/^一(?![些点起样整])./, '')}`;
  const now = zh.replace('+', '').replace(someOne, '$1');
  if (/^(?:真|有点儿)/.test(now)) return '';
  const [pattern, put] = denials.find(([pattern]) => pattern.test(now)) ?? [/^/, '不'];
  const isOver = nomore && !/\^|^太|了$|疼$/.test(now);
  return `${now.startsWith('天气') ? '天气' : ''}${now.replace(pattern, put).replace('^', '')}${isOver ? '了' : ''}`;
}

/** The verb with its object: 买了一本书, 去过中国, 学中文两年了. */
function core(zh: string, say: Say, { span = '', since, when, how }: Around): string {
  if (say.not) return deny(zh, say);
  const [head = '', tail = ''] = zh.split('+');
  const isDeed = zh.includes('+');
  const isUsual = /常|总是|每/.test(how.join('')) || when.some((one) => one.startsWith('每'));
  if (span && (since || say.perfect || /^(?:ever|since)$/.test(say.tense))) {
    const now = zh.replace(/[+^]/g, '').replace(/了$/, '');
    return isDeed && !tail ? `${head}了${span}了` : `${now}${span}了`;
  }
  if (say.tense === 'ever' && isDeed) return `${head}过${tail}`;
  if (say.tense !== 'past' || !isDeed || isUsual) return lasting(zh, span);
  if (span)
    return /^[我你他她]/.test(tail) || /^[去来到]$/.test(head)
      ? `${head}了${tail}${span}`
      : `${head}了${span}${tail}`;
  return isCounted.test(tail) || /^[去到来]/.test(head) ? `${head}了${tail}` : `${head}${tail}了`;
}
