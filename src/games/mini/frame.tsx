/*
 * Runs the mini game it is given: loads the words of a level, deals a board, keeps clock and
 * score, and paints everything around the game. One state object holds both the round and the
 * board; the clock, the game and other scripts share it, so it is changed in place and not
 * replaced. The path runs from openLevel to startRound to the game's own answers, which come back
 * through hit and miss, and ends in finish. Changes show once draw has run.
 */
import { type ComponentChild, render } from 'preact';
import type {} from '@/home/study-stats';
import { startLanguageButtons } from '@/i18n/language-buttons';
import { storeLocale } from '@/i18n/preference';
import { safeStore } from '@/lib/device/storage';
import { type Locale, localeOf } from '@/lib/locale';
import { byId } from '@/lib/page/by-id';
import { wordKey } from '@/lib/progress/review-key';
import { soundPresses } from '@/lib/speech/first-sound';
import type {} from '../save/contract';
import { focusBoard, focusKeeper, followArrows } from '../shared/focus';
import { gameLevels, levelOf } from '../shared/level';
import { type Source, speaker } from '../shared/speaker';
import { tones } from '../shared/tones';
import { gameClock } from './clock';
import { floatPoints } from './float-points';
import type { Framed, GameData, MiniGame, Play } from './game';
import { gameLocale } from './language';
import { afterRound, beforeRound, paintWindow } from './round-window';
import {
  best,
  clockText,
  type EndReason,
  isCounting,
  keepBest,
  keepPrefs,
  leftMs,
  newRound,
  type Prefs,
  type Round,
  readPrefs,
  score,
  shownMs,
} from './rules';
import { sounds } from './sounds';
import { paintSurroundings } from './surroundings';
import { textsOf } from './texts';
import { type GameWord, type Library, libraries, revealLine } from './words';
import { write } from './write';

/** Who plays fast must not press the button of the end as it appears under the finger. */
const surprise = 400;

const speakerTexts: Record<Source, string> = { recording: 'audioMp3', voice: 'audioTts', none: 'audioNone' };

