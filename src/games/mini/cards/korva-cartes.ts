/*
 * Narrows the running game to what other scripts of the page may use, handing out the live data
 * and state, not copies.
 */
import type { startGame } from '../frame';

type Game = ReturnType<typeof startGame>;

/** The memory cards of the page, for its other scripts. */
export const cardsPage = ({ data, prefs, state, t, best, loaded, selectLevel, choose, setLang }: Game) => ({
  version: '20261125b',
  data,
  prefs,
  state,
  t,
  best,
  loaded,
  selectLevel,
  // Whatever isn't "pairs" becomes memory mode.
  setMode: (mode: string) => choose({ mode: mode === 'pairs' ? 'pairs' : 'memory' }),
  // 30 and 60 are taken as they are; 20, 50 or 90 all become 45.
  setSeconds: (seconds: number) => choose({ seconds: [30, 60].includes(seconds) ? seconds : 45 }),
  setLang,
});

declare global {
  interface Window {
    KorvaCartes?: ReturnType<typeof cardsPage>;
  }
}
