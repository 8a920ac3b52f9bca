/** Which repairs are never shown, however likely: those that tell something else, and those of what is just as right. */
import type { Marked } from './kinds';
import { keepsPlace } from './order';
import type { Way } from './ways';

const isPerson = (one?: Marked): one is Marked => !!one && /[ph]/.test(one.kind) && !/v/.test(one.kind);
const textOf = (sentence: Marked[]) => sentence.map(({ text }) => text).join('');
const people = (sentence: Marked[]) => sentence.filter(isPerson).map(({ text }) => text);

/** Nobody changes places with anybody else, or is parted from whom they belong to. */
export function tellsTheSame(said: Marked[], mended: Marked[]): boolean {
  const [before, after] = [people(said), people(mended)];
  // 朋友我哥哥的 becomes 我哥哥的朋友.
  const belongs = () =>
    mended.some(
      (one, i) =>
        isPerson(one) &&
        mended[i + 1]?.text === '的' &&
        !textOf(said).includes(textOf(mended.slice(i, i + 3))),
    );
  if (`${before}` !== `${after}` && `${before.sort()}` === `${after.sort()}` && !belongs()) return false;
  return said.every((one, i) => {
    const next = said[i + 1];
    if (!isPerson(next)) return true;
    // 我和妈妈 doesn't become 我妈妈.
    if (one.text === '和' && isPerson(said[i - 1])) return mended.some(({ text }) => /^[和跟，]$/.test(text));
    if (!/p/.test(one.kind) || !/h/.test(next.kind)) return true;
    return mended.some(
      ({ text }, j) => text === one.text && [next.text, '的', '叫'].includes(mended[j + 1]?.text ?? ''),
    );
  });
}

const preposition = /^[在跟和从给对向为用把被比离]$/;
const isTold = ({ text, kind }: Marked) => text === '岁' || (/[va]/.test(kind) && !preposition.test(text));
const isYear = /^(?:[12]\d|[一二][九零〇])[\d一二三四五六七八九零〇]{2}$/;

/** What follows in the same clause. */
function restOf(said: Marked[], from: number): Marked[] {
  const end = said.findIndex(({ kind }, i) => i >= from && kind === '.');
  return said.slice(from, end < 0 ? undefined : end);
}

/** These stand before or after whoever it is about, and so does the time. */
const free = /^(?:为什么|要是|如果|可能|也许|其实|当然|最近|以后|以前|后来)$/;
const isFree = ([last]: Marked[]) => free.test(last!.text) || /t/.test(last!.kind);
const isName = (part: Marked[]) => part.every(({ text, kind }) => text === '的' || /^[nphlr]+$/.test(kind));

const counter = /^[个本只张条件杯位家双辆把瓶块部座碗]$/;

/** Whether a phrase would lose its end: 一天的会 and 三个会 their 会, 把孩子吵醒 its 孩子, and 多一些沟通 what it tells about. */
function isTorn(passed: Marked[], next: Marked, before?: Marked): boolean {
  const last = passed.at(-1)!;
  const isOpen = last.text === '的' || (/n/.test(next.kind) && counter.test(last.text));
  if (isOpen) return /[nv]/.test(next.kind) && !/[tmp]/.test(next.kind) && !preposition.test(next.text);
  // 一个好地方.
  if (counter.test(before?.text ?? '') && /a/.test(last.kind) && /n/.test(next.kind)) return true;
  if (!/v/.test(next.kind)) return false;
  return (
    before?.text === '把' || (/^(?:一?点儿?|一些)$/.test(last.text) && /a/.test(passed.at(-2)?.kind ?? ''))
  );
}

/** Whether the part that would move stands as well where it is. */
function isInPlace(passed: Marked[], moved: Marked[], rest: Marked[]): boolean {
  const [first, last, next] = [passed[0]!, passed.at(-1)!, moved[0]!];
  // 喜欢早上跑步: the time precedes its verb already, and so does the year in 她2019年结婚了.
  if (/t/.test(moved.at(-1)!.kind) && /v/.test(last.kind) && last.text !== '点' && rest.some(isTold))
    return true;
  if (last.text === '年' && isYear.test(passed.at(-2)?.text ?? '') && moved.some(isTold)) return true;
  // 生活在北京.
  if (next.text === '在' && !rest.length && /v/.test(last.kind) && keepsPlace.test(last.text)) return true;
  // 打过两次电话给他.
  if (next.text === '给' && !rest.length && /电话$/.test(last.text)) return true;
  // 按水平把学生分成三组, and 把我们直接带进去.
  if (
    preposition.test(first.text) &&
    (next.text === '把' || (moved.length === 1 && next.kind === 'd' && /v/.test(rest[0]?.kind ?? '')))
  )
    return !/^[不没别]/.test(next.text);
  // 哪儿你都可以去.
  if (
    passed.length === 1 &&
    asks.test(last.text) &&
    [...moved, ...rest].some(({ text }) => /^[都就也]$/.test(text))
  )
    return true;
  if (moved.length > 1) return false;
  // 喜欢很多菜.
  if (next.text === '很' && rest[0]?.text === '多') return true;
  // 前面在修路, and 旅游去了.
  return (
    (next.text === '在' && passed.length === 1 && /[面边上下]$/.test(last.text)) ||
    (next.text === '去' && passed.length === 1 && /v/.test(last.kind) && !/l/.test(rest[0]?.kind ?? ''))
  );
}

