/** Short recordings, recognised by the web route for speech. Silence is never sent. */
import { endpoint } from '@/cloud/endpoints';
import { recordSound, release } from '@/lib/speech/recording';
import { transcribe } from '../../../shared/transcribe';
import type { EngineDefRecord, EngineHandlersRecord, MicReason } from '../../contract';
import { asksFor } from './asked';

/**
 * In ms, the length of one recording.
 */
const segment = 2400;
const silence = 0.015;
const mostAtOnce = 3;
const mostFailures = 3;

function refusal(error: unknown): MicReason {
  const { name } = error as DOMException;
  if (name === 'NotAllowedError' || name === 'SecurityError') return 'denied';
  return name === 'NotFoundError' || name === 'OverconstrainedError' ? 'nomic' : 'silent';
}

/** How loud the microphone is now, from 0 to 1. Without an analyser everything counts as loud. */
function loudness(microphone: MediaStream): { level(): number; close(): void } {
  try {
    const graph = new AudioContext();
    const analyser = new AnalyserNode(graph, { fftSize: 1024 });
    graph.createMediaStreamSource(microphone).connect(analyser);
    const samples = new Float32Array(analyser.fftSize);
    return {
      level() {
        analyser.getFloatTimeDomainData(samples);
        // The root mean square of the samples. A steady amplitude of 0.02 gives 0.02, which is
        // above the limit for silence; 0.01 stays below it.
        return Math.sqrt(samples.reduce((sum, sample) => sum + sample * sample, 0) / samples.length);
      },
      close: () => void graph.close(),
    };
  } catch {
    return { level: () => 1, close() {} };
  }
}

export function tencent(): EngineDefRecord {
  let stop = () => {};

  async function run({ text, started, fail }: EngineHandlersRecord): Promise<void> {
    let isRunning = true;
    let inFlight = 0;
    let failures = 0;
    // Stays empty until the microphone is open. A stop while the browser still asks for permission
    // only clears isRunning, and the check after the wait then releases the stream.
    let end = () => {};
    stop = () => {
      if (isRunning) end();
      isRunning = false;
    };
    const give = (reason: MicReason) => {
      // Only the first reason gets through, and none after a stop. The microphone and the timers
      // are given back before fail runs.
      if (!isRunning) return;
      stop();
      fail(reason);
    };

    let microphone: MediaStream;
    try {
      const audio = { echoCancellation: true, noiseSuppression: true };
      microphone = await navigator.mediaDevices.getUserMedia({ audio });
    } catch (error) {
      return give(refusal(error));
    }
    if (!isRunning) return release(microphone);
    const { level, close } = loudness(microphone);
    let recorder: MediaRecorder | undefined;
    let timer = 0;
    let meter = 0;
    end = () => {
      clearTimeout(timer);
      clearInterval(meter);
      if (recorder?.state === 'recording') recorder.stop();
      release(microphone);
      close();
    };
    started();

    async function send(recording: Blob): Promise<void> {
      inFlight++;
      try {
        const heard = await transcribe(recording);
        // Failures count in a row: two failures, an answer and two more failures don't end the
        // run, but three without an answer between them do.
        failures = 0;
        if (heard && isRunning) text(heard, true);
      } catch {
        if (++failures >= mostFailures) give('network');
      } finally {
        inFlight--;
      }
    }

    function record() {
      // Belongs to this recording alone. The callback below closes over it, and the next recording
      // starts again from 0.
      let peak = 0;
      try {
        recorder = recordSound(microphone, (sound) => {
          if (!isRunning) return;
          // A recording goes out if it was loud enough at least once, isn't empty and fewer than
          // three others are on their way. Otherwise it is dropped, not kept for later, and the
          // next recording starts either way.
          if (peak >= silence && sound.size && inFlight < mostAtOnce) void send(sound);
          record();
        });
      } catch {
        return give('none');
      }
      // The meter of the recording before would go on raising a peak that nobody reads any more.
      clearInterval(meter);
      meter = window.setInterval(() => {
        // Measured every 80 ms, so about 30 times in a recording of 2400 ms. A short word between
        // two pauses still lifts the peak.
        peak = Math.max(peak, level());
      }, 80);
      timer = window.setTimeout(() => recorder?.stop(), segment);
    }
    record();
  }

  return {
    available: () =>
      !!endpoint('asr') &&
      'MediaRecorder' in window &&
      !!navigator.mediaDevices?.getUserMedia &&
      'AudioContext' in window &&
      'OfflineAudioContext' in window &&
      !asksFor('webspeech'),
    start: (handlers) => void run(handlers),
    stop: () => stop(),
  };
}
