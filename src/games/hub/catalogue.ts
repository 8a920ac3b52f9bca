/*
 * Gathers the entries of the games into one list. Most come ready from their own folders; the
 * market is made here, and its empty href gives it the status 'soon'.
 */
import market from 'texts:games.market';
import { memoryCards } from '../mini/cards/card';
import { characterRain } from '../mini/character-rain/card';
import { pictures } from '../mini/pictures/card';
import { wheel } from '../mini/wheel/card';
import { wordRain } from '../rain/card';
import { type LanguageGameRecord, listed } from './listed';

/**
 * Optional, so whoever reads it must do without a list.
 */
declare global {
  interface Window {
    KORVA_LANGUAGE_GAMES?: LanguageGameRecord[];
  }
}

/** All games, in the order of the hub. */
export const catalogue: LanguageGameRecord[] = [
  wordRain,
  memoryCards,
  wheel,
  pictures,
  characterRain,
  listed({
    id: 'market',
    branch: 'games.market',
    href: '',
    icon: '🛒',
    texts: market,
    card: { section: 2, skills: ['oral', 'listen'] },
  }),
];
