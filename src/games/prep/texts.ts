/*
 * Looks up the window's own phrases and picks the language of texts that a game supplies.
 */
import texts from 'texts:games.prep';
import { phrases } from '@/i18n/phrases';
import { currentLocale } from '@/i18n/t';
import type { games } from '../texts/prep.json';
import type { GameText } from './contract';

export type Key = keyof (typeof games)['prep'];
export const say = phrases<Record<Key, string>>(texts);

/** A text that a game brings along, in the reader's language. */
export function ownText(text: GameText | string | undefined): string {
  if (typeof text !== 'object') return text ?? '';
  const name = { fr: 'fr', en: 'en', 'zh-CN': 'zh' } as const;
  // `||` lets an empty translation fall back to French as well.
  return text[name[currentLocale()]] || text.fr || '';
}
