/** Which question comes next. */
import type { Line, Reply, Talk } from '../talk';
import { type Question, questions } from './questions';

/** The question that was asked: `again` for the second time, or `more` to know more about the answer to it. */
export type State = { id: string; again?: boolean; more?: boolean };

/** How somebody is, one asks when they come, and not later. */
export const greetingQuestion = 'mood';
/** Whoever hasn't talked yet is asked something light. */
const lightQuestion = 'food';

/** These one asks whoever one doesn't know. */
const acquainting = new Set(['name', 'country', 'city']);

const mark = 'chat:';
export const idOf = ({ id }: Question) => mark + id;
export const find = (id: string | undefined) => questions.find((question) => question.id === id);

/** The question that follows, or the one of the learner's level that hasn't come up for the longest time. */
function nextQuestion({ memory }: Talk, after?: Question): Question {
  const seenAt = (question: Question) => memory.seen.lastIndexOf(idOf(question));
  /** Nobody at HSK 4 wants to be asked about breakfast. */
  const lowest = Math.min(3, memory.level - 1);
  const fits = ({ id, level, only }: Question) =>
    !only && id !== greetingQuestion && level <= memory.level && (level >= lowest || acquainting.has(id));
  const isNew = (question: Question) =>
    fits(question) && seenAt(question) < 0 && !(question.id === 'name' && memory.name);

  const last = memory.seen.findLast((id) => id.startsWith(mark))?.slice(mark.length);
  let following = find((after ?? find(last))?.next ?? 'name');
  for (let i = 0; i < questions.length && following; i++) {
    if (isNew(following)) return following;
    following = find(following.next);
  }
  // When all has been asked, harder questions come before the same ones again.
  const others = questions.filter(
    ({ id, only }) => !only && id !== after?.id && id !== greetingQuestion && !acquainting.has(id),
  );
  return others.sort((a, b) => seenAt(a) - seenAt(b) || a.level - b.level)[0]!;
}

export const put = (question: Question, lines: Line[] = []): Reply<State> => ({
  lines: [...lines, question.ask],
  hint: question.hint,
  state: { id: question.id },
  seen: [idOf(question)],
});

export const ask = (talk: Talk, after?: Question, lines?: Line[]): Reply<State> =>
  put(nextQuestion(talk, after), lines);

/** Back to the talk after something else. */
export const talkOn = (talk: Talk): Reply<State> =>
  talk.memory.seen.some((id) => id.startsWith(mark)) ? ask(talk) : put(find(lightQuestion)!);
