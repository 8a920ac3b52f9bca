/** The recogniser on the device, where a page brings one. */
import type { EngineDefRecord } from '../../contract';
import { asksFor } from './asked';

type Turn = { done: Promise<unknown>; cancel(): void };
type TurnOptions = {
  lang: 'zh';
  /** Ends when the speaker does. */
  autoStop: boolean;
  maxMs: number;
  onPartial(text: string): void;
  onFinal(text: string): void;
};

declare global {
  interface Window {
    KorvaVocal?: { listen?(options: TurnOptions): Turn };
  }
}

export function sherpa(): EngineDefRecord {
  let turn: Turn | undefined;
  let running = 0;

  return {
    available: () => !!window.KorvaVocal?.listen && !asksFor('webspeech'),
    start({ text, started, fail }) {
      // Each start takes the next number, and stop raises it as well. Callbacks and turns that
      // still hold an older number are ignored from then on, so nothing heard late reaches a game
      // that has moved on.
      const own = ++running;
      const isRunning = () => own === running;
      async function listen(): Promise<void> {
        if (!isRunning()) return;
        try {
          turn = window.KorvaVocal!.listen!({
            lang: 'zh',
            autoStop: true,
            maxMs: 8000,
            onPartial: (heard) => isRunning() && text(heard, false),
            onFinal: (heard) => isRunning() && text(heard, true),
          });
          started();
          await turn.done;
          // One turn lasts at most 8 seconds, so the next begins 60 ms after it is done. A stop in
          // that pause is noticed by the check at the top of listen.
          setTimeout(listen, 60);
        } catch (error) {
          // A turn that rejects after a stop isn't reported. Every code but "denied" counts as
          // silent.
          if (isRunning()) fail((error as { code?: string })?.code === 'denied' ? 'denied' : 'silent');
        }
      }
      void listen();
    },
    stop() {
      running++;
      turn?.cancel();
      turn = undefined;
    },
  };
}
