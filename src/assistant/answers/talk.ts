import { type Dice, pick } from '@/lib/chance';
import { bare } from '@/lib/text';
import type { TeacherMode } from '../router';

/** What the teacher says, with its meaning in French and English for whoever asks. */
export type Line = readonly [zh: string, fr: string, en: string];
export type Foreign = 'fr' | 'en';
export type Meaning = Record<Foreign, string>;

/** A message as it was understood. */
export type Heard = {
  text: string;
  /** The Chinese of it, also where it came in pinyin; empty for another language. */
  zh: string;
  fromPinyin: boolean;
};

/** What is remembered of a talk from turn to turn. */
export type Memory = {
  /** What the last question was about, and what its subject needs to judge the answer. */
  pending?: { subject: string; state: unknown; mode?: TeacherMode };
  /** The teacher's last lines, and what one could answer. */
  last?: { lines: Line[]; hint?: string };
  /** What the teacher has said by the way since then. */
  aside?: Line[];
  /** Why the last mistake was one. */
  why?: Meaning;
  /** What has come up already, the latest at the end: jokes, sentences, questions. */
  seen: string[];
  name?: string;
  /** The learner's last sentences. */
  said?: string[];
  /** Whoever can't read characters gets pinyin from then on. */
  pinyin?: boolean;
  /** What the learner has just said in French or English. */
  abroad?: string;
  /** The last turn was said by the way, and has come back to the question already. */
  strayed?: boolean;
  /** 1 to 6, as the learner's words tell. */
  level: number;
};

export type Talk = {
  heard: Heard;
  memory: Memory;
  /** The learner's own language. */
  language: Foreign;
  dice: Dice;
  /** In a call every line is listened to. */
  brief: boolean;
  /** 我会哭 is no grief to whoever laughs. */
  laughs?: boolean;
  /** What a picture shows that the learner has just sent. */
  caption?: string;
};

export type Reply<State = unknown> = {
  lines: Line[];
  hint?: string;
  /** Given when an answer is awaited. */
  state?: State;
  /** Said by the way: what was asked before still waits for its answer. */
  aside?: true;
  /** The subject is done, and the talk goes on with a question. */
  goOn?: true;
  seen?: string[];
  why?: Meaning;
} & Partial<Pick<Memory, 'name' | 'level'>>;

/** One thing to talk about or to practise. */
export type Subject<State = unknown> = {
  /** What asks for it, whatever was talked about before. */
  asked?: RegExp;
  /** What asks for it in French or English, without accents and capitals. */
  askedAbroad?: RegExp;
  open(talk: Talk): Reply<State>;
  /** Whether a message is what was waited for, even if it could ask for something, too. */
  expects?(state: State, said: string): boolean;
  /** Takes the answer that was awaited, or leaves it to others. */
  hear?(talk: Talk, state: State): Reply<State> | undefined;
};

/** Keeps the subject's own type of state to itself. */
export const subject = <State>(one: Subject<State>): Subject => one as Subject;

/** Something that hasn't come up yet, or not for the longest time. */
export function fresh<T extends { id: string }>(list: readonly T[], { memory, dice }: Talk): T {
  const unseen = list.filter(({ id }) => !memory.seen.includes(id));
  if (unseen.length) return pick(unseen, dice)!;
  return [...list].sort((a, b) => memory.seen.lastIndexOf(a.id) - memory.seen.lastIndexOf(b.id))[0]!;
}

export const any = <T>(some: readonly T[], { dice }: Talk): T => pick(some, dice)!;

/** Whether most of a sentence is there. */
export function resembles(said: string, sentence: string): boolean {
  const wanted = [...bare(sentence)];
  return wanted.filter((sign) => said.includes(sign)).length > wanted.length / 2;
}

/** An exercise waits for one answer, a talk for any. */
export const isChatting = ({ memory: { pending } }: Talk): boolean =>
  !pending || /^(?:chat|hello|chosen|words|newWords)$/.test(pending.subject);

/** The question that still waits. */
export function lastQuestion({ memory: { pending, last } }: Talk): Line[] {
  if (!pending || !last) return [];
  const asked = last.lines.findLast(([zh]) => !zh.startsWith('你可以说'));
  return asked ? [asked] : [];
}

/** After a word by the way an exercise comes back to its question. In a talk nobody is asked the same twice. */
export const openQuestion = (talk: Talk): Line[] =>
  talk.memory.strayed || isChatting(talk) ? [] : lastQuestion(talk);

/** Said by the way: what was asked before still waits for its answer, or else a question follows. */
export const byTheWay = (talk: Talk, lines: Line[]): Reply =>
  talk.memory.pending ? { lines: [...lines, ...openQuestion(talk)], aside: true } : { lines, goOn: true };
