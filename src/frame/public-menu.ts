/*
 * Replaces the entries of the side rail and of the bottom bar with one common menu, on public
 * hosts only. Both are drawn from the same list of entries, with their own texts and icons, and
 * the entry of the current page is marked. A filled element carries an attribute that prevents a
 * second filling and that the styles of the bottom bar depend on.
 */
import { escapeMarkup } from '@/lib/text';
import { addStyle } from '@/ui/add-style';
import { isPublicHost } from './edition';
import { entries, gamePages, type Section } from './menu';
import { railTexts } from './rail-labels';

/**
 * Tested against the path alone. Home needs the bare root or a path ending in `/index.html`, so
 * `/test/index.html` belongs to it too. The names of the games are wrapped in a group; without it,
 * only the first would be tied to `/learn/`.
 */
const sections: Record<Section, RegExp> = {
  home: /^\/$|\/index\.html$/,
  teachers: /\/learn\/teachers/,
  games: new RegExp(`/learn/(${gamePages.source})`),
  messages: /\/pages\/messages\.html/,
  ask: /\/pages\/assistant\.html/,
  profile: /\/pages\/profile\.html/,
};

/** The page belongs to that section. */
const secActive = (key: Section) => sections[key].test(location.pathname);

/** Fills an element with the public menu, once. */
function fillMenu(element: Element | null, entryOf: (key: Section, isCurrent: boolean) => string): void {
  if (!element || element.hasAttribute('data-v1-menu')) return;
  // The order of the keys in `entries` is the order of the menu.
  element.innerHTML = (Object.keys(entries) as Section[]).map((key) => entryOf(key, secActive(key))).join('');
  element.setAttribute('data-v1-menu', '1');
}

/**
 * May run more than once on a page, since menus that are already filled are left alone.
 */
export function normalizePublicMenu(): void {
  if (!isPublicHost()) return;
  const { section, tab } = railTexts();
  addStyle(
    'knV1Brand',
    '.logo{color:#0d9488!important;-webkit-text-fill-color:#0d9488!important;background:none!important}',
  );
  fillMenu(
    document.querySelector('.kn-rail-nav'),
    (key, isCurrent) =>
      `<a href="${entries[key].href}" data-sec="${key}"${isCurrent ? ' class="is-active" aria-current="page"' : ''}>` +
      `<svg class="kn-rail-ico" viewBox="0 0 24 24" aria-hidden="true">${entries[key].icon.body}</svg>` +
      `<span class="kn-rail-txt">${escapeMarkup(section[key] ?? key)}</span></a>`,
  );
  // Equal shares and `min-width:0` let the entries become narrower than their labels, which are
  // then cut with an ellipsis.
  addStyle(
    'knV1Nav6',
    `.bottom-nav[data-v1-menu]{padding-bottom:calc(8px + env(safe-area-inset-bottom))}
.bottom-nav[data-v1-menu]>a{flex:1 1 0;min-width:0}
.bottom-nav[data-v1-menu] .label{max-width:100%;overflow:hidden;font-size:10px;text-overflow:ellipsis;white-space:nowrap}
.bottom-nav[data-v1-menu] .icon{font-size:17px}`,
  );
  fillMenu(
    document.querySelector('.bottom-nav'),
    (key, isCurrent) =>
      `<a class="bottom-nav-item${isCurrent ? ' active' : ''}" href="${entries[key].href}"${isCurrent ? ' aria-current="page"' : ''}>` +
      `<span class="icon" aria-hidden="true">${entries[key].emoji}</span>` +
      `<span class="label">${escapeMarkup(tab[key])}</span></a>`,
  );
  // Some pages carry an older bar of their own below the standard one.
  for (const nav of document.querySelectorAll<HTMLElement>('nav:not([class])'))
    if (/flex-direction\s*:\s*column/i.test(nav.querySelector('a')?.getAttribute('style') ?? ''))
      nav.style.display = 'none';
}
