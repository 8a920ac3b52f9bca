import type { DeviceKey } from '@/lib/device/keys';
import { serverLanguage } from '@/lib/device/shared-keys';
import { browserStore, keysFrom, readText, type Store } from '@/lib/device/storage';
import { settings } from '@/lib/settings';

/** The chosen language stands here; `older` is its former place. */
export const localeKey = 'korv_ui_locale_v1' as DeviceKey;
const older = 'korva_i18n_locale' as DeviceKey;

/** Keeps the chosen language under every key that reads it: ours and those of the cloud SDK. */
export function storeLocale(code: string | undefined, store = browserStore()): void {
  if (!code || !store) return;
  try {
    for (const key of [localeKey, older, serverLanguage(settings.envId)]) store.setItem(key, code);
    for (const key of keysFrom(store, ''))
      if (key.toLowerCase().startsWith('lang_korvanest')) store.setItem(key, code);
  } catch {}
}

/** The chosen language, or an empty text. */
export const storedLocale = (store: Store | undefined = browserStore()) =>
  readText(store, localeKey) || readText(store, older);

/** The chosen language, once all its keys are in step. */
export function recallLocale(store = browserStore()): string {
  const code = storedLocale(store);
  storeLocale(code, store);
  return code;
}
