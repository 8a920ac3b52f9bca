/*
 * Gives the path's screens their texts, with keys checked by type.
 */
import texts from 'texts:games.path';
import { phrases } from '@/i18n/phrases';
import type { games } from '../texts/path.json';

export const say = phrases<Record<keyof (typeof games)['path'], string>>(texts);
