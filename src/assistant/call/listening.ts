import { type Recording, record } from '../voice/recording';
import { type Hearing, hear, longest } from './hearing';

/** Stopped, it hands over what it heard; dropped, nothing. */
export type Ears = { stop(): void; drop(): void };

type Listener = {
  begun(): void;
  refused(): void;
  /** How loud it is, ten times a second. */
  level(level: number): void;
  /** Nobody has said anything for a while. */
  silent(): void;
  /** The recording, unless there was no voice in it. */
  ended(sound?: Blob): void;
};

/** Measures how loud the microphone is until `stop` is called, which tells whether it could. */
function meter(microphone: MediaStream, onLevel: (level: number) => void): { stop(): boolean } {
  const graph = new AudioContext();
  const analyser = graph.createAnalyser();
  analyser.fftSize = 1024;
  graph.createMediaStreamSource(microphone).connect(analyser);
  const bytes = new Uint8Array(analyser.fftSize);
  const timer = setInterval(() => {
    if (graph.state === 'suspended') void graph.resume();
    analyser.getByteTimeDomainData(bytes);
    onLevel(Math.sqrt(bytes.reduce((sum, byte) => sum + ((byte - 128) / 128) ** 2, 0) / bytes.length));
  }, 100);
  return {
    stop() {
      clearInterval(timer);
      const worked = graph.state === 'running';
      void graph.close();
      return worked;
    },
  };
}

/** Listens until the learner pauses. */
export function listen(to: Listener): Ears {
  let dropped = false;
  let recording: Recording | undefined;
  let measuring: ReturnType<typeof meter> | undefined;
  let cap = 0;
  const hearing: Hearing = { startedAt: 0 };

  const ended = (sound: Blob) => {
    clearTimeout(cap);
    // What can't be measured may be speech.
    const measured = measuring?.stop() ?? false;
    if (!dropped) to.ended(sound.size && (hearing.loudAt || !measured) ? sound : undefined);
  };

  const begin = (begun?: Recording) => {
    if (!begun) return;
    recording = begun;
    if (dropped) return begun.stop();
    hearing.startedAt = performance.now();
    try {
      measuring = meter(begun.microphone, (level) => {
        to.level(level);
        const heard = hear(hearing, level, performance.now());
        if (heard === 'finished') begun.stop();
        else if (heard) to.silent();
      });
    } catch {
      cap = window.setTimeout(begun.stop, longest);
    }
    to.begun();
  };

  const clear = { echoCancellation: true, noiseSuppression: true, channelCount: 1 };
  record(ended, clear, () => !dropped).then(begin, () => dropped || to.refused());
  return {
    stop: () => recording?.stop(),
    drop() {
      dropped = true;
      recording?.stop();
    },
  };
}
