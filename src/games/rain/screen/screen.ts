/** What stands around the falling words: score, mission, buttons, messages and the window over the stage. */
import { byId } from '@/lib/page/by-id';
import { bandOf } from '@/syllabus/levels';
import { tones } from '../../shared/tones';
import type { RainItemRecord } from '../contract';
import { isSentence } from '../data/makers';
import { passing, prefersStill } from '../fall/effects';
import { speedFactor } from '../fall/rules';
import { sounds } from '../fall/sounds';
import type { Game, OverlayKind, Screen } from '../game';
import { iconOf } from '../missions/tasks';
import { meaningLanguage, missionText, type RainText, say } from '../texts';
import { settingsOf } from './settings';

/**
 * Leaves equal text alone, so that repeated calls cause no needless changes to the page.
 */
const put = (element: Element, text: string) => {
  if (element.textContent !== text) element.textContent = text;
};
const write = (id: string, text: string) => put(byId(id), text);
/** A button with an icon keeps its words for those who can't see it. */
const label = (id: string, text: string) => {
  // Only the span is rewritten where there is one, since setting the text of the whole button
  // would remove its icon.
  const button = byId(id);
  put(button.querySelector('span') ?? button, text);
};
const withPart = (number: number) => number.toFixed(1);

/**
 * The end has no entry because result() works out its badge and words from the score.
 */
const badges: Record<Exclude<OverlayKind, 'end'>, [badge: string, title: RainText, text?: RainText]> = {
  ready: ['🌧️', 'ovReady', 'ovReadyText'],
  pause: ['⏸️', 'ovPause'],
  loading: ['⏳', 'loading'],
  error: ['⚠️', 'loadErr'],
};

/**
 * Needs only state, prefs and data at once; run, tasks, ear and field are looked up when a method
 * runs. The three are held by reference, so they must be changed in place, not replaced.
 */
