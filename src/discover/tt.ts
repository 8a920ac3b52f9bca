import { t } from '@/i18n/t';
import type { TextKey } from '@/lib/text-key';

/** The text of a key in the reader's language, else the caller's own Chinese one. */
export const tt = (key: TextKey, fallback: string): string => t(key, fallback);

export type Keyed = { key: TextKey; chinese: string };
/** A text with its key, or one that is the same in every language. */
export type Text = Keyed | string;

/** The texts of a branch whose names are counted, such as `para1`. `chinese` has the whole branch. */
export const counted =
  (branch: string, chinese: Record<string, string>) =>
  (name: string): Keyed => ({ key: `${branch}.${name}` as TextKey, chinese: chinese[name]! });

export const say = (text: Text): string => (typeof text === 'string' ? text : tt(text.key, text.chinese));
