/** How fast the rain is and how much of it falls at a time. Lengths are in pixels, times in seconds. */
import type { GameLevel } from '../../shared/level';

const levelSpeed: Record<GameLevel, number> = {
  '1': 1,
  '2': 1.05,
  '3': 1.12,
  '4': 1.18,
  '5': 1.24,
  '6': 1.3,
  '7-9': 1.38,
};

type Run = { speed: number; level: GameLevel; elapsed: number; hits: number };

/** It grows with the time and with every hit, up to a bit more than twice the speed of the beginning. */
export const speedFactor = ({ speed, level, elapsed, hits }: Run): number =>
  speed * levelSpeed[level] * Math.min(2.2, 1 + elapsed / 180 + 0.02 * hits);

type Stage = { width: number; height: number };

const isNarrow = ({ width }: Stage) => width < 520;

/** Pixels in a second at factor 1. */
export const fallSpeed = (stage: Stage): number =>
  Math.max(22, (stage.height - 56) / (isNarrow(stage) ? 13 : 10));

export const mostItems = (stage: Stage, level: GameLevel, listening: boolean): number =>
  (isNarrow(stage) ? 4 : 7) + Number(Number.parseInt(level, 10) > 2) + Number(listening);

export const timeBetweenFillers = (factor: number, listening: boolean): number =>
  (listening ? 1.35 : 1.9) / factor;

/** However high the panel is, there is as much time to answer as if the item fell so far. */
export const leastFall = 150;

/** How much longer than usual something falls that is new to the learner. */
export const timeToRead = ({ reading }: { reading?: string | undefined }): number => (reading ? 1.5 : 1);

/** A display that stalled doesn't make the words jump. */
export const longestStep = 0.05;
export const firstFiller = 0.8;
export const firstGold = 1.2;
export const afterAnswer = 0.6;
export const afterDrop = 0.3;
/** A mission ends with the item that is settled after so many items or seconds. */
export const itemsInMission = 3;
export const secondsInMission = 25;
