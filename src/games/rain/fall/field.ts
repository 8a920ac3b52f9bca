/** The stage with everything that falls on it. */
import type { RainItemRecord } from '../contract';
import { isSentence } from '../data/makers';
import type { Field, Game } from '../game';
import { guarded } from '../guarded';
import { iconOf } from '../missions/tasks';
import { meaningLanguage, missionText, say } from '../texts';
import { fallBy, freePlace, makeRoom, tooClose } from './places';
import { fallSpeed, leastFall, timeToRead } from './rules';

const effects = '.pl-float, .pl-half, .pl-blade, .pl-spark, .pl-toast';
const languages = { pinyin: 'zh-Latn', trans: undefined };

export function fieldOf(game: Game, stage: HTMLElement): Field {
  const { state } = game;
  /** The height of the stage without a keyboard over it. What is pressed together falls as long as before. */
  let whole = 0;
  let height = 0;
  let width = 0;

  const draw = ({ el, x, y }: RainItemRecord) => {
    el.style.transform = `translate3d(${x.toFixed(1)}px, ${y.toFixed(1)}px, 0)`;
  };
  const groundBelow = (item: RainItemRecord) => Math.min(height - 10, game.panel.above(item));

  function measure(): void {
    const before = height;
    width = stage.clientWidth;
    height = stage.clientHeight;
    if (!stage.style.height) whole = height;
    if (!before || before === height) return;
    // A keyboard has opened or closed. There is time to type; whatever is in the way is gone.
    const kept: RainItemRecord[] = [];
    for (const item of [...state.items].sort((a, b) => Number(b.gold) - Number(a.gold))) {
      item.y = item.gold && height < whole ? 8 : (item.y * height) / before;
      // The square to write in takes room from the stage, not from the score.
      if (item === state.act?.item && height === whole) item.y = Math.max(item.y, highest());
      if (item.gold || item.listenTarget || !kept.some((one) => tooClose(item, one))) kept.push(item);
      else field.remove(item);
      draw(item);
    }
  }
  new ResizeObserver(measure).observe(stage);

  /** Below whatever stands at the upper edge. */
  function top(signs = '.pl-hud, #hudMission, #ppHud, .pl-toast:not(.is-below)'): number {
    const edge = stage.getBoundingClientRect().top;
    const above = document.querySelectorAll<HTMLElement>(signs);
    const bottoms = [...above]
      .filter((one) => one.offsetParent)
      .map((one) => one.getBoundingClientRect().bottom - edge);
    return Math.ceil(Math.max(46, ...bottoms)) + 8;
  }

  /** Where the item that is being answered begins to fall. */
  const highest = () => (stage.classList.contains('tight') ? 8 : top('.pl-hud'));

  function elementOf(item: RainItemRecord): HTMLButtonElement {
    const element = document.createElement('button');
    element.type = 'button';
    element.className = 'pl-item';
    element.dataset['type'] = item.type;
    const line = (name: string, text: string, lang?: string) => {
      const part = document.createElement('span');
      part.className = name;
      part.textContent = text;
      if (lang) part.lang = lang;
      element.append(part);
    };
    if (item.tag) line('pl-tag', `${say('grammarTag')} · ${item.tag}`);
    if (item.reading) line('pl-reading', item.reading, 'zh-Latn');
    line(
      'pl-text',
      item.text,
      item.type in languages ? (languages[item.type as 'pinyin'] ?? meaningLanguage()) : 'zh-CN',
    );
    if (item.m) line('pl-task', `${iconOf(item.m)} ${missionText(item.m.id, 'name')}`);
    element.addEventListener('click', () => game.tasks.tap(item));
    return element;
  }

  /** Made in this frame, to be placed in the next one. */
  let coming: RainItemRecord | undefined;
  const room = () => Math.max(120, game.panel.free);

  function limitWidth({ el }: RainItemRecord): void {
    el.style.maxWidth = `${room() - 12}px`;
  }
  function readSize(item: RainItemRecord): void {
    item.w = item.el.offsetWidth;
    item.h = item.el.offsetHeight;
  }

  function place(item: RainItemRecord): void {
    const { el, gold, m } = item;
    readSize(item);
    item.y = top();
    const x = freePlace(item, state.items, room());
    if (x === undefined && !gold) {
      el.remove();
      return;
    }
    item.x = x ?? 6 + Math.random() * Math.max(1, room() - item.w - 12);
    if (m) item.slow = (m.slow ?? 1) * (isSentence(item.type) ? 1.7 : 1) * timeToRead(item);
    if (gold) {
      makeRoom(item, state.items);
      state.items.forEach(draw);
    }
    state.items.push(item);
    // The mission may have changed since.
    field.mark(item);
    draw(item);
    el.style.visibility = '';
    if (!gold) return;
    game.screen.buttons();
    if (!m?.all) requestAnimationFrame(() => state.items.includes(item) && game.panel.show(item));
  }

  const field: Field = {
    stage,
    get width() {
      return width;
    },
    get height() {
      return height;
    },
    get isBusy() {
      return !!coming;
    },

    add(content, gold) {
      if (!content) return;
      const mission = gold ? game.tasks.current() : undefined;
      const item = {
        ...content,
        id: ++state.uid,
        gold,
        m: mission ?? null,
        x: 0,
        y: 0,
        w: 0,
        h: 0,
        slow: 1,
        reading: guarded(() => window.KorvaPluieHook?.reading?.(content)),
      } as RainItemRecord;
      item.el = elementOf(item);
      field.mark(item);
      limitWidth(item);
      item.el.style.visibility = 'hidden';
      stage.append(item.el);
      coming = item;
      // It is measured once the browser has laid it out by itself: both in one frame would make a slow phone stumble.
      requestAnimationFrame(() => {
        if (coming !== item) return;
        coming = undefined;
        place(item);
      });
    },

    fall(seconds, factor) {
      const speed = fallSpeed({ width, height: whole }) * (height / whole);
      fallBy(speed * factor * seconds, state.items);
      const landed = state.items.filter((item) => item.y + item.h >= groundBelow(item));
      for (const item of state.items) if (!landed.includes(item)) draw(item);
      return landed;
    },

    lift(item) {
      // The panel may have taken room from the stage.
      measure();
      if (item.w > room() - 12) {
        limitWidth(item);
        readSize(item);
      }
      item.x = Math.max(0, Math.min(item.x, room() - item.w - 6));
      item.y = Math.min(item.y, highest());
      item.slow *= Math.max(1, leastFall / Math.max(1, groundBelow(item) - item.y - item.h));
      makeRoom(item, state.items);
      state.items.forEach(draw);
      // What is said of the mission stands clear of its word.
      const toast = stage.querySelector<HTMLElement>('.pl-toast');
      if (!toast) return;
      toast.classList.add('is-below');
      toast.style.top = `${Math.round(item.y + item.h + 32)}px`;
    },

    mark(item) {
      const isSought =
        !!game.tasks.current()?.listen && !item.gold && game.tasks.current()!.types.includes(item.type);
      item.el.classList.toggle('gold', item.gold);
      item.el.classList.toggle('tap', isSought);
      item.el.disabled = !isSought && item.m?.manual !== 'said' && item.m?.manual !== 'tap';
    },

    remove(item) {
      state.items = state.items.filter((one) => one !== item);
      // From here the keyboard goes on to the next word.
      if (document.activeElement === item.el) stage.focus({ preventScroll: true });
      item.el.remove();
    },

    clear() {
      for (const { el } of state.items) el.remove();
      state.items = [];
      coming?.el.remove();
      coming = undefined;
      game.panel.hide();
      for (const one of stage.querySelectorAll(effects)) one.remove();
    },
  };
  return field;
}
