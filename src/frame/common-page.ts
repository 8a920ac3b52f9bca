/*
 * Gathers the functions that pages share into one object and starts them on a page. Starting has
 * two stages: the event log, the guard of the private area and the back-to-top button come at
 * once, while whatever needs the finished document waits for whenReady. The object's type also
 * describes the globals on window, so adding a function to it declares that global too.
 */
import { storedLocale } from '@/i18n/preference';
import { whenReady } from '@/lib/page/ready';
import { getNavTargetFile, getPageBase, isHomePage } from '../lib/page/address';
import { addBackToTop } from './back-to-top';
import { eventLog } from './event-log';
import { fixComponentLinks, fragments } from './fragments';
import * as header from './header';
import { bindMoreMenu } from './more-menu';
import { loadBgmPlayer } from './music';
import { showInterfaceNotice } from './notice';
import { createPageState } from './page-state';
import { guardPrivateArea } from './private-area';
import { siteRuntime } from './site-runtime';
import { getGlobalUnreadCount, initGlobalMessageBadge, setGlobalMessageBadge } from './unread';

type CommonPage = ReturnType<typeof commonPage>;

declare global {
  /** Every function of the common page script is there by name. */
  interface Window extends Partial<CommonPage> {
    /**
     * Optional, as are its members, because code may look at it before startCommonPage has filled
     * it.
     */
    KorvanestUI?: {
      setUnreadMessages?: typeof setGlobalMessageBadge;
      createPageState?: typeof createPageState;
    };
  }
}

/**
 * One runtime serves the whole object: its initSiteI18n goes to the fragments and to the language
 * button as well. Names listed after the two spreads win over equal names within them.
 */
export function commonPage() {
  const runtime = siteRuntime();
  return {
    ...runtime,
    ...fragments(runtime.initSiteI18n),
    isHomePage,
    getPageBase,
    getNavTargetFile,
    fixComponentLinks,
    bindHeaderNav: header.bindHeaderNav,
    bindMobileMenu: header.bindMobileMenu,
    bindBottomNav: header.bindBottomNav,
    initSearch: header.initSearch,
    // Wrapped so that callers need no argument; the translation function is already bound in.
    initLanguageButton: () => header.initLanguageButton(runtime.initSiteI18n),
    initRoleEntry: header.initRoleEntry,
    initScrollEffect: header.initScrollEffect,
    showInterfaceNotice,
    createPageState,
    getGlobalUnreadCount,
    setGlobalMessageBadge,
    initGlobalMessageBadge,
    loadBgmPlayer,
  };
}

/** Says on the console which cards and buttons a page has, and which are clicked. */
function traceClicks(): void {
  for (const name of ['featured-card', 'btn'])
    console.debug(`.${name}: ${document.getElementsByClassName(name).length}`);
  document.addEventListener('click', (event) => {
    // A click often lands on a child, such as the heading in a card; closest climbs to the card or
    // button. Clicks elsewhere give null and are not reported.
    const hit = (event.target as Element).closest('.featured-card, .btn');
    if (hit) console.debug((hit.querySelector('h2, h3, h4') ?? hit).textContent?.trim());
  });
}

/** Runs while the page is still being read; the rest follows once all of it is there. */
export function startCommonPage(page: CommonPage): void {
  window.KorvaTrack = eventLog();
  // Needs the line above, which puts the log on window. The view is recorded before the private
  // area is guarded.
  window.KorvaTrack('page_view', { locale: storedLocale() });
  guardPrivateArea();

  whenReady(() => {
    console.debug('公共脚本已连接');
    // Not awaited: the steps below start without waiting for the translation to finish.
    void page.initSiteI18n();
    page.initSearch();
    page.initGlobalMessageBadge();
    traceClicks();
    page.initScrollEffect();
    bindMoreMenu();
    page.loadBgmPlayer();
    void page.initCommonComponents();
  });

  // Keeps an object that another script has put there; the next line replaces just two of its
  // members.
  window.KorvanestUI ??= {};
  Object.assign(window.KorvanestUI, { setUnreadMessages: setGlobalMessageBadge, createPageState });
  // Runs outside whenReady and appends to the body, so the body must exist when this function is
  // called.
  addBackToTop();
}
