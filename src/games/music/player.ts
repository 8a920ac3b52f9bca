import { type Store, safeStore } from '@/lib/device/storage';
import { soundPresses } from '@/lib/speech/first-sound';
import { followSounds } from './other-sounds';
import { addressFrom, placeOf, readState, writeState } from './state';
import type { BgmTrackRecord } from './tracks';

const fadeIn = 1200;
const fadeOut = 500;
/** So long the music waits after the last other sound. */
const restoreDelay = 600;

const within = (value: number) => Math.min(1, Math.max(0, value));

export type Music = ReturnType<typeof music>;

/** Loops one track, as loud as wanted, and not at all while the page has something else to be heard. */
export function music(
  list: readonly BgmTrackRecord[],
  changed: () => void,
  store: Store | undefined = safeStore(),
) {
  const tracks = list.filter(({ url }) => url);
  const state = readState(store);
  /** Made when it is first needed: nothing is fetched while the music is off. */
  let player: HTMLAudioElement | undefined;
  let given = '';
  let ducked = false;
  let restoring = 0;
  let fading = 0;
  let waitsForTap = false;

  const hears = followSounds(() => player, { begun: duck, ended: unduck });

  function save(changes: Partial<typeof state>): void {
    Object.assign(state, changes);
    writeState(store, state);
    changed();
  }

  /** One fade at a time; a new one drops what the former would have done in the end. */
  function fade(to: number, milliseconds: number, then = () => {}): void {
    cancelAnimationFrame(fading);
    const sound = player;
    if (!sound) {
      then();
      return;
    }
    const from = sound.volume;
    const start = performance.now();
    const step = () => {
      const share = milliseconds > 0 ? Math.min(1, (performance.now() - start) / milliseconds) : 1;
      sound.volume = within(from + (to - from) * share);
      if (share < 1) fading = requestAnimationFrame(step);
      else then();
    };
    step();
  }

  function start(): void {
    if (!player) return;
    player.volume = 0;
    // Before the first tap on a page, browsers refuse.
    player.play().catch(() => {});
    fade(state.volume, fadeIn);
  }

  function play(): void {
    const track = tracks[placeOf(state.track, tracks.length) ?? 0];
    if (!track) return;
    if (!player) {
      player = new Audio();
      player.loop = true;
      player.preload = 'none';
      player.onerror = () => setOn(false);
    }
    if (given !== track.url) {
      given = track.url;
      player.src = addressFrom(location.pathname, track.url);
    }
    if (hears()) {
      ducked = true;
      unduck();
    } else start();
  }

  function setOn(on: boolean): void {
    save({ on });
    if (on) {
      playAtTap();
      play();
    } else fade(0, fadeOut, () => player?.pause());
  }

  function duck(): void {
    if (!state.on) return;
    ducked = true;
    clearTimeout(restoring);
    if (player && !player.paused)
      fade(0, fadeOut, () => {
        // Some phones leave the volume to the learner; there, only a pause is silent.
        if (player?.volume) player.pause();
      });
  }

  function unduck(): void {
    if (!state.on) {
      ducked = false;
      return;
    }
    clearTimeout(restoring);
    restoring = window.setTimeout(() => {
      if (!state.on) ducked = false;
      else if (hears()) unduck();
      else if (ducked) {
        ducked = false;
        if (player?.paused) start();
        else fade(state.volume, fadeIn);
      }
    }, restoreDelay);
  }

  function atTap(): void {
    if (state.on && (!player || player.paused)) {
      if (!ducked) play();
      return;
    }
    waitsForTap = false;
    for (const type of soundPresses) removeEventListener(type, atTap, true);
  }

  /** A page plays nothing before it is touched. */
  function playAtTap(): void {
    if (waitsForTap) return;
    waitsForTap = true;
    for (const type of soundPresses) addEventListener(type, atTap, true);
  }

  return {
    tracks,
    state: state as Readonly<typeof state>,
    setOn,
    playAtTap,
    setTrack(track: number): void {
      save({ track });
      if (state.on) play();
    },
    setVolume(volume: number): void {
      save({ volume: within(volume) });
      if (player && !ducked && !player.paused) fade(state.volume, 200);
    },
    silenceFor(milliseconds?: number): void {
      duck();
      setTimeout(unduck, milliseconds || 2000);
    },
  };
}
