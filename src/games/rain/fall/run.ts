/** A run: it starts, falls frame by frame, counts what is answered, and hands its result over. */
import type {} from '@/home/study-stats';
import { pick } from '@/lib/chance';
import { loadScript } from '@/lib/page/load-script';
import { wordKey } from '@/lib/progress/review-key';
import type {} from '@/syllabus/site/js/hanzi-writer';
import type {} from '../../save/contract';
import type { ItemType, MissionDefRecord, RainContent, RainItemRecord } from '../contract';
import { isSentence, typeAvailable } from '../data/makers';
import type { Game, Run } from '../game';
import { guarded } from '../guarded';
import { meaningLanguage } from '../texts';
import { cut, flash, float } from './effects';
import {
  afterAnswer,
  afterDrop,
  firstFiller,
  firstGold,
  longestStep,
  mostItems,
  secondsInMission,
  speedFactor,
  timeBetweenFillers,
} from './rules';

/** What should have been known: what a sentence means once it was read, the Chinese of a meaning, else the reading. */
function answerTo(item: RainItemRecord, { audio }: Game): string | undefined {
  const { type, step, word, sent } = item;
  if (step) return sent?.translations?.[meaningLanguage()];
  // An empty hint becomes `undefined`, so that the error carries no answer instead of an empty
  // one.
  return type === 'trans' || type === 'pinyin' ? word?.hanzi : audio.pinyinHint(item) || undefined;
}

