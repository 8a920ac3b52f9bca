/*
 * Draws the header: main links, search, messages, profile, roles and languages, then the menu for
 * small screens. It holds markup only, without handlers; scripts reach the parts by `id`, class
 * and `data-locale`, so these names must stay. The badge, the role button, the language menu and
 * the link to the roles start `hidden`, and whoever shows the language menu must also keep
 * `aria-expanded` in step. The languages stand twice, with `aria-checked` in the menu and
 * `aria-pressed` in the block for small screens, so a new one belongs in both. Chinese is marked
 * as chosen at first.
 */
import { settings } from '@/lib/settings';
import type { TextKey } from '@/lib/text-key';
import { Logo } from '../../logo';

/**
 * Used twice, in the bar and at the head of the small menu, so an entry added here appears in
 * both. The address is also the key of the link and may occur only once in `main` and `own`
 * together, because the small menu joins them. From `/pages/learn.html`, `../pages/discover.html`
 * leads to `/pages/discover.html`; from `/a/b/c.html` it would lead to `/a/pages/discover.html`,
 * so deeper pages need the address changed.
 */
const main: [string, TextKey][] = [
  ['../index.html', 'nav.home'],
  ['../pages/learn.html', 'nav.learn'],
  ['../pages/discover.html', 'nav.discover'],
  ['../pages/publish.html', 'nav.services'],
];

/**
 * Only the small menu runs through this list, after `main`. In the bar the same two links are
 * written out by hand, so a new address or text key must be changed there as well. The link to the
 * messages has its text in a `span` of its own: with `data-i18n` on the link itself, writing the
 * text would wipe out the badge beside it.
 */
const own: [string, TextKey][] = [
  ['../pages/messages.html', 'nav.messages'],
  ['../pages/profile.html', 'nav.profile'],
];

/** Written for pages one folder below the root; on others the page mends the addresses. */
export default () => (
  <header class="navbar" id="siteHeader" data-release={settings.release}>
    <div class="navbar-inner">
      <a class="logo" href="../index.html">
        <Logo />
        <span>KorvaNest</span>
      </a>

      <nav class="nav-links" id="mainNav" data-i18n-aria-label="nav.main">
        {main.map(([href, text]) => (
          <a key={href} class="nav-link" href={href} data-i18n={text} />
        ))}
      </nav>

      <div class="search-box" role="search">
        <span aria-hidden="true">🔍</span>
        <input
          id="globalSearchInput"
          type="text"
          enterkeyhint="search"
          autocomplete="off"
          data-i18n-placeholder="search.placeholder"
          data-i18n-aria-label="search.ariaLabel"
        />
      </div>

      <div class="nav-links nav-user-actions">
        <a
          class="nav-link nav-with-badge"
          id="globalMessagesLink"
          href="../pages/messages.html"
          aria-label="消息"
        >
          <span data-i18n="nav.messages" />{' '}
          <span class="notification-badge" id="globalMsgBadge" aria-live="polite" hidden />
        </a>
        <a class="nav-link" href="../pages/profile.html" data-i18n="nav.profile" />
        <button
          class="role-switcher"
          id="roleSwitcher"
          type="button"
          data-i18n-aria-label="roles.switchAria"
          hidden
        >
          <span class="role-dot" aria-hidden="true" />
          <span id="roleSwitcherLabel" data-i18n="roles.member" />
          <span aria-hidden="true">⌄</span>
        </button>
        <div class="language-switcher" id="globalLanguageSwitcher">
          <button
            class="language-btn"
            id="globalLanguageBtn"
            type="button"
            aria-haspopup="menu"
            aria-expanded="false"
            aria-controls="globalLanguageMenu"
            data-i18n-aria-label="language.choose"
            aria-labelledby="globalLanguageBtn globalLanguageName"
          >
            <span id="globalLanguageName" data-i18n="language.current" />
            <span aria-hidden="true">⌄</span>
          </button>
          <div
            class="language-menu menu"
            id="globalLanguageMenu"
            role="menu"
            data-i18n-aria-label="language.choose"
            hidden
          >
            <button
              class="language-locale-option"
              type="button"
              role="menuitemradio"
              data-locale="zh-CN"
              aria-checked="true"
            >
              <strong data-i18n="language.zh-CN" />
              <small data-i18n="language.zh-CN-subtitle" />
            </button>
            <button
              class="language-locale-option"
              type="button"
              role="menuitemradio"
              data-locale="en"
              aria-checked="false"
            >
              <strong>English</strong>
              <small>English</small>
            </button>
            <button
              class="language-locale-option"
              type="button"
              role="menuitemradio"
              data-locale="fr"
              aria-checked="false"
            >
              <strong>Français</strong>
              <small>Français</small>
            </button>
          </div>
        </div>
      </div>

      <button
        class="header-mobile-btn"
        id="mobileMenuBtn"
        type="button"
        aria-expanded="false"
        aria-controls="mobileMenu"
        data-i18n-aria-label="common.openMenu"
      >
        <span aria-hidden="true">☰</span>
      </button>
    </div>

    <div class="mobile-menu" id="mobileMenu">
      {[...main, ...own].map(([href, text]) => (
        <a key={href} href={href} data-i18n={text} />
      ))}
      <a id="mobileRoleEntry" href="../profile/roles.html" data-i18n="nav.rolesWorkbench" hidden />
      <div class="mobile-language-block" role="group" data-i18n-aria-label="language.choose">
        <strong data-i18n="language.choose" />
        <div>
          <button
            class="language-locale-option tab"
            type="button"
            data-locale="zh-CN"
            aria-pressed="true"
            data-i18n="language.zh-CN"
          />
          <button class="language-locale-option tab" type="button" data-locale="en" aria-pressed="false">
            English
          </button>
          <button class="language-locale-option tab" type="button" data-locale="fr" aria-pressed="false">
            Français
          </button>
        </div>
      </div>
    </div>
  </header>
);
