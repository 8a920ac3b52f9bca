/** Items from questions and their replies. */
import { shuffled } from '@/lib/chance';
import type { Item } from '../item';
import type { Talk } from '../texts';
import { explained, lettered } from './options';
import { say } from './texts';

const base = (talk: Talk, at: number, level: string) => ({
  level: Number(level),
  words: [],
  sourceRef: `talk-${talk[at]!.asked.zh}`,
  analysis: explained(talk[at]!.reply),
  why: `${talk[at]!.asked.zh} ${talk[at]!.asked.meaning}`,
});

const replies = (talk: Talk, at: number) =>
  lettered(
    talk[at]!.reply.zh,
    talk.map(({ reply }) => reply.zh),
  );

/** A question that is heard, and what one replies. */
export const heardQuestion = (talk: Talk, at: number, level: string): Item => ({
  ...base(talk, at, level),
  id: `talk-${talk[at]!.asked.zh}-heard`,
  type: 'listen_dialog_pick',
  rm: 'select_one',
  stem: say('heardQuestion'),
  materials: [{ kind: 'audio', refId: '', say: talk[at]!.asked.zh }],
  ...replies(talk, at),
});

/** The same, read. */
export const readQuestion = (talk: Talk, at: number, level: string): Item => ({
  ...base(talk, at, level),
  id: `talk-${talk[at]!.asked.zh}-read`,
  type: 'read_dialog_pick',
  rm: 'select_one',
  stem: say('readQuestion'),
  materials: [{ text: talk[at]!.asked.zh }],
  ...replies(talk, at),
});

/** Four questions and four replies. */
export const matched = (talk: Talk, level: string): Item => {
  const options = talk.map(({ asked }, i) => ({ key: `L${i + 1}`, content: asked.zh }));
  const partners = talk.map(({ reply }, i) => ({ key: `R${i + 1}`, content: reply.zh }));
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
export const ownReply = (talk: Talk, at: number, level: string, spoken: boolean): Item => ({
  ...base(talk, at, level),
  id: `talk-${talk[at]!.asked.zh}-own`,
  type: spoken ? 'oral_response' : 'open_response',
  rm: spoken ? 'speak' : 'open',
  stem: spoken ? say('sayReply') : say('writeReply'),
  materials: [{ text: talk[at]!.asked.zh }, { text: talk[at]!.asked.meaning }],
  correct: talk[at]!.reply.zh,
  why: undefined,
});
