/** Making room in a storage that is full. */

type Full = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;

/** What can be fetched again, or done without. */
const replaceable = ['korva_events', 'korva_textbook', 'kn_q', 'korvaTrackQ_v1', 'korvaPages_v1'];

const book = 'korv_error_book_v2';
const shown = 'korv_err_auto';

/** Lets go of something that the learner won't miss; false when nothing is left of that kind, or the new record is itself. */
export function makeRoom(store: Full, forKey: string): boolean {
  if (replaceable.includes(forKey)) return false;
  const key = replaceable.find((key) => store.getItem(key) !== null);
  if (key) store.removeItem(key);
  return !!key || dropSentMistakes(store);
}

/** The account has them, too, and the error book reads them from there. */
function dropSentMistakes(store: Full): boolean {
  const read = (key: string): { qid?: string; synced?: boolean }[] => JSON.parse(store.getItem(key) ?? '[]');
  const sent = new Set(read(book).flatMap(({ qid, synced }) => (synced ? [qid] : [])));
  for (const key of [book, shown])
    if (sent.size) store.setItem(key, JSON.stringify(read(key).filter(({ qid }) => !sent.has(qid))));
  return sent.size > 0;
}
