import type { startGame } from '../frame';
import type { Board } from './game';
import { type FallingChar, toneless } from './rules';

type Game = ReturnType<typeof startGame<Board, FallingChar, 'characters'>>;

/** The character rain of the page, for its other scripts. */
export const characterRainPage = ({ data, prefs, state, loaded, selectLevel, setLang }: Game) => ({
  data: Object.defineProperty(data, 'chars', { get: () => data.words }) as typeof data & {
    chars: FallingChar[];
  },
  prefs,
  state,
  toneless,
  /** Whoever chooses before the characters have arrived gets the chosen level, too. */
  selectLevel: (level: unknown): void => {
    if (data.ready) selectLevel(level);
    else loaded.then(() => selectLevel(level));
  },
  setLang,
});

declare global {
  interface Window {
    KorvaHanziPluie?: ReturnType<typeof characterRainPage>;
  }
}
