/** The wheel: up to eight words on equal slices, clockwise from the top, where the pointer is. */
import type { GameWord } from '../words';

export type Wheel = {
  words: GameWord[];
  /** How far it is turned, in degrees. */
  rot: number;
  spinning: boolean;
  /** The slice on which it has landed, or −1. */
  index: number;
};

export const mostSlices = 8;

/** The middle of a slice, in degrees from the top. */
export const middleOf = (index: number, slices: number): number => ((index + 0.5) * 360) / slices;

const wholeTurns = 5;

/** Turns forward until the middle of the slice stands under the pointer; learners who prefer little motion see no whole turns. */
export function landingRotation(current: number, index: number, slices: number, calm = false): number {
  const ahead = (((360 - middleOf(index, slices) - current) % 360) + 360) % 360;
  return current + ahead + (calm ? 0 : wholeTurns * 360);
}
