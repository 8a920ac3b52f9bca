/** What somebody who takes the lessons plays with. The games take it from their address, as they do from a lesson’s links. */
import { shuffled } from '@/lib/chance';
import type { Store } from '@/lib/device/storage';
import { metAt, wordsMetAt } from '@/lib/progress/met';
import type { GameLevel } from '../shared/level';

/** With fewer words, those that come next in the course join in. */
const least = 12;
/** An address with more of them is too long for some servers. */
const most = 100;

/** The words of a level that the learner has met; none for who plays with the whole level. */
export async function ownWords(level: GameLevel, store: Store | undefined): Promise<string[]> {
  const number = level.charAt(0);
  const { byLessons, ahead } = await metAt(number, store);
  if (!byLessons || !ahead.length) return [];
  const known = shuffled([...(await wordsMetAt(number, store))]).slice(0, most);
  return [...known, ...ahead.slice(0, Math.max(0, least - known.length))];
}
