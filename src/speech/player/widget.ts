/*
 * Builds the control for one sound: button, label, play counter and status line, returned
 * unattached for the caller to place. Playing is left to the `play` callback. The widget keeps its
 * count in a closure, locks the button from the click until `onEnd`, and gives a play back when
 * nobody heard it.
 */
import texts from 'texts:speech.widget';
import { phrases } from '@/i18n/phrases';
import { addStyle } from '@/ui/add-style';
import type fr from '../texts/fr.json';
import { type AudioMaterial, type PlayOptions, textOf } from './player';
import style from './widget.css' with { type: 'text' };

export type WidgetOptions = {
  /** 0 allows any number of plays. */
  maxPlays?: number;
  autoPlay?: boolean;
  rate?: number;
  /** Shows the text, which would give the answer away in an exam. */
  showText?: boolean;
};

const say = phrases<(typeof fr)['speech']['widget']>(texts);

function part<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, name: string, text = '') {
  const element = document.createElement(tag);
  element.className = name;
  element.textContent = text;
  return element;
}

/** A play button for one sound, with a limit to how often it plays. */
export function createWidget(
  play: (material: AudioMaterial, options: PlayOptions) => void,
  material: AudioMaterial,
  { maxPlays = 0, autoPlay = false, rate = 0.9, showText = false }: WidgetOptions = {},
): HTMLElement {
  addStyle('ka-style', style);
  const widget = part('div', 'ka-audio-widget');
  const button = part('button', 'ka-play-btn btn btn-icon', '🔊');
  const text = showText && textOf(material);
  const label = part('span', 'ka-label', text ? `🔊 ${text}` : say('listen'));
  const count = part('span', 'ka-count', maxPlays ? `0/${maxPlays}` : '');
  const status = part('span', 'ka-status');
  button.type = 'button';
  button.setAttribute('aria-label', label.textContent!);
  status.setAttribute('role', 'status');
  status.hidden = true;
  widget.append(button, label, count, status);

  let plays = 0;
  // `more` is 1 at a click and -1 after silence: with `maxPlays` 2 a failed first play shows 1/2,
  // then 0/2 again.
  const spend = (more: number) => {
    plays += more;
    if (maxPlays) count.textContent = `${plays}/${maxPlays}`;
  };
  button.onclick = () => {
    const spent = maxPlays > 0 && plays >= maxPlays;
    status.hidden = false;
    status.classList.toggle('ka-limit', spent);
    if (spent) {
      status.textContent = say('playLimit');
      return;
    }
    spend(1);
    // Keeps a second click from spending another play meanwhile. Only `onEnd` unlocks it, so
    // `play` has to call that on failure too.
    button.disabled = true;
    status.textContent = say('playing');
    play(material, {
      autoPlay: true,
      rate,
      onEnd(silent) {
        if (silent) spend(-1);
        button.disabled = false;
        status.hidden = true;
      },
    });
  };
  // Goes through the click handler, so the automatic play counts towards the limit.
  if (autoPlay) setTimeout(() => button.click(), 300);
  return widget;
}
