import { t } from '@/i18n/t';
import type { TextKey } from '@/lib/text-key';

/** The text of a key in the reader's language, else the caller's own Chinese one. */
export const tt = (key: string, fallback: string): string => t(key as TextKey, fallback);
