/*
 * Draws the shared footer and, beside it, the bottom bar, both from tables of addresses and text
 * keys. The texts stay empty until a dictionary fills them. Addresses start with `../`, so they
 * fit pages one folder below the root.
 */
import { settings } from '@/lib/settings';
import type { TextKey } from '@/lib/text-key';

/**
 * The address is also the key of the link, so none may stand here twice.
 */
const links: [string, TextKey][] = [
  ['../index.html', 'nav.home'],
  ['../pages/learn.html', 'nav.learn'],
  ['../pages/discover.html', 'nav.discover'],
  ['../pages/publish.html', 'nav.services'],
  ['../pages/messages.html', 'nav.messages'],
  ['../pages/profile.html', 'nav.profile'],
];

/**
 * `label` is the key of the name read aloud, `text` that of the visible word; `page` goes into
 * `data-page`.
 */
const tabs: { page: string; href: string; icon: string; label: TextKey; text: TextKey }[] = [
  { page: 'index.html', href: '../index.html', icon: '🏠', label: 'nav.home', text: 'nav.mobileHome' },
  {
    page: 'learn.html',
    href: '../pages/learn.html',
    icon: '📖',
    label: 'nav.learn',
    text: 'nav.mobileLearn',
  },
  {
    page: 'discover.html',
    href: '../pages/discover.html',
    icon: '🌏',
    label: 'nav.discover',
    text: 'nav.mobileDiscover',
  },
  {
    page: 'publish.html',
    href: '../pages/publish.html',
    icon: '🤖',
    label: 'nav.services',
    text: 'nav.mobileServices',
  },
  {
    page: 'profile.html',
    href: '../pages/profile.html',
    icon: '👤',
    label: 'nav.profile',
    text: 'nav.mobileProfile',
  },
];

/**
 * The year is the one at rendering. In the bar, `localizeBottomNav` takes the last `span` of a
 * link for its text, since there is no `.label` here, so the order of the two must stay.
 */
export default () => (
  <>
    <footer class="footer" id="siteFooter" data-release={settings.release}>
      <div class="footer-inner">
        <div class="footer-brand">
          <strong>KorvaNest</strong>
          <p data-i18n="brand.tagline" />
        </div>
        <nav class="footer-links" aria-label="KorvaNest">
          {links.map(([href, text]) => (
            <a key={href} href={href} data-i18n={text} />
          ))}
        </nav>
        <p class="footer-bottom">© {new Date().getFullYear()} KorvaNest</p>
      </div>
    </footer>
    <nav class="bottom-nav" id="bottomNav" data-i18n-aria-label="nav.bottomNavigation">
      {tabs.map(({ page, href, icon, label, text }) => (
        <a key={page} class="bottom-nav-item" href={href} data-page={page} data-i18n-aria-label={label}>
          <span class="bottom-nav-icon" aria-hidden="true">
            {icon}
          </span>
          <span data-i18n={text} />
        </a>
      ))}
    </nav>
  </>
);
