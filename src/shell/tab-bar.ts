/** Shows the page's own bottom bar as a native one, where the phone has such a bar. */
import type { NativeTab } from '@/lib/page/native';
import { whenReady } from '@/lib/page/ready';
import { plugin, quietly } from './bridge';

declare global {
  interface Window {
    __KORVA_TABBAR__?: {
      /** The last list as JSON, or "none" when the native bar was hidden. */
      sent?: string;
      /** The page's own tabs. */
      anchors: HTMLElement[];
      native: boolean;
      errors: number;
      /** Whether the page's own bar gives way to the native one. */
      hidden: boolean;
      sync(): void;
    };
  }
}

/**
 * Line breaks and indents in the markup become single blanks, so they neither reach the native
 * label nor make an unchanged list look new.
 */
const clean = (text: string | null | undefined) => (text ?? '').replace(/\s+/g, ' ').trim();

function tabOf(item: HTMLElement): NativeTab {
  const icon = item.querySelector('.bottom-nav-icon, .icon');
  // Without a `.label` the last span serves. The icon may be a span itself and must not be taken
  // for the label.
  const label =
    item.querySelector('.label') ?? [...item.querySelectorAll('span')].filter((span) => span !== icon).at(-1);
  return {
    icon: clean(icon?.textContent),
    label: clean(label?.textContent) || clean(item.getAttribute('aria-label')),
    href: item instanceof HTMLAnchorElement ? item.href : '',
    active: item.classList.contains('active'),
  };
}

export function tabBar(): void {
  const bar = plugin('KorvaTabBar');
  if (!bar) return;

  const style = document.createElement('style');
  style.id = 'korva-app-hide-web-tabbar';
  // Hides the bar by a rule and leaves it in the document, since its items are still read for
  // changes and clicked for the native tabs.
  style.textContent = '.bottom-nav, body.kn-shell nav.bottom-nav { display: none !important; }';
  function hideWebBar(hidden: boolean): void {
    state.hidden = hidden;
    if (hidden) document.head.append(style);
    else style.remove();
  }

  // The page's bar gives way only after the native one has taken the tabs. If that fails it comes
  // back, so the learner keeps a way to navigate.
  async function send(tabs: NativeTab[]): Promise<void> {
    try {
      await bar!.setTabs({ tabs });
      state.native = true;
    } catch {
      state.errors++;
      state.native = false;
    }
    hideWebBar(state.native);
  }

  const state: NonNullable<Window['__KORVA_TABBAR__']> = {
    anchors: [],
    native: false,
    errors: 0,
    hidden: false,
    sync() {
      state.anchors = [
        ...(document.querySelector('.bottom-nav')?.querySelectorAll<HTMLElement>('.bottom-nav-item') ?? []),
      ];
      const tabs = state.anchors.map(tabOf);
      // "none" can't equal the JSON of a list, so one comparison covers both a changed list and a
      // bar that went away.
      const list = tabs.length ? JSON.stringify(tabs) : 'none';
      // The bar may still come.
      if (list === state.sent || (!tabs.length && document.readyState !== 'complete')) return;
      // Set before the answer comes, so that changes to the page meanwhile don't send the same
      // list again.
      state.sent = list;
      if (tabs.length) {
        send(tabs);
        return;
      }
      hideWebBar(false);
      bar.hide({}).catch(() => {});
    },
  };
  window.__KORVA_TABBAR__ = state;

  let timer = 0;
  const soon = () => {
    clearTimeout(timer);
    // Waits for 120 ms without a change, so a page that is still being built leads to one sync.
    timer = window.setTimeout(() => quietly(state.sync), 120);
  };
  // Adding or removing the style above is itself a change seen here; the comparison with the last
  // list sent ends that round.
  new MutationObserver(soon).observe(document, {
    childList: true,
    subtree: true,
    characterData: true,
    attributes: true,
    attributeFilter: ['class'],
  });
  whenReady(soon);
  addEventListener('load', () => {
    soon();
    // Of the attributes only `class` is observed, so this later pass also picks up an `href` or
    // `aria-label` set while the page was starting.
    setTimeout(() => quietly(state.sync), 1500);
  });
  quietly(() =>
    bar.on('tabSelected', ({ index, href }) => {
      // The index counts in the list last read from the page. A click on the page's own item runs
      // its handlers too; the address serves only when there is no such item.
      const own = state.anchors[index];
      if (own) own.click();
      else if (href) location.assign(href);
    }),
  );
}
