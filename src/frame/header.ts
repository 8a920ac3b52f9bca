/*
 * Brings the header and the bottom bar to life once their markup stands in the page: current link,
 * mobile menu, search, languages, role entry and scroll effect. Each binder finds its own elements
 * and returns quietly where they are missing, so it can run on pages that lack them. The fragment
 * loader runs them for a header that is already built, and again after it has put a fetched one in
 * its place. Search and languages therefore mark the element they have wired, and skip it on a
 * second call.
 */
import { activeRoleOf, localAccountOf, readLocalAccounts, roleNames } from '@/cloud/local-accounts';
import { readAnySession } from '@/cloud/session-record';
import { bindLanguages } from '@/i18n/language-menu';
import type { KorvaI18n } from '@/i18n/runtime';
import { t } from '@/i18n/t';
import { getNavTargetFile, getPageBase } from '../lib/page/address';
import { showInterfaceNotice } from './notice';

type StartRuntime = () => Promise<KorvaI18n | undefined>;

/** Marks an element as wired; tells whether it was still free. */
function claim(element: Element, mark: string): boolean {
  // The mark lives on the element itself, so an element that new markup puts in its place is free
  // again.
  if (element.hasAttribute(mark)) return false;
  element.setAttribute(mark, 'true');
  return true;
}

export function bindHeaderNav(): void {
  const target = getNavTargetFile();
  for (const link of document.querySelectorAll('#siteHeader .nav-link')) {
    // Only the last part of the address counts: `../pages/learn.html` is compared as `learn.html`.
    // A link without an address never matches.
    if (link.getAttribute('href')?.split('/').at(-1) !== target) continue;
    link.classList.add('active');
    link.setAttribute('aria-current', 'page');
  }
}

export function bindBottomNav(): void {
  // The file name goes into a quoted selector, where an unescaped quote would make `querySelector`
  // throw.
  const item = document.querySelector(`#bottomNav [data-page="${CSS.escape(getNavTargetFile())}"]`);
  item?.classList.add('active');
  item?.setAttribute('aria-current', 'page');
}

/**
 * Looks up both elements on each call, so a listener on the document also serves a header that
 * arrived after it was bound.
 */
function openMobileMenu(open: boolean): void {
  const menu = document.getElementById('mobileMenu');
  const button = document.getElementById('mobileMenuBtn');
  // The focus leaves the menu before it closes, or the keyboard would stay on a link inside a
  // closed menu.
  if (!open && menu?.contains(document.activeElement)) button?.focus();
  menu?.classList.toggle('open', open);
  button?.setAttribute('aria-expanded', String(open));
}

export function bindMobileMenu(): void {
  const button = document.getElementById('mobileMenuBtn');
  const menu = document.getElementById('mobileMenu');
  if (!button || !menu) return;
  // Starts from the closed state, so that `aria-expanded` is right before the first click.
  openMobileMenu(false);
  button.addEventListener('click', () => openMobileMenu(!menu.classList.contains('open')));
  // One listener on the menu serves all its links, and `closest` also catches a click on something
  // inside a link.
  menu.addEventListener('click', (event) => {
    if ((event.target as Element).closest('a')) openMobileMenu(false);
  });
  document.addEventListener('keydown', (event) => {
    if (event.key === 'Escape') openMobileMenu(false);
  });
}

/** Where the search screen stands, seen from a page. */
export function searchAddress(path: string): string {
  // The results are relative, so they also hold in a copy of the site below a path.
  if (path.includes('/pages/')) return 'search.html';
  // The folder needs its closing slash: `/learn/teachers.html` gives `../pages/search.html`, while
  // `/learn.html` counts as a page at the root and gives `pages/search.html`. A single `../` is
  // enough only for pages directly inside such a folder.
  return /\/(learn|discover|publish|messages|profile|components|legal|downloads)\//.test(path)
    ? '../pages/search.html'
    : 'pages/search.html';
}

/** Wires the search field of the header, or one of the page's own. */
export function initSearch(): void {
  // The order of this list decides, not the order in the document: a field in the header wins over
  // the page's own, and just one field gets wired.
  const input = ['.nav-search', '.search-box', '.search-bar']
    .map((place) => document.querySelector<HTMLInputElement>(`${place} input`))
    .find(Boolean);
  if (!input) {
    console.debug('没有找到搜索框');
    return;
  }
  if (!claim(input, 'data-korva-search-bound')) return;
  input.addEventListener('keydown', (event) => {
    // Enter also ends the writing of a Chinese word.
    if (event.key !== 'Enter' || event.isComposing) return;
    // Or the key would go on to press the button of the notice.
    event.preventDefault();
    // Blanks alone count as no text and lead to the notice instead of an empty search.
    const text = input.value.trim();
    if (!text) {
      showInterfaceNotice(
        t('search.emptyTitle', '搜索中国'),
        t(
          'search.emptyMessage',
          '请输入想找的城市、学习内容或中国服务。现在也可以直接使用首页的三个核心入口继续浏览。',
        ),
        '🔎',
      );
      return;
    }
    // The search works without the tracker, which must be called before the address changes and
    // the page goes away.
    if (typeof window.KorvaTrack === 'function') window.KorvaTrack('search', { q: text });
    location.href = `${searchAddress(location.pathname)}?q=${encodeURIComponent(text)}`;
  });
}

/** Wires the language menu of the header and every other language option of the page. */
export function initLanguageButton(startRuntime: StartRuntime): void {
  const switcher = document.getElementById('globalLanguageSwitcher');
  if (!switcher || !claim(switcher, 'data-korva-language-bound')) return;
  bindLanguages({
    id: 'globalLanguage',
    options: '.language-locale-option[data-locale]',
    // The menu closes first, because starting the runtime may take a while. If no runtime comes,
    // or the change of language fails, the page keeps its language.
    async choose(locale) {
      openMobileMenu(false);
      await (await startRuntime())?.setLocale(locale).catch(() => {});
    },
  });
}

export function initRoleEntry(): void {
  const button = document.getElementById('roleSwitcher');
  const entry = document.getElementById('mobileRoleEntry');
  const label = document.getElementById('roleSwitcherLabel');
  // Roles are known of accounts that stand on this device, and most devices have none.
  const accounts = readLocalAccounts();
  // The session is read only if there are accounts that it could belong to.
  const account = accounts.length ? localAccountOf(readAnySession(), accounts) : undefined;
  if ((!button && !entry) || !account) return;
  const role = activeRoleOf(account);
  const key = `roles.${role}` as const;
  // The key stays on the label for later translation of the page, while `paint` fills in the text
  // at once.
  label?.setAttribute('data-i18n', key);
  const paint = () => {
    if (label) label.textContent = t(key, roleNames[role]);
  };
  paint();
  if (entry) entry.hidden = false;
  if (button) {
    button.hidden = false;
    button.addEventListener('click', () => {
      location.href = `${getPageBase()}profile/roles.html`;
    });
  }
  if (claim(document.documentElement, 'data-korva-role-locale-bound'))
    document.addEventListener('korva:locale-changed', paint);
}

/** Lifts the navigation bar off the page while the page is scrolled. */
export function initScrollEffect(): void {
  const bar = document.querySelector('.navbar');
  if (!bar) {
    console.debug('没有找到导航栏');
    return;
  }
  // Exactly 30 pixels still leaves the bar flat; it lifts from just above that.
  const paint = () => bar.classList.toggle('navbar-scrolled', scrollY > 30);
  addEventListener('scroll', paint, { passive: true });
  // A page can open already scrolled, without any scroll event to come.
  requestAnimationFrame(paint);
}
