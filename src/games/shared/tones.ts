/** The short sounds of the games, made on the spot. */

/** `at` is when it begins; all times are in seconds. */
export type Tone = { hz: number; wave: OscillatorType; lasts: number; peak?: number; at?: number };

const silent = 0.0001;

/** Plays the tones of one page, as long as the learner wants any. */
export function tones<Name extends string>(sounds: Record<Name, readonly Tone[]>, wanted: () => boolean) {
  let graph: AudioContext | undefined;

  function sound({ hz, wave, lasts, peak = 0.06, at = 0 }: Tone, { currentTime, destination }: AudioContext) {
    const start = currentTime + at;
    const oscillator = new OscillatorNode(graph!, { type: wave, frequency: hz });
    const volume = new GainNode(graph!, { gain: silent });
    volume.gain.setValueAtTime(silent, start);
    volume.gain.exponentialRampToValueAtTime(peak, start + 0.012);
    volume.gain.exponentialRampToValueAtTime(silent, start + lasts);
    oscillator.connect(volume).connect(destination);
    oscillator.start(start);
    oscillator.stop(start + lasts + 0.02);
  }

  return {
    /** Browsers allow sound only from a press; call this in one. */
    unlock(): void {
      if (!wanted()) return;
      try {
        graph ??= new AudioContext();
        if (graph.state !== 'running') graph.resume().catch(() => {});
      } catch {}
    },
    play(name: Name): void {
      if (!wanted() || graph?.state !== 'running') return;
      for (const tone of sounds[name]) sound(tone, graph);
    },
  };
}
