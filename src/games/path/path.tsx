/** The HSK 1 path: fifty steps over word rain, each a run with three lives. */
import { type ComponentChildren, render } from 'preact';
import { type Store, safeStore } from '@/lib/device/storage';
import { hasChinese } from '@/lib/text';
import type {} from '../prep/contract';
import type { KorvaPluie, KorvaPluieHook, RainEndRecord, RainLevelData } from '../rain/contract';
import { usualMissions } from '../rain/prefs';
import type {} from '../save/contract';
import { coverOf } from '../shared/cover';
import type { KorvaPluieParcours, PathMode } from './contract';
import { hasFreePlay, keepFreePlay, recallFreePlay } from './free-play';
import { showBonus, showIndicator } from './indicator';
import { joinPath, type PathProgress, readPath, stepPrefix, writePath } from './progress';
import { Result } from './result';
import { StepMap } from './step-map';
import {
  bonusAfter,
  isBoss,
  judge,
  mostLives,
  poolOf,
  type Step,
  settingsOf,
  stepAfter,
  stepOf,
  type Verdict,
} from './steps';

export type Path = KorvaPluieParcours & {
  /** Plays these missions, in every step that they fit. */
  practise(missions: string[]): void;
};

/** `all` is everything that HSK 1 has. */
export function rainPath(rain: KorvaPluie, all: RainLevelData, store: Store | undefined = safeStore()): Path {
  // The hook, the map and the settings all work on this state. Without a step, reading, resolve
  // and end leave the run to word rain.
  let mode: PathMode = 'parcours';
  let step: Step | undefined;
  let lives = mostLives;
  let streak = 0;
  let dead = false;
  let missions = usualMissions(rain.missions);
  /** What the device couldn't keep lasts as long as the page. */
  let unkept: PathProgress = {};
  // Unkept steps come last, so they win over older ones from the store.
  const progress = () => ({ ...readPath(store), ...unkept });

  const cover = coverOf('ppWindow', 'ppTitle');
  cover.element.className = 'sheet-back';
  const show = (content: ComponentChildren) => {
    render(content, cover.element);
    cover.open();
  };
  const showState = () => showIndicator({ step, lives, streak });

  function play(chosen: Step): void {
    // This goes before the start: coming from free play, it saves the learner's settings before
    // configure overwrites them.
    setMode('parcours');
    step = chosen;
    cover.close();
    rain.start();
  }

  const map = () => (
    <StepMap
      progress={progress()}
      words={all.words.length}
      play={play}
      playFreely={() => {
        setMode('libre');
        cover.close();
      }}
      prepare={() => {
        cover.close();
        window.KorvaGamePrep?.open();
      }}
    />
  );
  const showMap = () => show(map());

  function configure(chosen: Step): void {
    step = chosen;
    // Changes the rain's own objects in place. The full lists go in first, so that what poolOf
    // leaves out doesn't remain from the step before.
    Object.assign(rain.data, all, poolOf(all, chosen));
    Object.assign(rain.prefs, settingsOf(chosen, missions, rain.missions));
  }

  function setMode(next: PathMode): void {
    // Settings move only when the mode really changes; setting the same mode again just refreshes
    // the page.
    if (next === 'libre' && mode === 'parcours') {
      recallFreePlay(store, rain.prefs);
      rain.restoreLists();
      step = undefined;
    }
    if (next === 'parcours' && mode === 'libre') {
      keepFreePlay(store, rain.prefs);
      if (rain.prefs.level !== '1') rain.selectLevel('1');
    }
    mode = next;
    document.body.classList.toggle('pp-path', mode === 'parcours');
    showState();
  }

  /** Keeps what a run has brought, here and in the account; tells whether the device has it. */
  function keep(played: Step, run: RainEndRecord, { stars, accuracy, passed }: Verdict): boolean {
    const { n, s, id } = played;
    const acc = Math.round(100 * accuracy);
    const steps = progress();
    const before = steps[id];
    // Stars and accuracy are compared separately, so they may come from different runs. One star,
    // 80 and 2 plays, followed by a run without stars at 0.756, become one star, 80 and 3 plays.
    const now = {
      stars: Math.max(before?.stars ?? 0, stars),
      best: Math.max(before?.best ?? 0, acc),
      plays: (before?.plays ?? 0) + 1,
    };
    steps[id] = { ...now, at: Date.now() };
    const kept = writePath(store, steps);
    // After a failed write the page holds all steps itself. They are part of the next attempt, so
    // one that succeeds can empty this again.
    unkept = kept ? {} : steps;
    const { hits, misses, elapsed } = run;
    // An error thrown by the account must not stop the result from being shown.
    try {
      window.KorvaGameSave?.station({
        ref_key: stepPrefix + id,
        progress: now.best,
        duration_sec: Math.round(elapsed),
        payload: {
          game: 'pluie-de-mots',
          level: 1,
          stage: n,
          sub: s,
          boss: isBoss(played),
          ...now,
          last: { acc, hits, misses, lives, dead, passed },
        },
      });
    } catch {}
    return kept;
  }

  const hook: KorvaPluieHook = {
    beforeStart() {
      if (mode === 'libre') {
        keepFreePlay(store, rain.prefs);
        rain.restoreLists();
        return true;
      }
      // Nothing is chosen yet, so the learner gets the map instead of a run.
      if (!step) {
        showMap();
        return false;
      }
      configure(step);
      lives = mostLives;
      streak = 0;
      dead = false;
      showState();
      cover.close();
      return true;
    },

    // New words fall with their pinyin until they were right twice, and again after a miss.
    reading(item) {
      const { o, m } = rain.srs.db[item.key] ?? { o: 0, m: 0 };
      // With o 1 and m 0 the pinyin shows, as 1 < 2; with o 2 it is gone. One miss raises the
      // limit to 3, and it shows once more.
      return step && o < m + 2 && hasChinese(item.text) ? rain.audio.pinyinHint(item) : undefined;
    },

    resolve(ok) {
      // Answers that still arrive between the last life and the end of the run change nothing, and
      // the end isn't scheduled twice.
      if (!step || !lives) return;
      streak = ok ? streak + 1 : 0;
      if (!ok) lives--;
      if (streak === bonusAfter) {
        // The row starts over even when all lives are there and none can be added.
        streak = 0;
        if (lives < mostLives) {
          lives++;
          showBonus();
        }
      }
      if (!lives) {
        dead = true;
        // The timer lets the current answer be dealt with completely before the run ends.
        setTimeout(rain.end, 30);
      }
      showState();
    },

    end(run) {
      if (!step) return;
      // The buttons of the result are pressed later, when step may have changed, so they hold on
      // to the step that was played.
      const played = step;
      const verdict = judge(run, rain.prefs.dur || 180, dead);
      const saved = keep(played, run, verdict);
      const next = verdict.passed ? stepAfter(played) : undefined;
      show(
        <Result
          step={played}
          verdict={verdict}
          saved={saved}
          again={() => play(played)}
          next={next && (() => play(next))}
          showMap={showMap}
        />,
      );
      showState();
    },
  };

  async function joinAccount(): Promise<void> {
    const rows = await window.KorvaGameSave?.loadStations(stepPrefix);
    // Without an account service there are no rows, and nothing is redrawn. An open result is left
    // alone too, as it has no map in it.
    const isNew = rows && joinPath(store, rows);
    // The learner may be looking at a step that is open by now.
    if (isNew && cover.isOpen() && cover.element.querySelector('.pp-map')) render(map(), cover.element);
  }

  // This must come before any step is configured, while the rain still has the learner's own
  // settings.
  if (!hasFreePlay(store)) keepFreePlay(store, rain.prefs);
  setMode('parcours');
  joinAccount().catch(() => {});

  return {
    showMap,
    setMode,
    progress,
    pool: (stage, s) => poolOf(all, stepOf(stage, s)),
    state: () => ({ mode, cur: step ?? null, lives, streak }),
    configure: (stage, s) => configure(stepOf(stage, s)),
    hook,
    practise(wanted) {
      // Takes effect when a step is next configured; the current settings stay as they are.
      missions = wanted;
    },
  };
}
