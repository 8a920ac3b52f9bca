import { normalizePublicMenu } from './public-menu';
import { contactBlock, contactOf } from './rail-contact';
import { localizeBottomNav, localizeRail, prefLang } from './rail-labels';
import { markTestChip, markTestVersion, paintBadge } from './test-marks';

declare global {
  interface Window {
    /** The side rail's script has run. */
    KorvaRailContact?: boolean;
  }
}

/** Calls back as soon as the page has a rail; gives up after some two seconds. */
function whenRail(found: (rail: Element) => void): void {
  let tests = 0;
  const test = () => {
    const rail = document.querySelector('.kn-rail');
    if (rail) found(rail);
    else if (++tests < 26) setTimeout(test, 80);
  };
  test();
}

/**
 * The rail, the bottom bar, the header and the dictionaries arrive in any order. So every step can run at any time: it writes
 * only what differs and builds only what is missing.
 */
export function boot(): void {
  const { build, paint } = contactBlock(contactOf(window.KORVA_CONTACT));

  const pass = () => {
    normalizePublicMenu();
    localizeRail();
    localizeBottomNav();
    build();
    paint();
    paintBadge();
    markTestChip();
  };

  markTestVersion();
  markTestChip();
  normalizePublicMenu();
  document.addEventListener('korva:locale-changed', pass);

  // The footer brings the bottom bar; it changes before anybody sees it, and never under a thumb.
  const footer = document.getElementById('footer-placeholder');
  if (footer) new MutationObserver(pass).observe(footer, { childList: true });

  whenRail((rail) => {
    pass();

    // A page that rebuilds its rail gets the contacts back at once.
    new MutationObserver(() => {
      if (rail.isConnected) build();
    }).observe(rail, { childList: true });

    let shown = prefLang();
    const nav = document.querySelector('.kn-rail-nav');
    if (nav)
      new MutationObserver(() => {
        if (shown === prefLang()) return;
        shown = prefLang();
        pass();
      }).observe(nav, { childList: true, characterData: true, subtree: true });

    // Rails, footers and dictionaries that arrive late.
    let passes = 0;
    const watch = setInterval(() => {
      pass();
      if (++passes === 10) clearInterval(watch);
    }, 150);
    setTimeout(pass, 2000);
  });
}
