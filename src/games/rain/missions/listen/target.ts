import { type Dice, pick } from '@/lib/chance';
import type { RainItemRecord } from '../../contract';

type Choice = {
  fillers: RainItemRecord[];
  height: number;
  /** Seconds since the mission began. */
  since: number;
  /** A Chinese voice can say whatever has no recording. */
  hasVoice: boolean;
  hasRecording(item: RainItemRecord): boolean;
};

/** Chooses what to listen for, high enough to be found in time. At first it waits until there is a choice. */
export function targetOf(
  { fillers, height, since, hasVoice, hasRecording }: Choice,
  dice: Dice = Math.random,
): RainItemRecord | undefined {
  const above = (share: number) => fillers.filter(({ y }) => y <= share * height);
  let pool = above(0.56);
  if (pool.length < 2 && since < 1.2) return undefined;
  if (!pool.length) pool = above(0.72);
  const recorded = hasVoice ? [] : pool.filter(hasRecording);
  return pick(recorded.length ? recorded : pool, dice);
}