export function screenOf(game: Game): Screen {
  const { state, prefs, data } = game;
  const { play, unlock } = tones(sounds, () => prefs.sound);
  const isActive = () => game.run.isActive();
  const isOverlaid = () => !byId('overlay').hidden;

  // Messages and what falls begin below the bar with the score.
  const bar = document.querySelector('.pl-hud');
  // Follows the height of the bar, which changes when its text wraps, and hands it to the styles
  // as --bar.
  if (bar)
    new ResizeObserver(([entry]) =>
      game.field.stage.style.setProperty('--bar', `${entry!.borderBoxSize[0]!.blockSize}px`),
    ).observe(bar);

  function hud(): void {
    write('score', String(state.score));
    const mission = game.tasks.current();
    byId('hudMission').hidden = byId('meta').hidden = !mission || !state.running;
    // The bar shrinks with the time left: 45 of 60 seconds gone gives scaleX(0.25). Without a
    // limit it stays full, and past the end it stops at 0.
    byId('timeLeft').style.transform =
      `scaleX(${prefs.dur ? Math.max(0, 1 - state.elapsed / prefs.dur) : 1})`;
    if (!mission) return;
    write('hudMission', `${iconOf(mission)} ${missionText(mission.id, 'name')}`);
    const v = speedFactor({ ...prefs, level: data.level, elapsed: state.elapsed, hits: state.hits });
    // Rounded up, so 0 s shows only when the time is really over: at 44.2 of 60 seconds it reads
    // 16 s.
    const l = prefs.dur ? `${Math.max(0, Math.ceil(prefs.dur - state.elapsed))} s` : say('infinite');
    write('meta', say('meta', { lv: bandOf(data.level), v: withPart(v), l }));
  }

  // Derives each button from the state anew, so it has to be called after any change to the run,
  // the pause or the target.
  function buttons(): void {
    const { running, paused, played, score, hits, misses } = state;
    // Even a run that isn't marked as played counts once it has a score, a hit or a miss.
    const again = played || score + hits + misses > 0;
    byId('startBtn').hidden = running || isOverlaid();
    label('startBtn', say(again ? 'restart' : 'start'));
    label('ovStart', say(paused ? 'resume' : played ? 'restart' : 'start'));
    label('pauseBtn', say(paused ? 'resume' : 'pause'));
    label('stopBtn', say('stop'));
    byId<HTMLButtonElement>('pauseBtn').disabled = byId<HTMLButtonElement>('stopBtn').disabled = !running;

    // The item is needed as well as the yes or no, because its type picks the words on the button.
    const item = isActive() ? game.tasks.canBeSaid() : undefined;
    const isManual = game.ear.isManual();
    byId('saidBtn').hidden = !item;
    byId('saidBtn').dataset['selfEval'] = isManual ? '1' : '0';
    if (item && isSentence(item.type)) label('saidBtn', say(isManual ? 'saidSentenceSelf' : 'saidSentence'));
    else label('saidBtn', say(isManual ? 'saidSelf' : 'said'));
    byId('replayBtn').hidden = !(isActive() && game.tasks.target());
    label('replayBtn', say('replay'));
  }

  // Eight points win the star whatever the hits. Below that, three hits give the good title, one
  // or two give the target with the plain title, and none gives the rain cloud.
  function result(): [badge: string, title: RainText, text: string] {
    const { score: s, hits: h, misses: m, vmax } = state;
    const text = say('ovEndText', { s, h, m, mx: withPart(vmax) });
    if (s >= 8) return ['🌟', 'ovEndGreat', text];
    return [h ? '🎯' : '🌧️', h >= 3 ? 'ovEndGood' : 'ovEnd', text];
  }

  // Without a kind the window closes. The kind is also left in the dataset, where drawTexts finds
  // it to write the same window in another language.
  function overlay(kind?: OverlayKind): void {
    const element = byId('overlay');
    element.hidden = !kind;
    if (kind) {
      const [badge, title, text] = kind === 'end' ? result() : badges[kind];
      element.dataset['kind'] = kind;
      write('ovBadge', badge);
      write('ovTitle', say(title));
      // A pause has no text of its own, so the old one is cleared.
      write('ovText', kind === 'end' ? text! : text ? say(text as RainText) : '');
      byId('ovStats').hidden = byId('ovCfg').hidden = kind !== 'end';
      byId('ovStart').hidden = kind === 'loading' || kind === 'error';
      label('ovCfg', say('cfgBtn'));
      const { score, hits, misses, vmax } = state;
      write('endScore', String(score));
      write('endHits', `${hits}/${hits + misses}`);
      write('endSpeed', `×${withPart(vmax)}`);
    }
    // Comes after hidden is set, because startBtn shows only while no window lies over the stage.
    buttons();
    // Must come last: a hidden button takes no focus, and ovStart may have been hidden by the
    // loading window before.
    if (kind === 'pause') byId('ovStart').focus({ preventScroll: true });
  }

  function toast(text: string, item?: RainItemRecord): void {
    const { stage } = game.field;
    // Only one message stands at a time; a new one replaces the older.
    for (const older of stage.querySelectorAll('.pl-toast')) older.remove();
    const element = passing(stage, 'pl-toast', prefersStill() ? 1600 : 1900, text);
    // A message should be read aloud, so it mustn't stay hidden from screen readers.
    element.removeAttribute('aria-hidden');
    element.setAttribute('role', 'status');
    // Just below the item it speaks of: y 100 and height 40 put it at 148 pixels.
    if (item) element.style.top = `${Math.round(item.y + item.h + 8)}px`;
  }

  // Shows what the item was and meant. For a character without a word it looks first for a word
  // that is exactly that character, then for the first one containing it, with data.words ahead of
  // everyWord.
  function explain(item: RainItemRecord): void {
    const { text, type, sent } = item;
    const isChar = type === 'char';
    /** A character alone may mean nothing; then it is shown in a word. */
    const word =
      item.word ??
      (isChar
        ? (data.everyWord.find(({ hanzi }) => hanzi === text) ??
          [...data.words, ...data.everyWord].find(({ hanzi }) => hanzi.includes(text)))
        : undefined);
    const hanzi = isChar ? text : (word?.hanzi ?? text);
    // Set only when the word differs from what is shown: 学 found through 学习 gets that word and its
    // pinyin as an example, while 学 found as a word gets none.
    const example = word && word.hanzi !== hanzi && `${word.hanzi} ${word.pinyin}`;
    // A sentence has no word, so its own translations serve.
    const meaning = (word?.trans ?? sent?.translations)?.[meaningLanguage()];
    write('lastWord', hanzi);
    write(
      'lastMeaning',
      [!isSentence(type) && game.audio.pinyinHint(item), example, meaning].filter(Boolean).join(' · '),
    );
  }

  return {
    hud,
    buttons,
    settings: settingsOf(game),
    overlay,
    toast,
    explain,
    tell: (text) => write('heard', text),
    // Always updates the status line. During a run a reason is also written where the last word
    // stands, except forced, which the learner chose.
    status(kind, why = '') {
      const element = byId('micStatus');
      element.className = `pl-mic ${kind === 'manual' ? 'warn' : 'ok'}`;
      const text = say(`mic.${kind}` as RainText, { why: why && say(`mic.why.${why}`) });
      write('micStatus', text);
      // While words fall, the settings are out of sight.
      if (!state.running || !why || why === 'forced') return;
      write('lastWord', '');
      write('lastMeaning', text);
    },
    play,
    unlockSound: unlock,
    showStage(block) {
      const { stage } = game.field;
      const { top } = stage.getBoundingClientRect();
      const { bottom } = document.querySelector('.pl-controls')!.getBoundingClientRect();
      // Nothing moves if the stage and the controls are already in view. The extra pixel allows
      // for fractions, such as a bottom at 800.6 in a window of 800.
      if (block === 'start' && top >= 0 && bottom <= innerHeight + 1) return;
      stage.scrollIntoView({ block, behavior: prefersStill() ? 'auto' : 'smooth' });
    },
  };
}
