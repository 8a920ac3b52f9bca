import { render } from 'preact';
import { hasMusic } from '@/frame/music';
import { followLocale } from '@/i18n/t';
import { whenReady } from '@/lib/page/ready';
import { onPressElsewhere } from '@/ui/press-elsewhere';
import { MusicPanel } from './panel';
import { music } from './player';
import type {} from './tracks';

/** The background music of a page. */
export interface KorvaBgm {
  play(): void;
  pause(): void;
  setTrack(index: number): void;
  setVolume(volume: number): void;
  isOn(): boolean;
  /** Makes room for a sound that the page can't notice by itself. */
  silenceFor(milliseconds?: number): void;
  /** Shows the button, on the pages that have music. */
  mount(): void;
}

declare global {
  interface Window {
    KorvaBgm?: KorvaBgm;
  }
}

export function startMusic(): void {
  let wrap: HTMLElement | undefined;
  let isOpen = false;
  const player = music(window.KORVA_BGM_TRACKS ?? [], draw);

  function draw(): void {
    if (!wrap) return;
    const open = (wanted: boolean) => {
      isOpen = wanted;
      draw();
    };
    render(<MusicPanel music={player} isOpen={isOpen} open={open} />, wrap);
  }

  function mount(): void {
    if (wrap || !player.tracks.length || !hasMusic()) return;
    wrap = document.createElement('div');
    wrap.className = 'bgm-wrap';
    document.body.append(wrap);
    // The page itself doesn't mean taps on the music.
    wrap.addEventListener('click', (event) => event.stopPropagation());
    onPressElsewhere([wrap], () => {
      isOpen = false;
      draw();
    });
    followLocale(draw);
    if (player.state.on) player.playAtTap();
  }

  window.KorvaBgm = {
    play: () => player.setOn(true),
    pause: () => player.setOn(false),
    setTrack: player.setTrack,
    setVolume: player.setVolume,
    isOn: () => player.state.on,
    silenceFor: player.silenceFor,
    mount,
  };
  whenReady(mount);
  document.addEventListener('korva:header-ready', mount);
  addEventListener('load', mount);
}
