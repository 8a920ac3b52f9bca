import type { ComponentChild } from 'preact';
import type { Readings } from '@/lib/speech/match';
import type { RawAnswer } from '@/questions/record';
import type { Item } from '../item';

export type WayProps = {
  item: Item;
  answer: RawAnswer;
  /** What is chosen and waits for its partner. */
  held?: string;
  /** The answer is judged: it shows what was right in it, and can't be changed any more. */
  judged: boolean;
  /** The verdict, if it is. */
  right?: boolean | null;
  set(answer: RawAnswer, held?: string): void;
};

/** A way in which the runner lets learners answer. */
export type AnswerWay = {
  /** Nothing is asked: the learner looks, listens and goes on. */
  onlyShows?: boolean;
  /** An answer counts as soon as it is complete; otherwise the learner says when. */
  isInstant?: boolean;
  /** The learner compares the answer with a model. */
  isOpen?: boolean;
  /** It takes more than a choice, so the learner may say that he doesn't know. */
  takesWork?: boolean;
  isComplete(answer: RawAnswer, item: Item, readings: Readings): boolean;
  /** Null where only the learner can tell, beside a model: such answers don't count. */
  judge(answer: RawAnswer, item: Item, readings: Readings): boolean | null;
  /** The words that were missed, where it isn't all of them. */
  missed?(answer: RawAnswer, item: Item): string[];
  View(props: WayProps): ComponentChild;
};
