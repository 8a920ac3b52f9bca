import { type ComponentChild, render } from 'preact';
import type {} from '@/home/study-stats';
import { startLanguageButtons } from '@/i18n/language-buttons';
import { storeLocale } from '@/i18n/preference';
import { byId } from '@/lib/by-id';
import { type Locale, localeOf } from '@/lib/locale';
import { wordKey } from '@/lib/review-key';
import { safeStore } from '@/lib/storage';
import type {} from '../save/contract';
import { levelOf } from '../shared/level';
import { type Source, speaker } from '../shared/speaker';
import { tones } from '../shared/tones';
import { focusBoard, followArrows, keepFocus } from './focus';
import type { GameData, MiniGame, Play } from './game';
import { gameLocale } from './language';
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
import { type GameWord, type Library, loadLibrary, revealLine } from './words';
import { write } from './write';

/** Who plays fast must not press the button of the end as it appears under the finger. */
const surprise = 400;

const speakerTexts: Record<Source, string> = { recording: 'audioMp3', voice: 'audioTts', none: 'audioNone' };

/** Runs a game on its page. What it gives back lets other scripts of the page choose for the learner. */
export function startGame<Board extends object, Word extends GameWord>(game: MiniGame<Board, Word>) {
  const { settings } = game;
  const store = safeStore();
  const prefs = readPrefs(settings, store, location.search);
  const locale = () => document.documentElement.lang as Locale;
  const t = textsOf(game.texts, locale);
  const motion = matchMedia('(prefers-reduced-motion: reduce)');
  const tone = tones(sounds, () => prefs.sound);
  const voice = speaker();
  const state = newRound() as Round & Board;
  const data: GameData<Word> = {
    ready: false,
    error: false,
    level: prefs.level,
    words: [],
    counts: {},
    levelCounts: {},
    src: {},
  };
  let library: Library | undefined;
  let ticking = 0;
  let pausing = 0;
  let answeredAt = 0;
  /** The window that a round waits behind is open. */
  let isWaiting = false;

  const stage = byId('stage');
  const body = byId(`${settings.prefix}Body`);
  const overlay = byId('overlay');
  const button = byId<HTMLButtonElement>('ovPrimary');
  const number = (value: number) => value.toLocaleString(locale());

  const play: Play<Board, Word> = {
    data,
    prefs,
    state,
    t,
    locale,
    isCalm: () => motion.matches,
    speaking: '',

    arm() {
      if (state.over || isCounting(state)) return;
      answeredAt = Date.now();
      run(prefs.seconds * 1000);
    },

    hit(word, text, over, base = 100) {
      const points = score(state, base);
      tell(word, text, { n: state.combo, pts: number(points) });
      if (over && !motion.matches) floatPoints(points, over);
      judged(word, true);
    },

    miss(word, text) {
      state.combo = 0;
      tell(word, text);
      judged(word, false);
    },

    pause(milliseconds, then) {
      state.lock = true;
      pausing = window.setTimeout(() => {
        state.lock = false;
        then();
        draw();
      }, milliseconds);
    },

    finish,
    draw,

    speak(word) {
      const marked = (key: string) => {
        play.speaking = key;
        draw();
      };
      marked(word.key);
      voice.speak({
        text: word.hanzi,
        recording: word.audioUrl,
        onSource: (source) => write('audioStatus', t(speakerTexts[source])),
        onEnd: () => marked(''),
      });
    },

    hush() {
      voice.stop();
      play.speaking = '';
    },
  };

  const tell = (word: Word, text: string, values: object = {}) =>
    write('status', t(text, { ...values, line: revealLine(word, locale()) }));

  /** Tells those who keep answers about one. */
  function judged(word: Word, isRight: boolean): void {
    const now = Date.now();
    window.KorvaStats?.add({
      level: data.level.charAt(0),
      correct: isRight,
      ms: now - answeredAt,
      vocab: [wordKey(word.hanzi)],
    });
    answeredAt = now;
    if (settings.sounds === 'all') tone.play(isRight ? (state.combo >= 3 ? 'combo' : 'hit') : 'miss');
  }

  function floatPoints(points: number, over: Element): void {
    const [from, at] = [stage, over].map((element) => element.getBoundingClientRect()) as [DOMRect, DOMRect];
    const label = document.createElement('span');
    label.className = 'game-float';
    label.textContent = `+${number(points)}${state.combo > 1 ? ` ×${state.combo}` : ''}`;
    label.style.left = `${Math.max(8, at.left - from.left + at.width / 2 - 28)}px`;
    label.style.top = `${Math.max(8, at.top - from.top)}px`;
    stage.append(label);
    setTimeout(() => label.remove(), 820);
  }

  /** Lets the clock run for so long. It follows the time of day, so that it never drifts. */
  function run(milliseconds: number): void {
    state.endAt = Date.now() + milliseconds;
    state.banked = 0;
    ticking = window.setInterval(() => {
      if (leftMs(state, Date.now())) paintClock();
      else finish('time');
    }, 200);
    paintClock();
  }

  function stopTimers(): void {
    clearInterval(ticking);
    clearTimeout(pausing);
  }

  function finish(reason: EndReason): void {
    if (state.over) return;
    stopTimers();
    const left = reason === 'time' ? 0 : leftMs(state, Date.now());
    const bonus = game.bonus?.(reason, Math.floor(left / 1000)) ?? 0;
    Object.assign(state, { over: true, lock: false, freezeMs: left, endAt: 0, banked: 0 });
    state.score += bonus;
    const isRecord = keepBest(settings, store, prefs, state.score);
    state.end = { reason, bonus, isRecord, score: state.score, maxCombo: state.maxCombo };
    try {
      window.KorvaGameSave?.result({ game: settings.id, level: data.level, score: state.score });
    } catch {}
    game.settle?.(play);
    tone.play('end');
    button.disabled = true;
    setTimeout(() => {
      button.disabled = false;
    }, surprise);
    draw();
    overlay.focus({ preventScroll: true });
  }

  /** Deals a new board. A round that was running leaves no result. */
  function startRound(isStarted = !settings.ready): void {
    stopTimers();
    play.hush();
    write('status', '');
    write('audioStatus', '');
    Object.assign(state, newRound(), game.deal(play));
    isWaiting = !isStarted || (!!settings.ready && !game.isPlayable?.(play));
    draw();
  }

  function takeLevel(): void {
    data.level = levelOf(prefs.level);
    if (library) Object.assign(data, game.material(library, data.level));
  }

  function choose(choice: Partial<Prefs>): void {
    if (!data.ready && !('sound' in choice)) return;
    Object.assign(prefs, choice);
    keepPrefs(settings, store, prefs);
    if ('sound' in choice) {
      tone.unlock();
      draw();
      return;
    }
    takeLevel();
    startRound();
  }

  function paintClock(): void {
    const ms = shownMs(state, prefs.seconds, Date.now());
    const isLate = (isCounting(state) || state.freezeMs !== null) && ms <= settings.warning * 1000;
    write('hudTimeV', clockText(ms));
    for (const id of ['hudTime', 'stage']) byId(id).classList.toggle('warn', isLate);
    byId('barFill').style.width = `${Math.min(100, ms / prefs.seconds / 10)}%`;
  }

  function paintHud(): void {
    const record = best(settings, store, prefs);
    write('hudScoreV', number(state.score));
    write('hudComboV', `×${state.combo}`);
    write('hudRecV', record ? number(record) : '—');
    paintClock();
  }

  /** The window over the board: before a round in some games, after it in all. */
  function paintOverlay(): void {
    const { end } = state;
    const canPlay = !!end || !!game.isPlayable?.(play);
    overlay.hidden = !end && !(isWaiting && data.ready && !data.error);
    // A board that waits can't be played, by keyboard either.
    body.inert = !end && !overlay.hidden;
    byId('ovSeal').hidden = !end?.isRecord;
    button.hidden = !canPlay;
    write('ovPrimary', t(end ? 'replay' : 'start'));
    if (!end) {
      write('ovTitle', t('ready'));
      write('ovText', t(canPlay ? 'readyText' : 'few'));
      return;
    }
    write('ovTitle', end.isRecord ? t('recordTitle') : (game.endTitle?.(play, end.reason) ?? t('timeUp')));
    write(
      'ovText',
      [
        t('scoreLine', { s: number(end.score), c: end.maxCombo }),
        end.bonus && t('bonus', { n: number(end.bonus) }),
        t('recordKeep', { n: number(best(settings, store, prefs)) }),
      ]
        .filter(Boolean)
        .join(' · '),
    );
  }

  function board(): ComponentChild {
    const note = `game-note ${settings.prefix}-empty`;
    if (!data.ready) return <p class={note}>{t('loading')}</p>;
    if (data.error) return <h2 class={note}>{t('loadErr')}</h2>;
    return game.paint(play);
  }

  function draw(): void {
    paintSurroundings(game, play, choose);
    paintOverlay();
    keepFocus(body, () => render(board(), body));
    paintHud();
  }

  function pauseWhileHidden(): void {
    if (state.over) return;
    if (!document.hidden) {
      if (state.banked) run(state.banked);
    } else if (state.endAt) {
      const left = leftMs(state, Date.now());
      clearInterval(ticking);
      if (left) Object.assign(state, { banked: left, endAt: 0 });
      else finish('time');
    }
  }

  button.addEventListener('click', () => {
    if (state.end) startRound(true);
    else isWaiting = false;
    draw();
    focusBoard(body);
  });
  followArrows(body);
  document.addEventListener('pointerdown', tone.unlock, { passive: true });
  document.addEventListener('visibilitychange', pauseWhileHidden);
  motion.addEventListener('change', draw);
  let address = location.search;
  const chooseLanguage = startLanguageButtons({
    read: () => gameLocale(address),
    keep(chosen) {
      address = '';
      storeLocale(chosen);
    },
    draw,
  });

  const loaded = loadLibrary()
    .then((found) => {
      library = found;
      data.src = found.syllabus.source ?? {};
      for (const [level, words] of Object.entries(found.syllabus.vocab))
        data.levelCounts[level] = words.length;
      takeLevel();
    })
    .catch((error) => {
      console.warn(`[${settings.key}]`, error);
      data.error = true;
    })
    .then(() => {
      data.ready = true;
      startRound();
    });

  return {
    data,
    prefs,
    state,
    t,
    best: () => best(settings, store, prefs),
    /** Resolves once there are words to play with, or none will come. */
    loaded,
    choose,
    selectLevel(level: unknown): void {
      choose({ level: levelOf(level) });
      focusBoard(body);
    },
    setLang: (code: string) => chooseLanguage(localeOf(code) ?? 'fr'),
  };
}
