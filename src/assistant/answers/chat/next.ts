/** Questions that come without anything having led to them. */
import { once } from '@/lib/once';
import { likeness, type Place, placeOf } from '../likeness';
import type { Line, Memory } from '../talk';
import { type Question, questionNamed, talks } from './talks';

export const askName = '你叫什么名字？';
/** These ask for a name, which nobody tells twice. */
const naming = new Set([askName, '我怎么叫你好？', '你的名字怎么念？']);
/** What one likes to know of somebody new, in this order. */
const acquainting = [
  askName,
  '你是哪国人？',
  '你为什么学中文？',
  '你做什么工作？',
  '你有空儿的时候喜欢做什么？',
  '你家有小动物吗？',
  '你喜欢中国菜吗？',
  '你去过中国吗？',
  '你学中文多久了？',
  '这个周末你打算做什么？',
  '你喜欢听什么音乐？',
  '你家有几口人？',
  '你会做饭吗？',
  '你喜欢看什么电影？',
  '你喜欢喝茶还是喝咖啡？',
  '你最好的朋友是谁？',
  '你会说哪些语言？',
  '你做什么运动？',
  '你喜欢早上还是晚上？',
  '你的生日是什么时候？',
];

export const keyOf = ({ ask }: Question): string => `chat:${ask[0]}`;

const isFresh = ({ seen, name }: Memory, question: Question): boolean =>
  !seen.includes(keyOf(question)) && !(name && naming.has(question.ask[0]));

/** The question that a reply leads to; nobody is asked the same twice. */
export function leadTo(next: string | undefined, memory: Memory): Line | undefined {
  const question = questionNamed(next);
  return question && isFresh(memory, question) ? question.ask : undefined;
}

const places = once(
  () =>
    new Map([...talks().questions.values()].map((question) => [question, placeOf(question.ask[0], 'zh')])),
);
/** What is less like what was named is about something else. */
const near = 0.5;

/** 我们聊聊天气吧 */
function questionOn(about: Place, memory: Memory): Question | undefined {
  const [best] = [...places()]
    .filter(([question]) => question.opens && isFresh(memory, question))
    .map(([question, place]) => ({ question, likeness: likeness(place, about) }))
    .sort((a, b) => b.likeness - a.likeness);
  return best && best.likeness > near ? best.question : undefined;
}

const small = (text: string) => text[0]!.toLowerCase() + text.slice(1);

/** A question out of the blue, which has a word before it, or one on what was named. */
export function opener(memory: Memory, about?: Place): Line {
  const named = about && questionOn(about, memory);
  if (named) return named.ask;
  const open = [...talks().questions.values()].filter(({ opens }) => opens);
  const questions = [...acquainting.flatMap((zh) => questionNamed(zh) ?? []), ...open];
  // When all has been asked, what was asked longest ago comes again.
  const next =
    questions.find((one) => isFresh(memory, one)) ??
    open.sort((a, b) => memory.seen.lastIndexOf(keyOf(a)) - memory.seen.lastIndexOf(keyOf(b)))[0]!;
  const [zh, fr, en] = next.ask;
  return [`对了，${zh}`, `Au fait, ${small(fr)}`, `By the way, ${small(en)}`];
}

const withoutOpening = (zh: string) => zh.replace(/^对了，/, '');

/** What remains of a question until the next turn. */
export const waitingFor = ([zh]: Line) => ({
  hint: questionNamed(withoutOpening(zh))?.hint,
  state: { asked: withoutOpening(zh) },
  seen: [`chat:${withoutOpening(zh)}`],
});
