/** The lower part of the stage, in which most missions are answered. */
import { type ComponentChildren, render } from 'preact';
import type { RainItemRecord } from '../contract';
import type { Game, Panel } from '../game';
import { missions } from '.';
import { isCompact } from './write/size';

const places = ['side', 'compact', 'pad-out'];

export function panelOf(game: Game, stage: HTMLElement): Panel {
  const { state } = game;
  const root = document.documentElement;
  const element = document.createElement('div');
  element.className = 'pl-act';
  element.hidden = true;
  stage.append(element);
  /** Where it begins, from the left and from below; nothing while it takes no room in the stage. */
  let area: { left: number; rise: number } | undefined;

  /** Its item has made room for it. */
  let isFitted = false;

  const measure = () => {
    const isInside = isFitted && !element.classList.contains('pad-out');
    area = isInside ? { left: element.offsetLeft, rise: stage.clientHeight - element.offsetTop } : undefined;
  };
  new ResizeObserver(measure).observe(element);

  function hide(): void {
    render(null, element);
    element.hidden = true;
    isFitted = false;
    element.classList.remove(...places);
    stage.classList.remove('writing', 'tight');
    document.body.classList.remove('pl-writing');
    root.style.removeProperty('--pl-pad');
    state.act = null;
    measure();
  }

  /** The square to write in stands beside the words, or below a narrow stage. All else stands beside them on a low one. */
  function place(item: RainItemRecord): void {
    const isPad = item.m!.manual === 'pad';
    const isNarrow = isCompact(game.field);
    const isBelow = isPad && isNarrow;
    const isBeside = !isNarrow && (isPad || game.field.height < 340);
    element.classList.toggle('compact', isNarrow);
    element.classList.toggle('pad-out', isBelow);
    document.body.classList.toggle('pl-writing', isBelow);
    element.classList.toggle('side', isBeside);
    stage.classList.toggle('writing', isBeside);
    // Whole sentences to choose from leave no room for anything but their own.
    stage.classList.toggle('tight', !!item.step && game.field.height < 480);
  }

  function open(item: RainItemRecord, content: ComponentChildren): void {
    state.act = { item };
    place(item);
    element.hidden = false;
    render(content, element);
    // Like the items, it is measured in the next frame.
    requestAnimationFrame(() => state.act?.item === item && fit(item));
  }

  function fit(item: RainItemRecord): void {
    isFitted = true;
    if (element.classList.contains('pad-out'))
      root.style.setProperty('--pl-pad', `${element.offsetHeight + 8}px`);
    measure();
    game.field.lift(item);
    // Whoever plays with the keyboard answers at once; on a phone this would open the keyboard over the game.
    if (matchMedia('(hover: hover)').matches)
      element.querySelector<HTMLElement>('input, button')?.focus({ preventScroll: true });
  }

  return {
    hide,
    show(item) {
      // What is typed or drawn already stays.
      if (state.act?.item === item) return;
      if (state.act) hide();
      const mission = item.m!;
      if (mission.needsVoice && !game.ear.isOn()) return game.run.drop(item);
      const content = missions[mission.id]?.ask?.(item, game);
      if (content) open(item, content);
    },
    above: ({ x, w }) => {
      if (!area) return Number.POSITIVE_INFINITY;
      const isBeside = element.classList.contains('side') && x + w <= area.left;
      return isBeside ? Number.POSITIVE_INFINITY : game.field.height - area.rise - 8;
    },
    get free() {
      return element.classList.contains('side') && area ? area.left : game.field.width;
    },
  };
}
