import type { fakeQuestion } from '../fake-question';
import type { RawAnswer } from '../record';

/**
 * A question in a form that papers use, and answers to it. Each type has a list of them in its folder; pages and server are
 * asked all of them.
 */
export type Case = Parameters<typeof fakeQuestion>[0] & {
  right: RawAnswer[];
  /** Empty answers are wrong everywhere, and don't stand here. */
  wrong: RawAnswer[];
  /** These wait for a person. */
  pending?: RawAnswer[];
  /** The right answer as one reads it. */
  reads: string;
};
