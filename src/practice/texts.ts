/** What sets are made of beside words and single sentences, in the reader's language. */
import type { Parts } from '@/questions/explained';

/** The unit of its level's learning path that something is about. They count from 0. */
type OfUnit = { unit?: number };

/** Four questions with their replies. Each reply answers one of them only; `near` is about the same as its question. */
export type Talk = (OfUnit & { asked: Parts; reply: Parts; near?: string })[];

export type StoryQuestion = {
  asked: Parts;
  /** The right one first. */
  options: string[];
  why: string;
};
export type Story = OfUnit & {
  id: string;
  title: Parts;
  lines: Parts[];
  /** The recording of the whole text. */
  audio?: string;
  questions: StoryQuestion[];
};

/** The name of a picture's file, and what it shows, for learners who can't see it. */
export type Seen = { name: string; seen?: string };

export type Picture = Seen & {
  /** What one can say about it. */
  said: Parts;
  /** What is said would be no exercise at this level. */
  isEasy?: boolean;
  /** Pictures that surely show something else. */
  others: Seen[];
};

export type Idiom = Parts & { sentence: Parts };
