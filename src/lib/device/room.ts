/** Making room in a storage that is full. */
import type { DeviceKey, Key } from './keys';
import { errorBook, wrongAnswers } from './shared-keys.ts';
import type { Store } from './storage';

/** What can be fetched again, or done without. */
export const replaceable = {
  events: 'korva_events' as DeviceKey,
  textbook: 'korva_textbook' as DeviceKey,
  audience: 'kn_q' as DeviceKey,
  usage: 'korvaTrackQ_v1' as DeviceKey,
  pages: 'korvaPages_v1' as DeviceKey,
  wordsDue: 'korva_words_due' as DeviceKey,
};

/** Lets go of something that the learner won't miss; false when nothing is left of that kind, or the new record is itself. */
export function makeRoom(store: Store, forKey: Key): boolean {
  const first: Key[] = Object.values(replaceable);
  if (first.includes(forKey)) return false;
  const key = first.find((key) => store.getItem(key) !== null);
  if (key) store.removeItem(key);
  return !!key || dropSentMistakes(store);
}

/** The account has them, too, and the error book reads them from there. */
function dropSentMistakes(store: Store): boolean {
  const read = (key: Key): { qid?: string; synced?: boolean }[] => JSON.parse(store.getItem(key) ?? '[]');
  const sent = new Set(read(errorBook).flatMap(({ qid, synced }) => (synced ? [qid] : [])));
  for (const key of [errorBook, wrongAnswers])
    if (sent.size) store.setItem(key, JSON.stringify(read(key).filter(({ qid }) => !sent.has(qid))));
  return sent.size > 0;
}
