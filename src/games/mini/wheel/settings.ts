/*
 * The fixed facts of the game: its modes, round lengths in seconds and the counts it shows.
 */
import type { GameSettings } from '../game';

export const settings: GameSettings<'wheel'> = {
  id: 'roue-eclair',
  key: 'roue',
  prefix: 're',
  modes: { anagram: 'anagram', wheel: 'wheel', bolt: 'bolt' },
  lengths: [30, 45, 60],
  usual: 45,
  warning: 10,
  figures: { stWords: 'w', stTrans: 'tr', stAudio: 'au' },
  sounds: 'all',
};
