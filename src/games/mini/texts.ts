/*
 * Turns a dotted key into a text of the current language, or an empty string where neither source
 * has it. `locale` is asked at each lookup, so a change of language needs no new function.
 */
import shared from 'texts:games.mini';
import { isRecord } from '@/lib/device/storage';
import type { Locale } from '@/lib/locale';
import { fill } from '@/lib/text';
import type { GameTexts } from './game';

/**
 * Inherited names such as `constructor` aren't found, and a key that ends on a group of texts
 * counts as missing.
 */
const find = (texts: unknown, key: string): string | undefined => {
  const found = key
    .split('.')
    .reduce((at: unknown, name) => (isRecord(at) && Object.hasOwn(at, name) ? at[name] : undefined), texts);
  return typeof found === 'string' ? found : undefined;
};

/** Looks up the texts of a game, then those of the frame. */
export const textsOf =
  (own: GameTexts, locale: () => Locale) =>
  (key: string, values?: Record<string, unknown>): string =>
    fill(find(own[locale()], key) ?? find(shared[locale()], key) ?? '', values);
