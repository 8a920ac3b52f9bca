/*
 * Tells the shared frame how the memory cards run: four mode names lead to two modes, and answers
 * are heard as well as the end.
 */
import type { GameSettings } from '../game';

export const settings: GameSettings<'cards'> = {
  id: 'cartes-paires',
  key: 'cartes',
  prefix: 'cp',
  modes: { memory: 'memory', cards: 'memory', pairs: 'pairs', match: 'pairs' },
  lengths: [30, 45, 60],
  usual: 45,
  warning: 10,
  figures: { stWords: 'w', stTrans: 'tr', stAudio: 'au' },
  sounds: 'all',
};