export function runOf(game: Game): Run {
  const { state, prefs, data, makers } = game;

  const isActive = () => state.running && !state.paused;
  const make = (type: ItemType | undefined) => (type ? makers[type]() : null);

  function filler() {
    // There is a mission whenever this runs, because `fall` calls `rotate` before the loop begins.
    const mission = game.tasks.current()!;
    if (mission.all) {
      const types = game.tasks.typesOf(mission);
      return game.field.add(make(pick([...types, ...mission.types])), true);
    }
    if (mission.listen) {
      const types = game.tasks.typesOf(mission);
      const falls = (text: string) => state.items.some((item) => item.text === text);
      let content: RainContent | null = null;
      // Tries up to six times for a text that isn't falling yet. After that a double is accepted,
      // and if nothing could be made, `add` ignores the null.
      for (let tries = 0; tries < 6 && (!content || falls(content.text)); tries++)
        content = make(pick(types));
      return game.field.add(content, false);
    }
    // A kind that was chosen twice falls twice as often.
    const types = prefs.types.filter((type) => typeAvailable(data, type));
    // If none of the chosen kinds exists at this level, words fall instead.
    game.field.add(make(pick(types.length ? types : ['word'])), false);
  }

  function golden(): void {
    const mission = game.tasks.current()!;
    const types = game.tasks.typesOf(mission);
    const short = types.filter((type) => !isSentence(type));
    const long = types.filter(isSentence);
    const easy = types.filter((type) => type === 'char' || type === 'word');
    let from = types;
    // With both lengths at hand, a sentence comes in seven of ten cases; with one, that one is
    // taken. Other missions keep to signs and words, where they have them, as long as `goldsDone`
    // is 0.
    if (mission.id === 'say') from = long.length && (!short.length || Math.random() < 0.7) ? long : short;
    else if (!state.goldsDone && easy.length) from = easy;
    const type = pick(from);
    // Without a filter `fits` stays undefined, and the makers of signs and words use their
    // default, which lets everything through. The other makers take no argument, so a filter has
    // no effect on them.
    const fits = mission.filter && ((word: { hanzi: string }) => mission.filter!(word, data));
    game.field.add(type ? makers[type](fits) : null, true);
  }

  /** One thing in a frame. */
  function bringMore(mission: MissionDefRecord, speed: number): void {
    const listening = !!mission.listen;
    // At speed 1 a filler is due after 1.9 seconds, but the first after about 1.1, since
    // `spawnAcc` starts at 0.8. While the stage is full the count goes on, so the next one comes
    // as soon as there is room.
    const isDue = state.spawnAcc > timeBetweenFillers(speed, listening);
    if (isDue && state.items.length < mostItems(game.field, data.level, listening)) {
      state.spawnAcc = 0;
      filler();
      return;
    }
    // While a golden item or a target is still open, no other is brought, and the mission isn't
    // changed for its age either.
    if (game.tasks.gold() || game.tasks.target()) return;
    // Whatever the mission needs may be missing here.
    if (state.elapsed - state.missionSince > secondsInMission && !mission.all) game.tasks.rotate();
    else if (state.goldCool <= 0 && listening) game.tasks.pickTarget();
    else if (state.goldCool <= 0 && !mission.all) golden();
  }

  function frame(now: number) {
    // No new frame is requested here, so a pause or the end stops the loop; `pause(false)` has to
    // begin it again.
    if (!isActive()) return;
    // The time of a frame can lie before the `performance.now()` taken in `beginLoop`, hence the
    // lower bound. A stall of two seconds counts as 0.05, for the clock of the run as well.
    const passed = Math.min(longestStep, Math.max(0, (now - state.last) / 1000));
    state.last = now;
    // Requested before the check for the microphone, with `last` already set: the loop survives
    // the question, and the waiting isn't counted afterwards.
    loop = requestAnimationFrame(frame);
    // The browser asks for the microphone: nobody can play now.
    if (game.ear.isAsking()) return;

    // The display is renewed only when a quarter of a second is passed: from 1.24 to 1.26 the
    // value goes from 4 to 5.
    const quarter = Math.floor(4 * state.elapsed);
    state.elapsed += passed;
    const speed = speedFactor({ ...prefs, level: data.level, elapsed: state.elapsed, hits: state.hits });
    state.vmax = Math.max(state.vmax, speed);
    state.spawnAcc += passed;
    state.goldCool -= passed;
    if (!game.field.isBusy) bringMore(game.tasks.current()!, speed);
    // Only a golden item or a target counts as missed when it lands; a filler just disappears.
    for (const item of game.field.fall(passed, speed))
      if (item.gold || item.listenTarget) settle(item, false);
      else game.field.remove(item);

    // A `dur` of 0 sets no limit. `end` renews the display itself, so nothing is left to do in
    // this frame.
    if (prefs.dur && state.elapsed >= prefs.dur) return end();
    if (Math.floor(4 * state.elapsed) !== quarter) game.screen.hud();
  }

  /** One loop at a time, whoever starts it again. */
  let loop = 0;
  let runs = 0;
  function beginLoop(): void {
    cancelAnimationFrame(loop);
    state.last = performance.now();
    loop = requestAnimationFrame(frame);
  }

  function start(): void {
    // Only an explicit `false` from the hook prevents the start; a hook that returns nothing lets
    // it go on.
    if (guarded(() => window.KorvaPluieHook?.beforeStart?.()) === false) return;
    game.field.clear();
    Object.assign(state, {
      running: true,
      paused: false,
      score: 0,
      hits: 0,
      misses: 0,
      elapsed: 0,
      errList: [],
      spawnAcc: firstFiller,
      goldCool: firstGold,
      vmax: prefs.speed,
      mission: null,
    });
    game.screen.tell('');
    game.screen.unlockSound();
    game.ear.start();
    // Loading may take a while. If the run is ended or started anew meanwhile, the number or
    // `running` no longer fits, and the late call does nothing.
    const run = ++runs;
    const begin = () => run === runs && state.running && fall();
    // The run begins even if the script can't be loaded, as both outcomes lead to `begin`.
    if (!prefs.modes.includes('write') || window.HanziWriter) begin();
    else loadScript('../js/hanzi-writer.js').then(begin, begin);
  }

  /** The first mission begins. */
  function fall(): void {
    game.screen.overlay();
    game.screen.settings();
    document.body.classList.add('pl-playing');
    setTimeout(() => game.screen.showStage('start'), 30);
    // From here the keyboard leads to what falls.
    game.field.stage.focus({ preventScroll: true });
    // Must come before `beginLoop`: each frame relies on a current mission.
    game.tasks.rotate(true);
    game.screen.buttons();
    beginLoop();
  }

  function end(): void {
    // A second call does nothing, so a result is handed over once per run.
    if (!state.running) return;
    Object.assign(state, { running: false, paused: false, played: true });
    game.ear.stop();
    game.audio.stop();
    game.field.clear();
    const { score, hits, misses, elapsed, errList } = state;
    guarded(() =>
      window.KorvaGameSave?.result({
        game: 'pluie-de-mots',
        variant: 'mots',
        level: data.level,
        score,
        hits,
        misses,
        duration_sec: elapsed,
        errors: errList,
      }),
    );
    game.screen.tell('');
    game.screen.play('end');
    game.screen.overlay('end');
    game.screen.settings();
    game.ear.showStatus();
    game.screen.hud();
    document.body.classList.remove('pl-playing');
    game.screen.showStage('center');
    guarded(() => window.KorvaPluieHook?.end?.({ hits, misses, score, elapsed }));
  }

  function settle(item: RainItemRecord, ok: boolean): void {
    // An item is settled once: whoever comes second, an answer or the ground, no longer finds it
    // in the list.
    if (!state.items.includes(item)) return;
    const { stage, height } = game.field;
    if (item.listenTarget) {
      item.listenTarget = false;
      game.audio.stop();
      if (!game.ear.isOn()) game.screen.tell('');
    }
    if (item.gold && !item.m?.all) game.panel.hide();
    if (ok) {
      state.score += 1;
      state.hits += 1;
      float(stage, item, Math.max(50, item.y - 6), true);
      cut(stage, item);
    } else {
      // The score stops at 0 while the misses go on counting: a miss and then a hit give 1, not 0.
      // So it can't be worked out from hits and misses.
      state.score = Math.max(0, state.score - 1);
      state.misses += 1;
      const { key, text, type } = item;
      state.errList.push({ key, text, type, mission: state.mission!, answer: answerTo(item, game) });
      float(stage, item, height - 64, false);
      flash(document.getElementById('ground'), 'hit');
    }
    game.field.remove(item);
    game.screen.play(ok ? 'hit' : 'miss');
    flash(document.getElementById('scorePill'), ok ? 'pop' : 'dip');
    game.screen.explain(item);
    game.srs.record(item.key, ok);
    guarded(() =>
      window.KorvaStats?.add({
        level: data.level === '7-9' ? '7' : data.level,
        correct: ok,
        vocab: item.word && [wordKey(item.word.hanzi)],
      }),
    );
    guarded(() => window.KorvaPluieHook?.resolve?.(ok, item));
    // If the run has ended by now, no mission may be changed and no next item prepared.
    if (!state.running) return;
    state.goldsDone += 1;
    state.goldCool = afterAnswer;
    game.screen.hud();
    game.tasks.rotateIfDue();
    game.screen.buttons();
  }

  return {
    start,
    end,
    settle,
    isActive,
    // Takes an item away without a verdict: score, errors and review record stay as they are, and
    // the next golden one may come after 0.3 seconds instead of 0.6.
    drop(item) {
      if (!state.items.includes(item)) return;
      game.panel.hide();
      game.field.remove(item);
      state.goldCool = afterDrop;
      game.screen.buttons();
    },
    pause(on) {
      // `mission` is null from `start` until `fall`, so there is no pausing while the script
      // loads. Asking for the state that already holds does nothing.
      if (!state.running || !state.mission || state.paused === on) return;
      state.paused = on;
      if (on) {
        game.screen.overlay('pause');
        game.ear.stop();
        game.audio.stop();
      } else {
        game.screen.overlay();
        game.ear.start();
        const item = game.tasks.gold();
        if (item) game.panel.show(item);
        beginLoop();
      }
      game.screen.buttons();
    },
  };
}
