/*
 * Decides whether to greet a visitor and runs the wizard in an overlay on top of the page. One
 * `visit` object in `open` holds the whole state: clicks, swipes and keys become moves, `act`
 * handles their side effects, and `show` draws the next state. Choices go to device storage on
 * leaving their step and again at the end. The end also marks the visitor as greeted, removes the
 * overlay and announces the choices in an event on the document.
 */
import { h, render } from 'preact';
import { seemsSignedIn } from '@/cloud/session-record';
import { withdrawLanguages } from '@/i18n/language-card';
import { localeKey } from '@/i18n/preference';
import type {} from '@/i18n/runtime';
import * as sharedKeys from '@/lib/device/shared-keys';
import { readText, type Store, safeStore, writeText } from '@/lib/device/storage';
import { localeOf } from '@/lib/locale';
import { keepFocusInside } from '@/lib/page/focus';
import { whenReady } from '@/lib/page/ready';
import { setLevel } from '@/lib/progress/own-level';
import {
  beginning,
  type Language,
  type Level,
  languages,
  levels,
  type Move,
  move,
  slides,
  type Visit,
} from './steps';
import { FirstVisit } from './view';

declare global {
  // Gives listeners for this event a typed `detail`. It carries the keys of `languages` and
  // `levels`, such as 'zh' and 'zero', not the stored locale or training level.
  interface DocumentEventMap {
    'korv:onboarding-done': CustomEvent<{ lang: Language; level: Level }>;
  }
}

/** Greets who has neither been here nor signed in. The address can ask for the wizard, or for none. */
export function isFirstVisit(query: string, device?: Store, visit?: Store): boolean {
  // Looked for before the opposite setting, so '?onboard=1&onboard=0' shows no wizard. Either
  // setting overrides what the stores say.
  if (query.includes('onboard=0')) return false;
  if (query.includes('onboard=1')) return true;
  return !readText(device, sharedKeys.greeted) && !seemsSignedIn({ device, visit });
}

/** The wizard asks for the language itself; until then, the pages behind it speak that of the browser. */
function takeOverLanguage(): void {
  withdrawLanguages();
  // A language already kept is left alone. Otherwise the browser's first preference is used, and
  // English where `localeOf` has no match for it.
  if (!readText(safeStore(), localeKey))
    writeText(safeStore(), localeKey, localeOf(navigator.languages?.[0] ?? navigator.language) ?? 'en');
}

function open(): void {
  let visit = beginning;
  const overlay = document.createElement('div');
  overlay.className = 'korv-fv';
  overlay.setAttribute('role', 'dialog');
  overlay.setAttribute('aria-modal', 'true');
  overlay.setAttribute('aria-labelledby', 'korvFvTitle');

  function show(next: Visit): void {
    // Has to be worked out before `visit` is replaced. The first call starts from the same step it
    // shows, so the detached overlay is what makes it count as an arrival. Changing a slide or an
    // option is no arrival and leaves focus and scroll alone.
    const arrived = next.step !== visit.step || !overlay.isConnected;
    visit = next;
    overlay.lang = languages[visit.lang].locale;
    render(h(FirstVisit, { visit }), overlay);
    if (!overlay.isConnected) document.body.append(overlay);
    if (!arrived) return;
    // Both need the page laid out; at once, the scripts behind this one would wait for that.
    requestAnimationFrame(() => {
      overlay.scrollTop = 0;
      overlay.querySelector<HTMLElement>('[data-active] .korv-fv__title')?.focus({ preventScroll: true });
    });
  }

  function keepLanguage(): void {
    const { locale } = languages[visit.lang];
    writeText(safeStore(), localeKey, locale);
    // The locale is already stored by now, so a missing runtime or a failed switch is passed over.
    window.KorvaI18n?.setLocale(locale).catch(() => {});
    document.documentElement.lang = locale;
  }
  const keepLevel = () => setLevel(safeStore(), levels[visit.level]);

  // Serves the skip button, the last button and Escape alike, so whatever `visit` holds is stored:
  // leaving at once keeps English and level '1'. The event goes out last, when storage is written
  // and the overlay is gone.
  function finish(): void {
    keepLanguage();
    keepLevel();
    writeText(safeStore(), sharedKeys.greeted, new Date().toISOString());
    document.removeEventListener('keydown', onKey);
    overlay.remove();
    document.body.style.overflow = '';
    const { lang, level } = visit;
    document.dispatchEvent(new CustomEvent('korv:onboarding-done', { detail: { lang, level } }));
  }

  function act(by: Move): void {
    if (by === 'toLevel') {
      keepLanguage();
      for (const { picture } of slides) new Image().src = picture;
    }
    if (by === 'toTour') keepLevel();
    // These two never reach `move`, which would hand back the visit unchanged.
    if (by === 'skip' || by === 'finish') finish();
    else show(move(visit, by));
    // `start` stays on the `ready` step, so `show` moves no focus. It is set here instead, on the
    // first link of the account part that was just opened.
    if (by === 'start') {
      overlay.querySelector<HTMLElement>('.korv-fv__account a')?.focus({ preventScroll: true });
      overlay.firstElementChild?.scrollIntoView({ block: 'end', behavior: 'smooth' });
    }
  }

  function onKey(event: KeyboardEvent): void {
    keepFocusInside(overlay, event);
    // Escape ends the wizard in every step. The arrow keys count in the tour alone, and not with
    // Alt, Ctrl or Meta held, which leaves browser shortcuts working.
    if (event.key === 'Escape') finish();
    else if (visit.step !== 'tour' || event.altKey || event.ctrlKey || event.metaKey) return;
    else if (event.key === 'ArrowRight') act('nextSlide');
    else if (event.key === 'ArrowLeft') act('prevSlide');
  }

  // One listener serves all buttons, and `closest` also finds the button when a span inside it was
  // hit. Data values are strings, so the first dot gives '0', which still counts as true.
  overlay.addEventListener('click', (event) => {
    const control = (event.target as Element).closest<HTMLElement>('button');
    const { act: by, locale, level, dot } = control?.dataset ?? {};
    if (by) act(by as Move);
    else if (locale) show({ ...visit, lang: locale as Language });
    else if (level) show({ ...visit, level: level as Level });
    else if (dot) show({ ...visit, slide: Number(dot) });
  });

  let from: number | undefined;
  const inTour = (event: TouchEvent) => (event.target as Element).closest('.korv-fv__tour');
  overlay.addEventListener(
    'touchstart',
    (event) => {
      from = inTour(event) ? event.touches[0]?.clientX : undefined;
    },
    { passive: true },
  );
  overlay.addEventListener('touchend', (event) => {
    if (from === undefined) return;
    // Negative when the finger went left: from 300 to 250 gives -50 and the next slide. Less than
    // 40 pixels either way counts as a tap.
    const way = event.changedTouches[0]!.clientX - from;
    from = undefined;
    if (Math.abs(way) >= 40) act(way < 0 ? 'nextSlide' : 'prevSlide');
  });
  // This listener sits on the document and outlives the overlay, so `finish` has to remove it.
  document.addEventListener('keydown', onKey);

  document.body.style.overflow = 'hidden';
  show(visit);
}

export function greetFirstVisit(): void {
  if (!isFirstVisit(location.search, safeStore(), safeStore('sessionStorage'))) return;
  takeOverLanguage();
  whenReady(() => {
    // The language record from the first run makes this one leave the language as it is. The
    // withdrawal is repeated now that the page is ready.
    takeOverLanguage();
    open();
  });
}
