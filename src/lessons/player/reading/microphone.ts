/** Takes one spoken attempt at a time: with the browser's recogniser, else as a recording. */
import { recogniserOf } from '@/lib/speech/recogniser';
import { recordSound, release } from '@/lib/speech/recording';

export type Attempt = {
  /** Somebody who reads several sentences pauses between them; this tells when all has been said. */
  isWhole(said: string): boolean;
  heard(said: string): void;
  recorded(recording: Blob): void;
  failed(why: 'start' | 'silence' | 'error' | 'refused' | 'missing'): void;
  /** The microphone listens, or no longer does. */
  listening(on: boolean): void;
};

/** Some browsers have a recogniser that neither starts nor fails. */
const patience = 7000;

type Running = {
  /** Ends the attempt. What was said so far still counts, unless it is given up. */
  stop(givenUp: boolean): void;
};

function recognise(
  Engine: NonNullable<Window['SpeechRecognition']>,
  attempt: Attempt,
  isLong: boolean,
): Running | undefined {
  const recogniser = new Engine();
  let said = '';
  let open = true;
  const close = (then?: () => void) => {
    if (!open) return;
    open = false;
    clearTimeout(watchdog);
    attempt.listening(false);
    then?.();
  };
  const judge = () => close(() => attempt.heard(said));
  const watchdog = setTimeout(() => close(() => attempt.failed('error')), patience);
  Object.assign(recogniser, {
    lang: 'zh-CN',
    continuous: isLong,
    interimResults: false,
    maxAlternatives: 1,
  });
  recogniser.onstart = () => clearTimeout(watchdog);
  recogniser.onresult = ({ results }) => {
    // Some phones repeat in each result what the ones before it held.
    said = Array.from(results, (result) => result[0]?.transcript ?? '').reduce(
      (all, text) => (text.startsWith(all) ? text : all + text),
      '',
    );
    if (isLong && !attempt.isWhole(said)) return;
    judge();
    if (isLong) recogniser.stop();
  };
  recogniser.onerror = ({ error }) => {
    if (said) judge();
    else close(() => attempt.failed(error === 'no-speech' ? 'silence' : 'error'));
  };
  recogniser.onend = () => (said ? judge() : close(() => attempt.failed('silence')));
  try {
    recogniser.start();
  } catch {
    close(() => attempt.failed('start'));
    return undefined;
  }
  attempt.listening(true);
  return {
    stop(givenUp) {
      if (givenUp) close();
      else attempt.listening(false);
      try {
        recogniser.stop();
      } catch {}
    },
  };
}

function record(attempt: Attempt): Running {
  let recorder: MediaRecorder | undefined;
  let wanted = true;
  const refused = () => wanted && attempt.failed('refused');
  const run = (stream: MediaStream) => {
    if (!wanted) return release(stream);
    try {
      recorder = recordSound(stream, (sound) => {
        release(stream);
        if (wanted) attempt.listening(false);
        attempt.recorded(sound);
      });
      attempt.listening(true);
    } catch {
      release(stream);
      refused();
    }
  };
  navigator.mediaDevices.getUserMedia({ audio: true }).then(run, refused);
  return {
    stop() {
      wanted = false;
      if (recorder?.state !== 'recording') return;
      attempt.listening(false);
      recorder.stop();
    },
  };
}

export function microphone() {
  let running: Running | undefined;
  const stop = (givenUp = false) => {
    running?.stop(givenUp);
    if (givenUp) running = undefined;
  };
  return {
    start(attempt: Attempt, isLong: boolean): void {
      stop(true);
      const Engine = recogniserOf();
      if (Engine) running = recognise(Engine, attempt, isLong);
      else if (navigator.mediaDevices && window.MediaRecorder) running = record(attempt);
      else attempt.failed('missing');
    },
    stop,
  };
}