/** Runs a game on its page. What it gives back lets other scripts of the page choose for the learner. */
export function startGame<Board extends object, Word extends GameWord, Own extends string>(
  game: MiniGame<Board, Word, Own>,
) {
  const { settings } = game;
  const store = safeStore();
  const prefs = readPrefs(settings, store, location.search);
  const locale = () => document.documentElement.lang as Locale;
  const t = textsOf(game.texts, locale);
  const motion = matchMedia('(prefers-reduced-motion: reduce)');
  const tone = tones(sounds, () => prefs.sound);
  const voice = speaker();
  // The fields of the board are missing until the first deal, whatever the cast says. What needs
  // them must wait for data.ready.
  const state = newRound() as Round & Board;
  const data: GameData<Word> = {
    ready: false,
    error: false,
    level: prefs.level,
    words: [],
    counts: {},
    alike: () => false,
    levelCounts: {},
    src: {},
  };
  const libraryOf = libraries(settings.listsOnly);
  let library: Library | undefined;
  // The timer of a pause, kept so that the end of a round or a new deal can cancel it.
  let pausing = 0;
  let answeredAt = 0;
  /** A round waits behind a window until the learner starts it. */
  let isWaiting = false;

  const stage = byId('stage');
  const body = byId(`${settings.prefix}Body`);
  const keepFocus = focusKeeper(body);
  const button = byId<HTMLButtonElement>('ovPrimary');
  // Grouping digits costs a slow phone a tenth of a second at first; most rounds begin without any.
  const number = (value: number) => (value < 1000 ? String(value) : value.toLocaleString(locale()));
  const clock = gameClock(state, paintClock, () => finish('time'));

  const framed: Framed = { data, prefs, state, t, locale, number };
  const play: Play<Board, Word, Own> = {
    data,
    prefs,
    state,
    t,
    locale,
    number,
    isCalm: () => motion.matches,
    speaking: '',

    // May be called at each move: once the clock runs or the round is over, it does nothing. The
    // first answer is timed from here.
    arm() {
      if (state.over || isCounting(state)) return;
      answeredAt = Date.now();
      clock.run(prefs.seconds * 1000);
    },

    // The combo is read after score has run, which works on the same state. From 2 on it is shown
    // behind the points, as in "+100 ×2".
    hit(word, text, over, base = 100) {
      const points = number(score(state, base));
      const row = state.combo > 1 ? ` ×${state.combo}` : '';
      if (over && !motion.matches) floatPoints(`+${points}${row}`, over, stage);
      judged(word, true, t(text, { n: state.combo, pts: points, ...said(word) }));
    },

    // Without a word the message names none, and the answer isn't counted in the statistics.
    miss(word, text) {
      state.combo = 0;
      judged(word, false, t(text, word && said(word)));
    },

    // Games check the lock to refuse moves meanwhile. A cancelled pause doesn't run its callback,
    // so a game that must tidy up at the end does so in settle.
    pause(milliseconds, then) {
      state.lock = true;
      pausing = window.setTimeout(() => {
        state.lock = false;
        then();
        draw();
      }, milliseconds);
    },

    finish,
    sound: tone.play,
    draw,

    speak(word) {
      const mark = (key: string) => {
        play.speaking = key;
        draw();
      };
      mark(word.key);
      voice.speak({
        text: word.hanzi,
        recording: word.audioUrl,
        onSource: (source) => write('audioStatus', t(speakerTexts[source])),
        onEnd: () => mark(''),
      });
    },

    // Doesn't draw; the caller has to, as startRound and finish do.
    hush() {
      voice.stop();
      play.speaking = '';
    },
  };

  const said = (word: Word) => ({ line: revealLine(word, locale()), py: word.pinyin });

  /** Tells the learner of an answer, and those who keep answers. */
  function judged(word: Word | undefined, isRight: boolean, text: string): void {
    write('status', text);
    // A right answer sounds different from a combo of 3 on. Games that are set to another choice
    // of sounds stay silent here.
    if (settings.sounds === 'all') tone.play(isRight ? (state.combo >= 3 ? 'combo' : 'hit') : 'miss');
    if (!word) return;
    // The time runs from the last answer with a known word. If a round is armed at 0 s, a miss
    // without a word comes at 3 s and a hit at 5 s, the hit counts 5,000 ms.
    const now = Date.now();
    window.KorvaStats?.add({
      level: data.level.charAt(0),
      correct: isRight,
      ms: now - answeredAt,
      vocab: [wordKey(word.hanzi)],
    });
    answeredAt = now;
  }

  function stopTimers(): void {
    clock.stop();
    clearTimeout(pausing);
  }

  function finish(reason: EndReason): void {
    // The clock and the game can both end a round; the first one wins.
    if (state.over) return;
    stopTimers();
    // Has to be read before the line that clears endAt and banked, or no time would be left for
    // the bonus.
    const left = reason === 'time' ? 0 : leftMs(state, Date.now());
    const bonus = game.bonus?.(reason, Math.floor(left / 1000)) ?? 0;
    Object.assign(state, { over: true, freezeMs: left, endAt: 0, banked: 0 });
    // Added before the record is checked, so the bonus can make a record.
    state.score += bonus;
    const isRecord = keepBest(settings, store, prefs, state.score);
    state.end = { reason, bonus, isRecord, score: state.score, maxCombo: state.maxCombo };
    // A save that fails must not keep the learner from seeing the end of the round.
    try {
      window.KorvaGameSave?.result({
        game: settings.id,
        level: data.level,
        score: state.score,
        ...game.report?.(play),
      });
    } catch {}
    // Comes after the report, which reads the board as it was played, and before draw, which shows
    // it tidied.
    game.settle?.(play);
    tone.play('end');
    button.disabled = true;
    setTimeout(() => {
      button.disabled = false;
    }, surprise);
    draw();
    byId('overlay').focus({ preventScroll: true });
  }

  /** Deals a new board. A round that was running leaves no result. */
  function startRound(isStarted = !settings.ready): void {
    stopTimers();
    play.hush();
    write('status', '');
    write('audioStatus', '');
    // The deal runs before anything is assigned, so a game still sees its last board and can carry
    // a number over from it.
    Object.assign(state, newRound(), game.deal(play));
    // Games with the ready setting wait for the button; the others are open at once, and their
    // clock waits for the first move.
    isWaiting = !isStarted || !(game.isPlayable?.(play) ?? true);
    draw();
  }

  function takeLevel(): void {
    data.level = levelOf(prefs.level);
    if (library) Object.assign(data, game.material(library, data.level));
  }

  /** What the words of a level mean arrives with the level. */
  async function openLevel(): Promise<void> {
    data.ready = false;
    try {
      // While this loads, choose refuses everything but sound, so two loads can't overlap.
      library = await libraryOf(levelOf(prefs.level));
      const { source, vocab } = library.syllabus;
      data.src = source ?? {};
      // A count that is already known is kept. Otherwise the game's own size comes first, then the
      // number of words, then 0.
      for (const level of gameLevels)
        data.levelCounts[level] ??= game.sizeOf?.(library, level) ?? vocab[level]?.length ?? 0;
      takeLevel();
    } catch (error) {
      console.warn(`[${settings.key}]`, error);
      data.error = true;
    }
    // Set after a failure too; otherwise the page would go on saying that it loads.
    data.ready = true;
    startRound();
  }

  // Sound can be switched at any time and leaves the round alone. A new level is loaded first,
  // while other choices, such as the mode or the seconds, deal a new board from the library at
  // hand.
  async function choose(choice: Partial<Prefs>): Promise<void> {
    const isForSound = 'sound' in choice;
    if (!data.ready && !isForSound) return;
    Object.assign(prefs, choice);
    keepPrefs(settings, store, prefs);
    if (isForSound) {
      tone.unlock();
      draw();
    } else if ('level' in choice) {
      stopTimers();
      // The round that was running belongs to the level before.
      Object.assign(state, newRound());
      // Called before draw and awaited after it: it clears data.ready at once, so this draw shows
      // the loading note and not the old board.
      const opened = openLevel();
      draw();
      await opened;
    } else {
      takeLevel();
      startRound();
    }
  }

  function paintClock(): void {
    const ms = shownMs(state, prefs.seconds, Date.now());
    // Before the clock starts nothing warns, even if a round is as short as the warning time.
    const isLate = (isCounting(state) || state.over) && ms <= settings.warning * 1000;
    write('hudTimeV', clockText(ms));
    for (const id of ['hudTime', 'stage']) byId(id).classList.toggle('warn', isLate);
    // With 22,500 ms left of 45 seconds this gives 50 percent.
    byId('barFill').style.width = `${Math.min(100, ms / prefs.seconds / 10)}%`;
    // A game's tick must not call draw, since draw itself ends here and the two would call each
    // other without end.
    if (data.ready) game.tick?.(play);
  }

  function draw(): void {
    const record = best(settings, store, prefs);
    const canPlay = game.isPlayable?.(play) ?? true;
    // A waiting window would cover the message that loading has failed.
    isWaiting &&= !data.error;
    paintSurroundings(settings, framed, choose);
    if (game.stage) stage.setAttribute('aria-label', game.stage(play));
    if (state.end) paintWindow(afterRound(framed, record, game.endTitle?.(play, state.end.reason)));
    else paintWindow(isWaiting ? beforeRound(framed, canPlay) : null);
    // What waits can't be played by keyboard either.
    body.inert = isWaiting;
    // Wrapped so that the keyboard focus on the board can be kept over the new painting.
    keepFocus(() => render(board(), body));
    write('hudScoreV', number(state.score));
    write('hudComboV', `×${state.combo}`);
    write('hudRecV', record ? number(record) : '—');
    paintClock();
  }

  function board(): ComponentChild {
    const note = `game-note ${settings.prefix}-empty`;
    if (!data.ready) return <p class={note}>{t('loading')}</p>;
    if (data.error) return <h2 class={note}>{t('loadErr')}</h2>;
    return game.paint(play);
  }

  button.addEventListener('click', () => {
    // After a finished round the button deals anew; before one, the board is already dealt and is
    // just set free.
    if (state.end) startRound(true);
    isWaiting = false;
    draw();
    // Has to follow draw, because an inert board can't take the focus.
    focusBoard(body);
  });
  followArrows(body);
  // Browsers allow sound after a press of the user. Listening in the capture phase catches it even
  // if a button stops the event.
  for (const press of soundPresses)
    document.addEventListener(press, tone.unlock, { capture: true, passive: true });
  motion.addEventListener('change', draw);
  // The address may set the language at first. Once the learner chooses one it is emptied, so that
  // it no longer has a say.
  let address = location.search;
  const chooseLanguage = startLanguageButtons({
    read: () => gameLocale(address),
    keep(chosen) {
      address = '';
      storeLocale(chosen);
    },
    draw,
  });

  // Stands for the first load alone; later levels are awaited through choose.
  const loaded = openLevel();

  return {
    data,
    prefs,
    state,
    t,
    best: () => best(settings, store, prefs),
    /** Resolves once there are words to play with, or none will come. */
    loaded,
    choose,
    // During a load the choice is dropped without a word, so callers wait for loaded first.
    // Afterwards the focus goes to where play goes on: the button of the window, or the board.
    async selectLevel(level: unknown): Promise<void> {
      await choose({ level: levelOf(level) });
      if (isWaiting) button.focus({ preventScroll: true });
      else focusBoard(body);
    },
    // A code that isn't known leads to French.
    setLang: (code: string) => chooseLanguage(localeOf(code) ?? 'fr'),
  };
}
