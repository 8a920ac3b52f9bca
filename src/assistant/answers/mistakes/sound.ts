/** Which repairs are never shown, however likely: those that tell something else, and those of what is just as right. */
import type { Marked } from './kinds';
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
      ({ text }, j) => text === one.text && [next.text, '的'].includes(mended[j + 1]?.text ?? ''),
    );
  });
}

const isMeasure = /^[本只张条件杯位家双辆把种瓶口块部座朵碗台封首场节支棵份副顿个]>[^个次遍]$/;
const asks = /什么|谁|哪|怎么|几|多少|还是|多[大长久远高]|(.)[不没]\1/;
/** These stand before or after whoever it is about, and so does the time. */
const free = /^(?:为什么|要是|如果|可能|也许|其实|当然|最近|以后|以前|后来)$/;
const isFree = ([last]: Marked[]) => free.test(last!.text) || /t/.test(last!.kind);
const isName = (part: Marked[]) => part.every(({ text, kind }) => text === '的' || /^[nphlr]+$/.test(kind));

function isMoveNeeded({ kind, from, to, over = 0 }: Way, said: Marked[]): boolean {
  const [passed, moved] = [said.slice(from, from + over), said.slice(from + over, to)];
  const [first, next] = [passed[0]!, moved[0]!];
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
  // 他坐飞机来的北京.
  if (first.text === '的' && /v/.test(said[from - 1]?.kind ?? '')) return false;
  // 没把书看完, and 我有三个朋友在北京.
  if (passed.length === 1 && /^(?:不|没|没有|别)$/.test(first.text))
    return !/^[把被在给跟对从]$/.test(next.text);
  return next.text !== '在' || !/h/.test(passed.at(-1)!.kind) || !said.some(({ text }) => text === '有');
}

/** Whether what was said isn't as good, or says something else. */
export function isNeeded(way: Way, said: Marked[]): boolean {
  const { kind, from, to } = way;
  const [last, next] = [said[from - 1], said[to]];
  if (way.over) return isMoveNeeded(way, said);
  // 小是小.
  if (kind === '-是') return !last || last.text !== next?.text;
  if (kind === '-吗') return asks.test(textOf(said)) && !/知道|告诉|记得|看看|能|可以/.test(textOf(said));
  // 对跳舞没有兴趣, but not 告诉对他.
  if (/^-[对为给跟向从在]$/.test(kind))
    return (
      !last ||
      /v(?!.*n)/.test(last.kind) ||
      /^[了过在]$/.test(last.text) ||
      (kind === '-为' && /v/.test(next?.kind ?? ''))
    );
  // 五个小时火车.
  if (kind === '+的') return !/^(?:小时|分钟|天|年|夜|月)$/.test(last?.text ?? '');
  // Only what stands right behind it tells how it is counted.
  return !isMeasure.test(kind) || (/n/.test(next?.kind ?? '') && !/n/.test(said[to + 1]?.kind ?? ''));
}
