/*
 * Tells the shared frame how the character rain runs: each round waits behind a window first, and
 * sound is kept for the end.
 */
import type { GameSettings } from '../game';

export const settings: GameSettings<'characters'> = {
  id: 'hanzi-pluie',
  key: 'hanzi_pluie',
  prefix: 'hz',
  lengths: [30, 45, 60],
  usual: 45,
  warning: 10,
  figures: { stChars: 'c', stPlay: 'p', stWords: 'w' },
  listsOnly: true,
  sounds: 'end',
  ready: true,
};
