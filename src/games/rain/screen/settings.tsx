/** The settings below the stage. During a run they only show. */
import { type ComponentChildren, render } from 'preact';
import { byId } from '@/lib/page/by-id';
import { bandOf } from '@/syllabus/levels';
import { gameLevels } from '../../shared/level';
import type { MissionDefRecord } from '../contract';
import { itemTypes, typeAvailable } from '../data/makers';
import type { Game } from '../game';
import { iconOf } from '../missions/tasks';
import { durations, keepPrefs } from '../prefs';
import { tryAllAgain } from '../speech/unreachable';
import { missionText, type RainText, say } from '../texts';

type ChipProps = {
  on: boolean;
  disabled?: boolean;
  tag?: string;
  choose(): void;
  children: ComponentChildren;
};

const Chip = ({ on, disabled, tag, choose, children }: ChipProps) => (
  <button
    type="button"
    class={on ? 'tab pl-chip on' : 'tab pl-chip'}
    aria-pressed={on}
    disabled={disabled}
    onClick={choose}
  >
    {children}
    {tag && <small class="soon">{tag}</small>}
  </button>
);

/** Puts something into a list or takes it out. The last one stays. */
function toggle<T>(list: T[], one: T): T[] {
  // If nothing was filtered out, the entry was missing and is added. Taking a from [a] would leave
  // nothing, so the old list is returned.
  const others = list.filter((other) => other !== one);
  if (others.length === list.length) return [...list, one];
  return others.length ? others : list;
}

/**
 * Binds the sound button and the speed slider once and returns draw, which may run as often as
 * needed: render updates the same containers in place.
 */
export function settingsOf(game: Game): () => void {
  const { state, prefs, data } = game;
  // Read once, when the settings are set up.
  const asksForMissions = new URLSearchParams(location.search).has('modes');

  // Every choice made here goes through this. prefs is changed in place because the screen and the
  // ear hold the same object; a new one would leave them with old values. It is stored before
  // anything is redrawn.
  function change(changes: Partial<typeof prefs>): void {
    Object.assign(prefs, changes);
    keepPrefs(prefs);
    draw();
    game.screen.hud();
  }

  function chipOf(mission: MissionDefRecord) {
    const { id } = mission;
    // One available type is enough for the mission to be offered.
    const hasData = mission.types.some((type) => typeAvailable(data, type));
    const isChosen = prefs.modes.includes(id);
    // A mission that is off stays usable if it was already chosen or if the address names modes.
    // Once taken out without such an address, it locks.
    const isLocked = !!mission.off && !isChosen && !asksForMissions;
    // The first that applies wins: missing data, then locked, then the microphone.
    const tag =
      (!hasData && say('onlyHsk1')) || (isLocked && say('soon')) || (mission.needsVoice && '🎙️') || '';
    // A chosen mission without data looks unchosen but stays in prefs.modes, so it is on again at
    // a level that has the data.
    return (
      <Chip
        key={id}
        on={hasData && isChosen}
        disabled={!hasData || isLocked || state.running}
        tag={tag}
        choose={() => change({ modes: toggle(prefs.modes, id) })}
      >
        {iconOf(mission)} {missionText(id, 'name') || id}
      </Chip>
    );
  }

  // Reads everything anew from state, prefs and data, and keeps nothing between calls.
  function draw(): void {
    const { running } = state;
    render(
      gameLevels.map((level) => {
        // Marks the level of the data in use, not the one in prefs.
        const on = level === data.level;
        return (
          <button
            key={level}
            type="button"
            class={on ? 'tab pl-lv on' : 'tab pl-lv'}
            aria-pressed={on}
            data-level={level}
            disabled={running}
            onClick={() => game.selectLevel(level)}
          >
            HSK {bandOf(level)}
            {!!data.levels[level]?.w && <small class="c">{data.levels[level].w}</small>}
          </button>
        );
      }),
      byId('levels'),
    );
    render(Object.values(game.missions).map(chipOf), byId('modes'));
    render(
      itemTypes.map((type) => {
        // As with missions, a type the level lacks shows as off without leaving prefs.types.
        const isAvailable = typeAvailable(data, type);
        return (
          <Chip
            key={type}
            on={isAvailable && prefs.types.includes(type)}
            disabled={!isAvailable || running}
            choose={() => change({ types: toggle(prefs.types, type) })}
          >
            {say(`types.${type}`)}
          </Chip>
        );
      }),
      byId('types'),
    );
    render(
      durations.map((dur) => (
        <Chip key={dur} on={prefs.dur === dur} disabled={running} choose={() => change({ dur })}>
          {say(`dur.${dur}` as RainText)}
        </Chip>
      )),
      byId('durations'),
    );
    render(
      (['auto', 'manual'] as const).map((mic) => (
        <Chip
          key={mic}
          on={prefs.mic === mic}
          disabled={running}
          choose={() => {
            // Has to come before showStatus, which passes over engines that isUnreachable names
            // when it looks for one.
            if (mic === 'auto') tryAllAgain();
            change({ mic });
            // change() redraws the settings and the score only, so the status of the microphone
            // needs its own call.
            game.ear.showStatus();
          }}
        >
          {say(mic === 'auto' ? 'micAuto' : 'micManual')}
        </Chip>
      )),
      byId('micPref'),
    );
    // Unlike the choices above, these aren't disabled during a run, so the sound can be turned off
    // at any time.
    render(
      [true, false].map((sound) => (
        <Chip key={sound} on={prefs.sound === sound} choose={() => setSound(sound)}>
          {sound ? '🔊' : '🔇'} {say(sound ? 'soundOn' : 'soundOff')}
        </Chip>
      )),
      byId('soundPref'),
    );
    // The button outside the settings shows the same preference and must agree with the chips.
    const sound = byId('soundBtn');
    sound.textContent = prefs.sound ? '🔊' : '🔇';
    sound.setAttribute('aria-pressed', String(prefs.sound));
    sound.setAttribute('aria-label', say('soundAria'));
    // Puts the slider where prefs has it, also when the speed came from storage.
    byId<HTMLInputElement>('speed').value = String(prefs.speed);
    byId('speedOut').textContent = `×${prefs.speed.toFixed(1)}`;
  }

  function setSound(sound: boolean): void {
    // The preference changes first, so that the tones, which ask for it through a function, find
    // the new value.
    change({ sound });
    game.screen.unlockSound();
  }
  byId('soundBtn').addEventListener('click', () => setSound(!prefs.sound));
  // Fires while the slider moves, so each step is stored and shown at once.
  byId<HTMLInputElement>('speed').addEventListener('input', ({ currentTarget }) =>
    change({ speed: Number((currentTarget as HTMLInputElement).value) }),
  );

  return draw;
}
