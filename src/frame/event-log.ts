import { replaceable } from '@/lib/device/room';
import { readList, type Store, safeStore, writeJson } from '@/lib/device/storage';

const key = replaceable.events;
const limit = 2000;

/** Keeps the last events of all pages on this device. */
export function eventLog(store: Store | undefined = safeStore()): LogEvent {
  return (event, props) => {
    const entry = { ts: Date.now(), path: location.pathname, event: String(event ?? ''), props: props ?? {} };
    writeJson(store, key, [...readList(store, key), entry].slice(-limit));
  };
}
