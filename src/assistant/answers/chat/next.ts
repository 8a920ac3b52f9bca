/** Which question comes next: the one place that decides it. */
import { once } from '@/lib/once';
import { likeness, type Place, placeOf } from '../likeness';
import type { Line, Memory } from '../talk';
import { type Question, questionNamed, talks } from './talks';

export const askName = '你叫什么名字？';
/** These ask for a name, which nobody tells twice. */
const naming = new Set([askName, '我怎么叫你好？', '你的名字怎么念？']);
/** What one likes to know of somebody new. */
const acquainting = [askName, '你是哪国人？', '你为什么学中文？'];

export const keyOf = ({ ask }: Question): string => `chat:${ask[0]}`;

const places = once(
  () =>
    new Map([...talks().questions.values()].map((question) => [question, placeOf(question.ask[0], 'zh')])),
);

/** What is less like what was said comes out of the blue. */
const near = 0.5;

export type Next = { question: Question; isNear: boolean };

const isFresh = ({ seen, name }: Memory, question: Question): boolean =>
  !seen.includes(keyOf(question)) && !(name && naming.has(question.ask[0]));

/** The first of the questions that replies lead to; nobody is asked the same twice. */
export function leadTo(leads: string[], memory: Memory): Next | undefined {
  const question = leads.flatMap((zh) => questionNamed(zh) ?? []).find((one) => isFresh(memory, one));
  return question && { question, isNear: true };
}

/** What near messages lead to, or else a question that lies near what was said. */
export function nextQuestion(memory: Memory, about: Place, leads: string[] = []): Next {
  const led = leadTo(leads, memory);
  if (led) return led;
  const rated = [...places()]
    .filter(([question]) => question.opens && isFresh(memory, question))
    .map(([question, place]) => ({ question, likeness: likeness(place, about) }));
  const [best] = rated.sort((a, b) => b.likeness - a.likeness);
  if (best && best.likeness > near) return { question: best.question, isNear: true };
  const first = leadTo(acquainting, memory)?.question ?? best?.question;
  if (first) return { question: first, isNear: false };
  // When all has been asked, what was asked longest ago comes again.
  const [oldest] = [...places().keys()]
    .filter(({ opens }) => opens)
    .sort((a, b) => memory.seen.lastIndexOf(keyOf(a)) - memory.seen.lastIndexOf(keyOf(b)));
  return { question: oldest!, isNear: false };
}

/** The question that is asked back with 你呢？ */
export function sameQuestion(asked: Place): Question | undefined {
  const [best] = [...places()].sort(([, a], [, b]) => likeness(b, asked) - likeness(a, asked));
  return best && likeness(best[1], asked) > 0.8 ? best[0] : undefined;
}

const small = (text: string) => text[0]!.toLowerCase() + text.slice(1);

/** How she puts it: whatever comes out of the blue has a word before it. */
export const worded = ({ question: { ask }, isNear }: Next): Line =>
  isNear ? ask : [`对了，${ask[0]}`, `Au fait, ${small(ask[1])}`, `By the way, ${small(ask[2])}`];
