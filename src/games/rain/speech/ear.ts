/** Chooses who recognises speech. Whatever goes wrong, the run goes on with answers by hand and says why. */
import { heardMatches } from '@/lib/speech/match';
import type { EngineDefRecord, MicPermission, MicReason } from '../contract';
import type { Ear, Game } from '../game';
import { say } from '../texts';
import { asksFor } from './engines/asked';
import { sherpa } from './engines/sherpa';
import { tencent } from './engines/tencent';
import { webspeech } from './engines/webspeech';
import { isUnreachable, noteUnreachable } from './unreachable';

/**
 * The manual entry does nothing, so callers can treat it like the others.
 */
export const engines = (): Record<string, EngineDefRecord> => ({
  sherpa: sherpa(),
  webspeech: webspeech(),
  tencent: tencent(),
  manual: { available: () => true, start() {}, stop() {} },
});
/** The best first. */
const order = ['sherpa', 'tencent', 'webspeech'] as const;
/** The question for the microphone may stay unanswered; then the game goes on. */
const patience = 8000;

/**
 * Keeps state.engine at manual until an engine reports that it has started, so the run never waits
 * for speech.
 */
export function earOf(game: Game): Ear {
  const { state, prefs, engines, missions } = game;
  // The time when the question for the microphone was put; 0 when none is open.
  let askingSince = 0;

  const available = () => order.filter((id) => engines[id]?.available());
  // Passes over engines noted as unreachable.
  const first = () => available().find((id) => !isUnreachable(id));
  const isOn = () => state.engine !== 'manual';

  /** Why nothing can be recognised here, as far as one can know before trying. */
  function obstacle(): MicReason | undefined {
    // The order matters, as the first reason found is the one shown: the learner's own choice
    // comes before any technical obstacle.
    if (prefs.mic === 'manual' || asksFor('manual')) return 'forced';
    if (!prefs.modes.some((id) => missions[id]?.skill === 'oral')) return 'unasked';
    // Engines that are there but all unreachable mean network; no engine at all means none.
    if (!first()) return available().length ? 'network' : 'none';
    if (!window.isSecureContext) return 'insecure';
    return state.micPerm === 'denied' ? 'denied' : undefined;
  }

  function stop(): void {
    askingSince = 0;
    for (const engine of Object.values(engines))
      try {
        // Each has its own try, so one that throws doesn't keep the others from stopping.
        engine.stop();
      } catch {}
  }

  function giveUp(why: MicReason): void {
    state.engine = 'manual';
    state.why = why;
    game.screen.status('manual', why);
  }

  // Ends listening for good reasons or bad in one way: the cause is noted first, so the next start
  // can avoid it, then the engines stop, and the panel opens for the item in gold, if there is
  // one.
  function fail(id: string, why: MicReason): void {
    if (why === 'network') noteUnreachable(id);
    if (why === 'denied') state.micPerm = 'denied';
    stop();
    giveUp(why);
    game.screen.tell('');
    const gold = game.tasks.gold();
    if (gold) game.panel.show(gold);
    game.screen.buttons();
  }

  // Stops whatever still listens before it chooses anew, and clears the old reason.
  function start() {
    stop();
    state.engine = 'manual';
    state.why = '';
    const why = obstacle();
    if (why) return giveUp(why);
    // Can't be undefined here, since obstacle() has already returned a reason if no engine is
    // left.
    const id = first()!;
    game.screen.status('checking');
    if (state.micPerm === 'prompt') {
      askingSince = performance.now();
      game.screen.tell(say('mic.allow'));
    }
    try {
      engines[id]!.start({
        // Empty text and anything heard outside an active run are dropped.
        text: (text, final) => void (game.run.isActive() && text && game.tasks.heard(text, final)),
        started() {
          askingSince = 0;
          state.micPerm = 'granted';
          state.engine = id;
          game.screen.status(id);
          game.screen.tell(say('mic.listening'));
          game.screen.buttons();
        },
        fail: (why) => fail(id, why),
      });
    } catch {
      // An engine that throws at once ends like one that fails later.
      fail(id, 'silent');
    }
  }

  // During a run this tells what is in use; before it, what a start would most likely bring.
  function showStatus() {
    if (state.running) return game.screen.status(state.engine, state.why);
    const why = obstacle();
    if (why) return game.screen.status('manual', why);
    game.screen.status(state.micPerm === 'granted' ? first()! : 'ready');
  }

  /** The learner may change the permission while the page is open. */
  async function followPermission(): Promise<void> {
    // Some browsers don't know this query; the rejection is swallowed below, and micPerm stays as
    // it was.
    const permission = await navigator.permissions.query({ name: 'microphone' as PermissionName });
    const read = () => {
      state.micPerm = (permission.state as MicPermission) || 'unknown';
      showStatus();
    };
    permission.addEventListener('change', read);
    read();
  }
  void Promise.resolve()
    .then(followPermission)
    .catch(() => {});

  return {
    start,
    stop,
    isOn,
    // True for less than 8 seconds: asked at 1000, it still holds at 8999 but not at 9000.
    isAsking: () => askingSince > 0 && performance.now() - askingSince < patience,
    isManual: () => prefs.mic === 'manual' || state.why === 'forced' || asksFor('manual'),
    showStatus,
    matches: (heard, target) => heardMatches(heard, target, game.data.pinyinOf),
  };
}
