/*
 * Holds short tone sequences as plain data, one for each name in SoundName, and plays nothing
 * itself.
 */
import type { Tone } from '../../shared/tones';

export type SoundName = 'hit' | 'miss' | 'mission' | 'bad' | 'end';

/**
 * In a sound of several tones, `at` of a later tone lies before the end of the one it follows, so
 * they overlap: in hit the second begins at 0.06 while the first lasts until 0.1.
 */
export const sounds: Record<SoundName, readonly Tone[]> = {
  hit: [
    { hz: 587.33, lasts: 0.1, wave: 'triangle', peak: 0.08 },
    { hz: 880, lasts: 0.16, wave: 'sine', peak: 0.08, at: 0.06 },
  ],
  miss: [
    { hz: 220, lasts: 0.11, wave: 'sine', peak: 0.07 },
    { hz: 164.81, lasts: 0.16, wave: 'sine', peak: 0.06, at: 0.07 },
  ],
  mission: [
    { hz: 659.25, lasts: 0.09, wave: 'sine', peak: 0.045 },
    { hz: 987.77, lasts: 0.14, wave: 'sine', peak: 0.045, at: 0.06 },
  ],
  bad: [{ hz: 150, lasts: 0.07, wave: 'triangle', peak: 0.05 }],
  end: [
    { hz: 523.25, lasts: 0.11, wave: 'sine', peak: 0.06 },
    { hz: 659.25, lasts: 0.11, wave: 'sine', peak: 0.06, at: 0.08 },
    { hz: 783.99, lasts: 0.22, wave: 'sine', peak: 0.07, at: 0.16 },
  ],
};
