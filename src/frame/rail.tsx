/*
 * Draws the two navigations that a page can carry itself: the column at the side and the bar at
 * the bottom. Both run through a table of sections and text keys and take address and picture from
 * `entries`, so a changed address there reaches both. The texts stay empty here and wait for their
 * `data-i18n` key or for `rail-labels.ts`, which finds them by class names and `data-sec`.
 */
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';
import { Logo } from './logo';
import { entries, type Section } from './menu';

/**
 * The order here is the order on the screen. The section also goes into `data-sec`, by which
 * `localizeRail` picks the text.
 */
const railTexts: [Section, TextKey][] = [
  ['home', 'nav.home'],
  ['teachers', 'nav.teachers'],
  ['messages', 'nav.messages'],
  ['ask', 'nav.ask'],
  ['profile', 'nav.profile'],
];

/** The navigation column of wide screens. A page that shows it has the body class `kn-shell`. */
export function Rail({ current }: { current?: Section }) {
  return (
    <aside class="kn-rail" id="knRail" data-i18n-aria-label="nav.main">
      <a class="kn-rail-logo" href="/index.html">
        <Logo />
        <span>KorvaNest</span>
      </a>
      <nav class="kn-rail-nav">
        {railTexts.map(([section, text]) => (
          <a
            key={section}
            href={entries[section].href}
            data-sec={section}
            class={section === current ? 'is-active' : undefined}
            aria-current={section === current ? 'page' : undefined}
          >
            <Icon of={entries[section].icon} class="kn-rail-ico" />
            <span class="kn-rail-txt" data-i18n={text} />
          </a>
        ))}
      </nav>
    </aside>
  );
}

/**
 * The same sections as in the rail, but the teachers have a text key of their own here.
 */
const barTexts: [Section, TextKey][] = [
  ['home', 'nav.home'],
  ['teachers', 'nav.bnTeachers'],
  ['messages', 'nav.messages'],
  ['ask', 'nav.ask'],
  ['profile', 'nav.profile'],
];

/** The bottom bar of narrow screens, for pages without the shared footer. */
export function BottomNav({ current }: { current?: Section }) {
  // `localizeBottomNav` knows these links by their `href` and writes into `.icon` and `.label`, so
  // both classes must stay.
  return (
    <nav class="bottom-nav" data-i18n-aria-label="nav.bottomNavigation">
      {barTexts.map(([section, text]) => (
        <a
          key={section}
          class={section === current ? 'bottom-nav-item active' : 'bottom-nav-item'}
          href={entries[section].href}
          aria-current={section === current ? 'page' : undefined}
        >
          <span class="icon" aria-hidden="true">
            {entries[section].emoji}
          </span>
          <span class="label" data-i18n={text} />
        </a>
      ))}
    </nav>
  );
}
