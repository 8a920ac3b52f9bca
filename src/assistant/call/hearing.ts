/** When a turn of listening ends, judged by how loud it is; times are milliseconds. */

/** Louder than a quiet room; 1 is as loud as it gets. */
const voice = 0.022;
const pause = 1100;
const patience = 6000;
/** Recognition takes no longer recordings. */
export const longest = 9000;

export type Hearing = { startedAt: number; loudAt?: number };

/** Notes how loud it is now, and tells whether the learner has finished or hasn't begun for long. */
export function hear(hearing: Hearing, level: number, now: number): 'finished' | 'silent' | undefined {
  if (level > voice) hearing.loudAt = now;
  const { startedAt, loudAt } = hearing;
  if (now - startedAt > longest || (loudAt !== undefined && now - loudAt > pause)) return 'finished';
  return loudAt === undefined && now - startedAt > patience ? 'silent' : undefined;
}
