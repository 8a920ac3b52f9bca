/*
 * Fixes the picture game's names, round lengths in seconds and figures, without any modes.
 */
import type { GameSettings } from '../game';

export const settings: GameSettings<'pictures'> = {
  id: 'touche-image',
  key: 'touche',
  prefix: 'ti',
  lengths: [20, 30, 45],
  usual: 30,
  warning: 8,
  figures: { stWords: 'w', stPic: 'p', stTrans: 'tr' },
  sounds: 'end',
  ready: true,
};
