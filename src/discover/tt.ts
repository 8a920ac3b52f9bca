import { t } from '@/i18n/t';
import type { TextKey } from '@/lib/text-key';

/** The text of a key in the reader's language, else the caller's own Chinese one. */
export const tt = (key: string, fallback: string): string => t(key as TextKey, fallback);

/** A text with its key, or one that is the same in every language. */
export type Text = { key: string; chinese: string } | string;

export const say = (text: Text): string => (typeof text === 'string' ? text : tt(text.key, text.chinese));
