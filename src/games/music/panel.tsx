/*
 * Draws the music button and its panel from the player's state and keeps nothing itself. A choice
 * goes to the player, which saves it and then has the panel drawn again with the new values.
 * Whether the panel is open is held by the caller: it comes in as isOpen and changes through open.
 */
import texts from 'texts:bgm';
import { phrases } from '@/i18n/phrases';
import { byId } from '@/lib/page/by-id';
import type { bgm } from '../texts/music.json';
import type { Music } from './player';
import { placeOf } from './state';

const say = phrases<Record<keyof typeof bgm, string>>(texts);

type Props = { music: Music; isOpen: boolean; open(isOpen: boolean): void };

/** The button of the music, and what one can choose. */
export function MusicPanel({ music, isOpen, open }: Props) {
  const { tracks, state } = music;
  const choose = (track: number) => {
    // The track is set before the music goes on, so that setOn starts the new one at once. If the
    // music is on already, setTrack changes over by itself.
    music.setTrack(track);
    if (!state.on) music.setOn(true);
  };
  // The closed panel is hidden, not removed, so aria-controls still has its target. The slider
  // runs from 0 to 100 while the player counts from 0 to 1: 0.45 stands at 45.
  return (
    <>
      <button
        id="bgmBtn"
        type="button"
        class={`bgm-btn ${state.on ? 'is-on' : ''}`}
        aria-label={say('settings')}
        title={say(state.on ? 'onTitle' : 'offTitle')}
        aria-pressed={state.on}
        aria-expanded={isOpen}
        aria-controls="bgmPanel"
        onClick={() => open(!isOpen)}
      >
        {state.on ? '🎵' : '🎶'}
      </button>
      <div
        id="bgmPanel"
        role="dialog"
        aria-label={say('title')}
        hidden={!isOpen}
        onKeyDown={({ key }) => {
          if (key !== 'Escape') return;
          // Focus returns to the button before the panel closes; otherwise it would be left on
          // something hidden.
          byId('bgmBtn').focus();
          open(false);
        }}
      >
        <h2>{say('title')}</h2>
        <div role="menu" aria-label={say('title')}>
          {tracks.map(({ url, title, artist }, place) => {
            // A stored place past the end marks the last track: of five, 9 marks place 4.
            const isChosen = place === placeOf(state.track, tracks.length);
            return (
              <button
                key={url}
                type="button"
                role="menuitemradio"
                class={`bgm-item ${isChosen ? 'is-active' : ''}`}
                data-track={place}
                aria-checked={isChosen}
                onClick={() => choose(place)}
              >
                <span aria-hidden="true">{isChosen ? '♪' : '·'}</span>
                <span>
                  <b>{title}</b>
                  <small>{artist || 'CC0'}</small>
                </span>
              </button>
            );
          })}
        </div>
        <p class="bgm-volume">
          <span aria-hidden="true">🔈</span>
          <input
            id="bgmVolume"
            type="range"
            min={0}
            max={100}
            step={5}
            value={Math.round(state.volume * 100)}
            aria-label={say('volume')}
            onInput={(event) => music.setVolume(Number(event.currentTarget.value) / 100)}
          />
          <span aria-hidden="true">🔊</span>
        </p>
        <small>{say('credit')}</small>
        <button
          id="bgmOff"
          type="button"
          class="btn btn-secondary btn-small"
          disabled={!state.on}
          onClick={() => music.setOn(false)}
        >
          {say('close')}
        </button>
      </div>
    </>
  );
}
