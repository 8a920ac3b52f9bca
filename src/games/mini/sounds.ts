/*
 * Sound effects as plain data: an entry is a list of tones, and `at` sets when a tone starts
 * within its effect, so that tones can overlap or follow each other.
 */
import type { Tone } from '../shared/tones';

const tone = (hz: number, wave: OscillatorType, lasts: number, peak: number, at: number): Tone => ({
  hz,
  wave,
  lasts,
  peak,
  at,
});

/**
 * In `spin` the gaps between ticks grow from 0.06 to 0.28.
 */
export const sounds = {
  hit: [tone(587.33, 'triangle', 0.08, 0.06, 0), tone(880, 'sine', 0.12, 0.05, 0.05)],
  combo: [
    tone(659.25, 'triangle', 0.07, 0.06, 0),
    tone(880, 'sine', 0.09, 0.05, 0.05),
    tone(1174.66, 'sine', 0.12, 0.045, 0.1),
  ],
  /** Slices that pass the pointer, slower and slower. */
  spin: [0, 0.06, 0.13, 0.22, 0.34, 0.5, 0.72, 1].map((at) => tone(440, 'triangle', 0.04, 0.03, at)),
  miss: [tone(196, 'sine', 0.1, 0.045, 0)],
  end: [
    tone(523.25, 'sine', 0.09, 0.05, 0),
    tone(659.25, 'sine', 0.09, 0.05, 0.07),
    tone(783.99, 'sine', 0.16, 0.055, 0.14),
  ],
};
