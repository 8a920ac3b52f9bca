/*
 * Runs the preparation window of a game: mounting stores the config, opening works out a
 * selection, and each change replaces that selection and draws the Preact tree again into one
 * reused cover. Config, selection, what was asked for and the last start live in the closure and
 * are shared by its functions. `mount` has to come first, because opening, drawing and starting do
 * nothing without a config.
 */
import { render } from 'preact';
import { currentLocale } from '@/i18n/t';
import { type Store, safeStore } from '@/lib/device/storage';
import { whenReady } from '@/lib/page/ready';
import { addStyle } from '@/ui/add-style';
import { coverOf } from '../shared/cover';
import type { GamePrep, GamePrepConfigRecord, GamePrepSelectionRecord } from './contract';
import style from './prep.css' with { type: 'text' };
import { type Asked, begin, changed, chosen, keepChoice, levelAsked, type Selection } from './rules';
import { PrepView } from './view';

export function gamePrep(store: Store | undefined = safeStore()): GamePrep {
  let config: GamePrepConfigRecord | undefined;
  let selection: Selection | undefined;
  let asked: Asked = {};
  let last: GamePrepSelectionRecord | null = null;
  let cover: ReturnType<typeof coverOf> | undefined;
  /** Each window built is a new one, even where only its language differs. */
  let built = 0;
  let language = currentLocale();

  function makeCover() {
    addStyle('gamePrepStyle', style);
    return coverOf('gamePrep', 'gpTitle');
  }

  /** The bar with the way back stays in sight. */
  function place(): void {
    const bar = document.querySelector('.topbar')?.getBoundingClientRect();
    // A bar that ends at 60.4px gives 61 + 12 = 73px; with no bar, or one scrolled out of sight,
    // the margin is 16px.
    const top = Math.max(16, bar ? Math.ceil(bar.bottom) + 12 : 0);
    cover?.element.style.setProperty('--top', `${top}px`);
  }

  function draw(): void {
    if (!config || !selection) return;
    const view = (
      <PrepView
        key={built}
        config={config}
        selection={selection}
        change={(changes) => {
          selection = changed(config!, selection!, changes);
          draw();
        }}
        start={start}
      />
    );
    cover ??= makeCover();
    render(view, cover.element);
  }

  function build(): void {
    // The new key makes Preact mount the view afresh, which drops the messages inside the checks;
    // a redraw after a change keeps them.
    built++;
    language = currentLocale();
    draw();
    place();
  }

  function start(): void {
    if (!config || !selection) return;
    last = chosen(config, selection);
    keepChoice(store, last, asked);
    // `keepChoice` needs the old value, so this comes after it. Starting at the level asked for
    // keeps that request for the next opening; any other level drops it, and the kept choice
    // counts. The mode asked for is dropped either way.
    asked = last.level === asked.level ? { level: asked.level } : {};
    cover?.close();
    try {
      config.onStart?.(last);
    } catch (error) {
      console.warn('[prep]', error);
    }
  }

  function open(): void {
    if (!config) return;
    selection = begin(config, store, asked);
    build();
    cover!.open();
    place();
    requestAnimationFrame(place);
  }

  function followPage(): void {
    const rebuild = () => cover?.isOpen() && language !== currentLocale() && build();
    addEventListener('resize', () => cover?.isOpen() && place());
    document.addEventListener('korva:locale-changed', rebuild);
    new MutationObserver(rebuild).observe(document.documentElement, { attributeFilter: ['lang'] });
    addEventListener('storage', ({ key }) => key && /locale|lang_korva/i.test(key) && rebuild());
  }

  return {
    VERSION: '1.0',
    mount(given) {
      // Mounting again only replaces the config; the listeners must not be added twice.
      if (!config) followPage();
      config = { ...given, skills: given.skills ?? [], tests: given.tests ?? [] };
      asked = { level: levelAsked(), ...(given.modeAtFirst && { mode: given.modeAtFirst }) };
      if (!given.defer) whenReady(open);
    },
    open,
    close: () => cover?.close(),
    last: () => last,
  };
}
