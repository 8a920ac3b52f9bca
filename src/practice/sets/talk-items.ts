/** Items from questions and their replies. */
import { shuffled } from '@/lib/chance';
import type { Item } from '../item';
import type { Talk } from '../texts';
import { explained, lettered } from './options';
import { say } from './texts';

type Turn = Talk[number];

const base = ({ asked, reply }: Turn, level: string) => ({
  level: Number(level),
  words: [],
  sourceRef: `talk-${asked.zh}`,
  analysis: explained(reply),
  why: `${asked.zh} ${asked.meaning}`,
});

function replies(right: Turn, talk: Talk) {
  // The turn has to be the very object from the talk, or its own reply would join the wrong ones.
  const others = shuffled(talk.filter((turn) => turn !== right)).map(({ reply }) => reply.zh);
  // The near reply goes first so that the cut to three can't remove it: with five others, it stays
  // beside two of them. Equal replies are dropped by lettered only after the cut, which can leave
  // fewer than four choices.
  return lettered(right.reply.zh, [...(right.near ? [right.near] : []), ...others].slice(0, 3));
}

/** A question that is heard, and what one replies. */
export function heardQuestion(talk: Talk, at: number, level: string): Item {
  const turn = talk[at]!;
  const { zh, audio = '' } = turn.asked;
  return {
    ...base(turn, level),
    id: `talk-${zh}-heard`,
    type: 'listen_dialog_pick',
    rm: 'select_one',
    stem: say('heardQuestion'),
    materials: [{ kind: 'audio', refId: audio, say: zh }],
    ...replies(turn, talk),
  };
}

/** A question that is read, and what one replies. */
export function readQuestion(talk: Talk, at: number, level: string): Item {
  // The dialogues build this item once to test whether the learner knows its words and again to
  // ask it. The choices may differ between the two, which does no harm: the test ignores the
  // choices of a select_one item.
  const turn = talk[at]!;
  const { zh } = turn.asked;
  return {
    ...base(turn, level),
    id: `talk-${zh}-read`,
    type: 'read_dialog_pick',
    rm: 'select_one',
    stem: say('readQuestion'),
    materials: [{ text: zh }],
    ...replies(turn, talk),
  };
}

/** Four questions and four replies. */
export const matched = (talk: Talk, level: string): Item => {
  const options = talk.map(({ asked }, i) => ({ key: `L${i + 1}`, content: asked.zh }));
  // Replies are numbered before they are shuffled, so R2 still belongs to L2 wherever it ends up,
  // and the pairs in correct hold.
  const partners = talk.map(({ reply }, i) => ({ key: `R${i + 1}`, content: reply.zh }));
  // The talk needs at least one turn, since its first question names the item.
  return {
    id: `talk-${talk[0]!.asked.zh}-matched`,
    type: 'read_matching',
    rm: 'match',
    stem: say('matched'),
    materials: [],
    options,
    partners: shuffled(partners),
    correct: Object.fromEntries(options.map(({ key }, i) => [key, `R${i + 1}`])),
    analysis: { text: talk.map(({ asked, reply }) => `${asked.zh} ${reply.zh}`).join('\n') },
    sourceRef: `talk-${talk[0]!.asked.zh}`,
    level: Number(level),
    words: [],
  };
};

/** One's own reply, said or written, beside a possible one. */
export function ownReply(talk: Talk, at: number, level: string, spoken: boolean): Item {
  const turn = talk[at]!;
  const { asked, reply } = turn;
  // The question and its meaning are already among the materials, so why is cleared. That has to
  // come after the spread of base, which sets it.
  return {
    ...base(turn, level),
    id: `talk-${asked.zh}-own`,
    type: spoken ? 'oral_response' : 'open_response',
    rm: spoken ? 'speak' : 'open',
    stem: spoken ? say('sayReply') : say('writeReply'),
    materials: [{ text: asked.zh }, { text: asked.meaning }],
    correct: reply.zh,
    why: undefined,
  };
}