function isMoveNeeded({ kind, from, to, over = 0 }: Way, said: Marked[]): boolean {
  const [passed, moved] = [said.slice(from, from + over), said.slice(from + over, to)];
  const [first, next] = [passed[0]!, moved[0]!];
  if (isTorn(passed, next, said[from - 1]) || isInPlace(passed, moved, restOf(said, to))) return false;
  if (!from || said[from - 1]!.kind === '.') {
    const [one, other] = [passed.slice(-1), moved.slice(-1)];
    if ((isFree(one) && isName(moved)) || (isFree(other) && isName(passed))) return false;
    // 游泳可以，跑步不行.
    if (/^(?:应该|可以|能|会|要|想)$/.test(next.text) && !passed.some(isPerson)) return false;
    // 下小雨了 has nobody who does it.
    if (/v/.test(first.kind) && moved.every(({ kind }) => /[na]/.test(kind) && !/[phltv]/.test(kind)))
      return false;
  }
  if (Math.min(passed.length, moved.length) > 2 && !/[tv]/.test(first.kind + next.kind)) return false;
  if (passed.length + moved.length < 3 && [first, next].some(({ text }) => text === '可能')) return false;
  // 我见面朋友 isn't 我朋友见面.
  if (
    kind === 'move' &&
    /v/.test(first.kind) &&
    isName(moved) &&
    isPerson(moved.at(-1)) &&
    said.slice(0, from).some(isPerson)
  )
    return false;
  // 谁告诉你我会唱歌的？
  if (next.text === '的' && moved.length === 1 && asks.test(textOf(said))) return false;
  // 会还给你.
  if (next.text === '还' && said[to]?.text === '给') return false;
  // 不太能吃.
  if (first.text === '太' && said[from - 1]?.text === '不') return false;
  // 他坐飞机来的北京.
  if (first.text === '的' && /v/.test(said[from - 1]?.kind ?? '')) return false;
  // 没把书看完, 不都是学生, and 我有三个朋友在北京.
  if (passed.length === 1 && /^(?:不|没|没有|别)$/.test(first.text))
    return !/^[把被在给跟对从都]$/.test(next.text);
  return next.text !== '在' || !/h/.test(passed.at(-1)!.kind) || !said.some(({ text }) => text === '有');
}

/** What stands around a word that may be wrong, up to the ends of its clause for `before` and `rest`. */
type Place = { last?: Marked; next?: Marked; before: Marked[]; rest: Marked[]; text: string };

/** After these a whole sentence may follow, as after 没想到在这儿. */
const opens =
  /(?:想到|想|怕|觉得|知道|听说|希望|记得|忘了?|喜欢|决定|打算|开始|习惯|建议|同意|答应|发现|说|高兴|是|在|像|请)$/;
const asks = /什么|谁|哪|怎么|几|多少|还是|多[大长久远高]|(.)[不没]\1/;

