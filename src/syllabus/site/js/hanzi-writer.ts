/** Draws characters stroke by stroke, for every page that shows or asks how to write them. */
import HanziWriter from 'hanzi-writer';

declare global {
  interface Window {
    HanziWriter?: typeof HanziWriter;
  }
}

window.HanziWriter = HanziWriter;
