import { isRecord } from '@/lib/device/storage';
import type { Row } from './sdk';

/** What an account's row holds of preferences: an object, or JSON text in older rows. */
export function preferencesOf(row: Row | undefined): Row {
  let stored = row?.['preferences'];
  if (typeof stored === 'string')
    try {
      stored = JSON.parse(stored);
    } catch {}
  return isRecord(stored) ? stored : {};
}
