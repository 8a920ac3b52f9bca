/**
 * The same pages serve two editions: the public one, with one menu of six entries everywhere, and the test edition on local
 * hosts, which keeps the menus of its pages and says what it is. Which one a page belongs to is decided anew on every call.
 */
import { inNativeApp } from '@/lib/native';
import { escapeMarkup } from '@/lib/text';
import { entries, type Section } from './menu';
import { railTexts, write } from './rail-labels';

declare global {
  interface Window {
    /** A test copy on a public host: never the public menu, always the test marks. */
    KORV_TEST_MENU?: boolean;
    /** A local preview of the public edition: always the public menu, never a test mark. */
    KORV_PUBLIC_PREVIEW?: boolean;
  }
}

type Place = Pick<Location, 'protocol' | 'hostname' | 'pathname' | 'search'>;

const guarded = (test: () => boolean): boolean => {
  try {
    return test();
  } catch {
    return false;
  }
};

export const isLocalHost = (at: Place = location): boolean =>
  guarded(
    () =>
      !inNativeApp() &&
      (at.protocol === 'file:' ||
        /^(localhost|127\.0\.0\.1|0\.0\.0\.0)$|^(192\.168|10|172\.(1[6-9]|2\d|3[01]))\./.test(at.hostname)),
  );

const isReleaseCopy = (at: Place) => at.pathname.includes('/release/v1/');
const asksForPublic = (at: Place) => /[?&]nav=public/.test(at.search);

/** The page gets the public menu. */
export const isPublicHost = (at: Place = location): boolean =>
  guarded(() => {
    if (window.KORV_TEST_MENU) return false;
    if (window.KORV_PUBLIC_PREVIEW) return true;
    if (at.protocol === 'file:' || isReleaseCopy(at)) return false;
    return asksForPublic(at) || !isLocalHost(at);
  });

/** The page says that it is a test version. */
export const isMarkedAsTest = (at: Place = location): boolean =>
  guarded(
    () =>
      !window.KORV_PUBLIC_PREVIEW &&
      (isLocalHost(at) || !!window.KORV_TEST_MENU) &&
      !isReleaseCopy(at) &&
      !asksForPublic(at),
  );

const sections: Record<Section, RegExp> = {
  home: /^\/$|\/index\.html$/,
  teachers: /\/learn\/teachers/,
  games: /\/learn\/(language-games|pluie-de-mots|cartes-paires|roue-eclair|touche-image|hanzi-pluie)/,
  messages: /\/pages\/messages\.html/,
  ask: /\/pages\/assistant\.html/,
  profile: /\/pages\/profile\.html/,
};

function addStyle(id: string, text: string): void {
  if (document.getElementById(id)) return;
  const style = document.createElement('style');
  style.id = id;
  style.textContent = text;
  document.head.append(style);
}

/** Keeps back the menus that are about to give way to the public one, for three seconds at most. */
export function holdMenus(): void {
  if (isPublicHost())
    addStyle(
      'knMenuWait',
      `:is(.kn-rail-nav,.bottom-nav):not([data-v1-menu]){animation:knMenuWait 3s step-end!important}
@keyframes knMenuWait{from{visibility:hidden}}`,
    );
}

/** Fills an element with the public menu, once. */
function fillMenu(element: Element | null, entryOf: (key: Section, isCurrent: boolean) => string): void {
  if (!element || element.hasAttribute('data-v1-menu')) return;
  element.innerHTML = (Object.keys(entries) as Section[])
    .map((key) => entryOf(key, sections[key].test(location.pathname)))
    .join('');
  element.setAttribute('data-v1-menu', '1');
}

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

export function paintBadge(): void {
  const badge = document.getElementById('knTestBadge');
  const text = railTexts().test;
  write(badge, text);
  badge?.setAttribute('aria-label', `${text} — ${location.host || 'local'}`);
}

export function markTestVersion(): void {
  if (!isMarkedAsTest()) return;
  document.documentElement.setAttribute('data-korva-version', 'test');
  if (document.getElementById('knTestBadge')) return;
  addStyle(
    'knTestBadgeStyle',
    `#knTestBadge{position:fixed;top:50%;right:0;z-index:60;padding:10px 3px;border-radius:8px 0 0 8px;background:#b45309;color:#fff;font-size:11px;font-weight:700;line-height:1.2;writing-mode:vertical-rl;transform:translateY(-50%);pointer-events:none}
@media (min-width:1024px){#knTestBadge{top:auto;right:16px;bottom:16px;padding:4px 12px;border-radius:999px;writing-mode:horizontal-tb;transform:none}}`,
  );
  const badge = document.createElement('div');
  badge.id = 'knTestBadge';
  badge.setAttribute('role', 'note');
  document.body.append(badge);
  paintBadge();
}

export function markTestChip(): void {
  if (!isMarkedAsTest()) return;
  if (!document.title.startsWith('[Test]')) document.title = `[Test] ${document.title}`;
  const logo = document.querySelector('.kn-rail-logo');
  if (!logo || document.getElementById('knTestChip')) return;
  const chip = document.createElement('span');
  chip.id = 'knTestChip';
  chip.textContent = 'Test';
  chip.setAttribute('aria-label', 'Version test — korvanest');
  chip.setAttribute('role', 'note');
  chip.style.cssText =
    'padding:1px 7px;border-radius:999px;background:#fdf6e7;color:#b45309;font-size:10px;font-weight:700;letter-spacing:.04em;text-transform:uppercase';
  logo.append(chip);
}
