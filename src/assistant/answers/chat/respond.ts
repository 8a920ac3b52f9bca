/** What the teacher says to a message, before she goes on. */
import { any, type Reply, type Talk } from '../talk';
import {
  type Answered,
  answerTo,
  askedIn,
  asksBack,
  doubts,
  misheard,
  unknown,
  withoutAskingBack,
} from './answer';
import { comforts, keyOfReply } from './choose';
import { askName, leadTo, opener, waitingFor } from './next';
import { reactTo } from './react';
import { isLittle, type Said } from './said';
import { questionNamed } from './talks';

/** “Any tips?” is a question however short. */
const wants = /tips?|advice|ideas?|why|how|astuces?|conseil|idées?|pourquoi|comment|怎么|为什么|建议/i;

/** The question that waits for its answer. */
export type State = { asked?: string };

/** `answered`: something that was asked beside this has its answer already; `isMended`: it was said again as it should be. */
export function respond(
  talk: Talk,
  said: Said[],
  state?: State,
  { answered = false, isMended = false } = {},
): Reply<State> {
  const { memory } = talk;
  // The screen greets with it.
  const asked = state?.asked ?? (memory.name ? '' : askName);
  const waiting = questionNamed(asked);
  const told = said.filter(({ asks }) => !asks);
  // “Watch what? Football?” is no question to her once the answer follows.
  const questions = askedIn(said, asked).filter(
    (one) => !(told.length && isLittle(one) && !asksBack.test(one.text) && !wants.test(one.text)),
  );
  const answers = questions.map(
    (one): Answered => (doubts(one, talk) ? { line: misheard } : answerTo(one, talk, waiting)),
  );
  const lone = answers.flatMap(({ line }) => (line ? [told.length ? withoutAskingBack(line) : line] : []));
  const known = lone.filter(([zh], i) => lone.findIndex(([other]) => other === zh) === i);
  const isBeside = answered || questions.length > 0;
  const reaction = told.length ? reactTo(told, talk, asked, waiting, isBeside) : undefined;

  const says = isMended && !reaction?.from ? undefined : reaction?.says;
  const lines = [...(says ? [says] : []), ...known];
  const isUnanswered = questions.length > 0 && !known.length && !answered;
  if (isUnanswered) lines.push(any(unknown, talk));
  const used = [reaction?.from, ...answers.map(({ from }) => from)].flatMap((one) => one ?? []);
  const name = reaction?.name;
  const reply = {
    lines,
    name,
    seen: [
      ...(reaction?.seen ?? []),
      ...used.map(({ exchange }) => keyOfReply(exchange)),
      ...(says ? [`said:${says[0]}`] : []),
    ],
  };

  const last = lines.at(-1)?.[0] ?? '';
  if (last.endsWith('你呢？')) return { ...reply, state: { asked: questions.at(-1)?.text ?? asked } };
  if (last.endsWith('？')) return { ...reply, state: { asked } };
  const now = { ...memory, seen: [...memory.seen, ...reply.seen], name: name ?? memory.name };
  const next = reaction?.asks ?? leadTo(answers.at(-1)?.from?.exchange.next, now);
  // Whoever asks may ask on; some replies end what was talked about, and comfort wants no other subject.
  const endsHere =
    known.some((line) => line !== misheard) || answered || reaction?.from || lines.some(comforts);
  if (!next && endsHere) return { ...reply, state: {} };
  const question = next ?? opener(now);
  const waits = waitingFor(question);
  return { ...reply, ...waits, lines: [...lines, question], seen: [...reply.seen, ...waits.seen] };
}
