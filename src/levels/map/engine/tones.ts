/**
 * Plays the short sounds for taps and for right and wrong answers, each an oscillator fading
 * through its own gain. All of them share one audio context, made at the first tone.
 */
export type Wave = OscillatorType;

/** Short fading tones. Where no sound can be made, there is silence. */
export function tones(create: () => AudioContext = () => new AudioContext()) {
  let context: AudioContext | undefined;

  function playTone(frequency: number, duration?: number, wave?: Wave, volume?: number): void {
    try {
      // A failure here or below is swallowed, and as `context` then stays unset, the next tone
      // tries again.
      context ??= create();
      // Browsers hold a context that was made before the first tap.
      void context.resume?.().catch(() => undefined);
      const start = context.currentTime;
      // With `||`, a duration of 0 also becomes 0.2 seconds; `wave` and `volume` fall back in the
      // same way.
      const end = start + (duration || 0.2);
      const oscillator = context.createOscillator();
      const gain = context.createGain();
      oscillator.type = wave || 'sine';
      oscillator.frequency.value = frequency;
      gain.gain.setValueAtTime(volume || 0.1, start);
      // An exponential ramp can't reach zero, so it ends at 0.001.
      gain.gain.exponentialRampToValueAtTime(0.001, end);
      oscillator.connect(gain).connect(context.destination);
      oscillator.start(start);
      oscillator.stop(end);
    } catch {}
  }

  return {
    playTone,
    // The higher second tone starts after 90 ms, while the first, 120 ms long, is still fading.
    sndRight(): void {
      playTone(660, 0.12, 'sine', 0.12);
      setTimeout(playTone, 90, 880, 0.16, 'sine', 0.1);
    },
    sndWrong(): void {
      playTone(220, 0.2, 'triangle', 0.12);
      setTimeout(playTone, 110, 180, 0.25, 'triangle', 0.1);
    },
    sndClick: (): void => playTone(440, 0.08, 'square', 0.04),
  };
}
