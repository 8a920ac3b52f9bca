import * as sharedKeys from '@/lib/device/shared-keys';
import { readText, type Store, writeText } from '@/lib/device/storage';
import { ownLevel, setLevel } from '@/lib/progress/own-level';

/** What a centre screen reads of its frame. */
export type ShellState = {
  /** How long to practise. */
  trainMinutes: number;
  /** "1" to "7"; "7" stands for the band 7–9. */
  trainLevel: string;
  /** Texts and questions are read aloud by themselves. */
  autoRead: boolean;
  /** The learner has pressed the gate, so the browser lets the page speak. */
  audioUnlocked: boolean;
  data: unknown;
  currentIndex: number;
  score: number;
  startTime: number | null;
};

export const lengthKey = sharedKeys.trainMinutes;
export const lengths = [10, 30, 50];
export const levels = ['1', '2', '3', '4', '5', '6'];

const trainMinutes = (store: Store | undefined): number =>
  Number.parseInt(readText(store, lengthKey), 10) || lengths[0]!;

export const trainLevel = (store: Store | undefined): string => ownLevel(store) || '1';

export const startState = (store: Store | undefined): ShellState => ({
  trainMinutes: trainMinutes(store),
  trainLevel: trainLevel(store),
  autoRead: true,
  audioUnlocked: false,
  data: null,
  currentIndex: 0,
  score: 0,
  startTime: null,
});

export function chooseLength(state: ShellState, minutes: number, store: Store | undefined): void {
  state.trainMinutes = minutes;
  writeText(store, lengthKey, String(minutes));
}

export function chooseLevel(state: ShellState, level: string, store: Store | undefined): void {
  state.trainLevel = level;
  setLevel(store, level);
}
