/** Series that were left in the middle, one for each page and what its address asks for. */

import { dayKey } from '@/lib/day';
import type { LearnerKey } from '@/lib/device/keys';
import { keysFrom, readRecord, remove, type Store, writeJson } from '@/lib/device/storage';
import { restored, type Series } from './series';

const keyOf = (series: string) => `korv_practice_${series}` as LearnerKey<'later'>;
/** Nobody goes on with an older one. */
const longest = 14 * 86_400_000;
/** What these ask depends on the words that are due, and others are the next day. */
const ofOneDay = ['vocab-center', 'flash-practice', 'memory-practice'];

export function keptSeries(page: string, address: URLSearchParams, store: Store | undefined, now = Date.now) {
  const query = [...address].filter(([name]) => name !== 'v' && name !== 'from').sort();
  const key = keyOf([page, ...query.map(([, value]) => value)].join(' '));
  return {
    read(): Series | undefined {
      for (const other of keysFrom(store, keyOf('')))
        if (!(Number(readRecord(store, other)['savedAt']) > now() - longest)) remove(store, other);
      const record = readRecord(store, key);
      const isFromToday = dayKey(new Date(Number(record['savedAt']))) === dayKey(new Date(now()));
      return isFromToday || !ofOneDay.includes(page) ? restored(record) : undefined;
    },
    keep: (series: Series): boolean => writeJson(store, key, { ...series, savedAt: now() }),
    drop: (): void => remove(store, key),
  };
}
