/** The recogniser of the browser. */
import { recogniserOf } from '@/lib/speech/recogniser';
import type { EngineDefRecord, MicReason } from '../../contract';

/**
 * An error that isn't listed here, such as "no-speech", doesn't end the game's listening; the
 * recogniser ends by itself and onend starts it again.
 */
const reasons: Record<string, MicReason> = {
  network: 'network',
  'not-allowed': 'denied',
  'service-not-allowed': 'network',
  'audio-capture': 'nomic',
  'language-not-supported': 'none',
};
/** It ends by itself now and then; if it does so all the time, it hears nothing. */
const restarts = { most: 6, within: 10_000 };
/**
 * In ms, how long the recogniser may take until it opens the microphone. After that the watchdog
 * gives "silent".
 */
const patience = 7000;

export function webspeech(): EngineDefRecord {
  let stop = () => {};

  return {
    available: () => !!recogniserOf(),
    stop: () => stop(),
    start({ text, started, fail }) {
      const recogniser = new (recogniserOf()!)();
      let isRunning = true;
      let latest: number[] = [];
      const watchdog = setTimeout(() => give('silent'), patience);

      stop = () => {
        // Has to come before the abort, which makes the recogniser end: onend would otherwise
        // start it again.
        isRunning = false;
        clearTimeout(watchdog);
        try {
          recogniser.abort();
        } catch {}
      };
      function give(reason: MicReason): void {
        if (!isRunning) return;
        stop();
        fail(reason);
      }
      function listen(): void {
        try {
          recogniser.start();
        } catch {
          give('silent');
        }
      }

      recogniser.lang = 'zh-CN';
      recogniser.continuous = true;
      recogniser.interimResults = true;
      recogniser.maxAlternatives = 3;
      recogniser.onaudiostart = () => {
        clearTimeout(watchdog);
        if (isRunning) started();
      };
      recogniser.onresult = ({ resultIndex, results }) => {
        // The list also holds the earlier results of the session, so only those from resultIndex
        // on are new or changed. Each of up to three alternatives is passed on by itself, so a
        // less likely reading can also match.
        for (const result of Array.from(results).slice(resultIndex))
          for (const { transcript } of Array.from(result)) if (isRunning) text(transcript, result.isFinal);
      };
      recogniser.onerror = ({ error }) => {
        const reason = reasons[error];
        if (reason) give(reason);
      };
      recogniser.onend = () => {
        if (!isRunning) return;
        // Keeps the ends of the last ten seconds and adds this one. Six of them lead to a restart
        // each, the seventh gives "silent".
        latest = [...latest.filter((time) => Date.now() - time < restarts.within), Date.now()];
        if (latest.length > restarts.most) give('silent');
        else listen();
      };
      listen();
    },
  };
}