/** When it is needed to add a word, to leave one out or to say another. What no line names always is. */
const needs: [kind: RegExp, when: (place: Place) => boolean][] = [
  // 小是小, 我们是同行, 是自己错了, 是在开玩笑, 先是笑, and 是坐地铁来的.
  [
    /^-是$/,
    ({ last, next, rest }) =>
      !last ||
      /^[叫姓]$/.test(last.text) ||
      (last.text !== next?.text &&
        last.text !== '先' &&
        !/^(?:自己|在)$/.test(next?.text ?? '') &&
        !/^[nml]+$/.test(next?.kind ?? '') &&
        !(rest.length === 1 && /n/.test(next!.kind) && !/a/.test(next!.kind)) &&
        !rest.some(({ text }) => text === '还是') &&
        !rest.some(({ text }) => text === '的')),
  ],
  [/^-吗$/, ({ text }) => asks.test(text) && !/知道|告诉|记得|看看|能|可以/.test(text)],
  // 没想到在这儿碰见你.
  [/^-[对为给跟向从在和]$/, ({ before, rest }) => !opens.test(textOf(before)) || !rest.slice(1).some(isTold)],
  // 对跳舞没有兴趣, but not 告诉对他.
  [/^-[对给跟向从在]$/, ({ last }) => !last || /v(?!.*n)/.test(last.kind) || /^[了过在]$/.test(last.text)],
  [
    /^-为$/,
    ({ last, next }) =>
      !last || /v/.test(next?.kind ?? '') || /v(?!.*n)/.test(last.kind) || /^[了过在]$/.test(last.text),
  ],
  // 在做菜呢.
  [/^-在$/, ({ rest }) => rest.at(-1)?.text !== '呢'],
  // 很有安全感.
  [/^-有$/, ({ last }) => last?.text !== '很'],
  // 吃了饭去散步.
  [
    /^-了$/,
    ({ next, rest, text }) =>
      !/^[^v]*n[^v]*$/.test(next?.kind ?? '') || !rest.slice(1).some(isTold) || /[没想要会]/.test(text),
  ],
  // 面临着危险.
  [/^-着$/, ({ next, before }) => !next || next.text === '了' || before.some(({ text }) => /在$/.test(text))],
  // 五个小时火车, and 一个好地方.
  [
    /^\+的$/,
    ({ last, next, before }) =>
      !/^(?:小时|分钟|天|年|夜|月)$/.test(last?.text ?? '') &&
      !(
        last?.text.length === 1 &&
        /a/.test(last.kind) &&
        /n/.test(next?.kind ?? '') &&
        /q/.test(before.at(-2)?.kind ?? '')
      ),
  ],
  // 每周末, and 一小时.
  [
    /^\+个$/,
    ({ last, next }) => next?.text !== '小时' && (last?.text !== '每' || !/t/.test(next?.kind ?? '')),
  ],
  // 每天跟他们吃饭.
  [/^\+都$/, ({ text }) => !/每(?:天|年|周|个?月|个?星期)/.test(text)],
  // 住楼上.
  [/^\+在$/, ({ last, next }) => !/^[住坐贴放]$/.test(last?.text ?? '') || next?.text === '一起'],
  // Only a new sentence needs a comma: 水费和电费一共两百块.
  [
    /^和>，$/,
    ({ last, before, rest }) =>
      !/^[来去]$/.test(last?.text ?? '') &&
      !opens.test(textOf(before)) &&
      before.some(isTold) &&
      rest.length > 1 &&
      rest.some(isTold),
  ],
  // 在学院教钢琴, and 在意料之中.
  [/^在>是$/, ({ rest }) => !rest.slice(1).some(isTold) && !/[中上下里外]$/.test(rest.at(-1)?.text ?? '')],
  // 前面有人.
  [/^有>是$/, ({ last }) => !/[面边上下里]$/.test(last?.text ?? '')],
  // 态度是少说话.
  [/^是>很$/, ({ rest }) => rest.length === 1],
  // 在北京过了生日.
  [/^了>的$/, ({ before, text }) => before.some((one) => one.text === '是') || asks.test(text)],
  [/^得>的$/, ({ next }) => !/m/.test(next?.kind ?? '')],
  // 没明白, 没加糖, but not 没高兴.
  [
    /^没有?>不$/,
    ({ next, text }) =>
      /明天/.test(text) ||
      (next?.text !== '明白' &&
        (/a/.test(next?.kind ?? '') ||
          /^(?:是|会|能|想|要|喜欢|爱|知道|认识|应该|可以|觉得|需要)$/.test(next?.text ?? ''))),
  ],
  // 再研究一下, and 不会再迟到.
  [/^再>在$/, ({ text }) => !/一[下次遍]|吧/.test(text)],
  [/^再>又$/, ({ last }) => !/^(?:不|别|会|不会|要|想|能)$/.test(last?.text ?? '')],
  // 这样说话不礼貌.
  [/^说话>/, ({ next }) => /[npr]/.test(next?.kind ?? '')],
  // 他刚才来过.
  [/^刚才>刚$/, ({ text }) => !/[过了]/.test(text)],
  // 我也知道 tells no more.
  [/^(?:知道>会|工作>做)$/, ({ next }) => !!next],
  [/^骑>坐$/, ({ next }) => next?.text !== '在'],
  [/^参观>看$/, ({ rest }) => rest.some(isPerson)],
  // Where one sells, one rarely buys.
  [/^卖>买$/, ({ text }) => /[去花]/.test(text)],
  // Nobody is as old as a year.
  [/^年>岁$/, ({ last }) => !isYear.test(last?.text ?? '')],
  // In place of these, 个 passes.
  [/^个>[位家种部座台块份副场顿首]$/, () => false],
  [/>位$/, ({ next }) => /h/.test(next?.kind ?? '')],
];
/** Only what stands right behind it tells how it is counted. */
const isMeasure = /^[本只张条件杯位家双辆把种瓶口块部座朵碗台封首场节支棵份副顿个]>[^个次遍]$/;

/** Whether what was said isn't as good, or says something else. */
export function isNeeded(way: Way, said: Marked[]): boolean {
  if (way.over) return isMoveNeeded(way, said);
  const { kind, from, to } = way;
  const [last, next] = [said[from - 1], said[to]];
  if (isMeasure.test(kind) && (!/n/.test(next?.kind ?? '') || /n/.test(said[to + 1]?.kind ?? '')))
    return false;
  const start = said.findLastIndex((one, i) => i < from && one.kind === '.') + 1;
  const place = { last, next, before: said.slice(start, from), rest: restOf(said, to), text: textOf(said) };
  return needs.every(([kinds, when]) => !kinds.test(kind) || when(place));
}
