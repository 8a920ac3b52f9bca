import type {} from '@/cloud/cloudbase';
import type { Answer, Row, TableName, ValuesOf } from '@/cloud/sdk';
import type { DeviceKey, Key } from '@/lib/device/keys';
import { isRecord, readJson, readText, remove, type Store, writeJson } from '@/lib/device/storage';
import type { Language } from '@/lib/locale';
import { version } from './version';

/** The lesson that an answer is about. */
export type BookingContextRecord = {
  booking_id?: number | string | null;
  offer_id?: number | string | null;
  class_session?: string | null;
  role?: string | null;
};

/** What an insert answered; nothing when the row isn't stored. */
export type Kept = Answer<Row[]> | null;

/** The language of the booking form, and that of the legal pages. */
export const formLanguage = 'kn_book_lang' as DeviceKey;
export const legalLanguage = 'kn_legal_lang' as DeviceKey;

/** The language of the booking form, else of the legal pages, else the browser's if that is Chinese. */
export function widgetLanguage(store: Store | undefined, browser = navigator.language): Language {
  const chosen = readText(store, formLanguage) || readText(store, legalLanguage);
  if (!chosen) return browser.toLowerCase().startsWith('zh') ? 'zh' : 'en';
  return chosen === 'fr' || chosen === 'zh' ? chosen : 'en';
}

/** A box that stays ticked on this device, as long as its text is the same. */
export const mark = (store: Store | undefined, key: Key) => ({
  isSet(): boolean {
    const kept = readJson(store, key);
    return isRecord(kept) && kept['v'] === version && kept['ok'] === true;
  },
  set(ticked: boolean): void {
    if (ticked) writeJson(store, key, { v: version, ok: true, at: new Date().toISOString() });
    else remove(store, key);
  },
});

/** Adds a row; what can't be stored gives nothing and is not tried again. */
export async function keepRow<Name extends TableName>(table: Name, row: ValuesOf<Name>): Promise<Kept> {
  try {
    if (!window.KorvaCloud?.isConfigured()) return null;
    const answer = await (await window.KorvaCloud.init()).rdb()?.from(table).insert([row]);
    return answer && !answer.error ? answer : null;
  } catch {
    return null;
  }
}

/** When an agreement was given, or a refusal. */
export function answered(granted: boolean): Row {
  const now = new Date().toISOString();
  return { granted, granted_at: granted ? now : null, revoked_at: granted ? null : now };
}

export const noDigest = '0'.repeat(64);
