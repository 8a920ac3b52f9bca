/*
 * Builds the bar at the head of the home page: logo, main links, language menu, search, messages,
 * profile and level picker. The markup holds the starting state only. Scripts later fill the empty
 * parts, which they find by id, and names come from text keys.
 */
import bell from 'icon:fluent-emoji-flat/bell';
import search from 'icon:fluent-emoji-flat/magnifying-glass-tilted-left';
import type { ComponentChildren } from 'preact';
import { Logo } from '@/frame/logo';
import { LanguageMenu } from '@/i18n/language-menu-view';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';
import { pictureAddress } from './picture';

/**
 * The first entry is the one marked as the current page, so home must stay at the top. Addresses
 * double as list keys and must differ.
 */
const links: [string, TextKey][] = [
  ['/index.html', 'nav.home'],
  ['/learn/teachers.html', 'nav.teachers'],
  ['/learn/language-games.html', 'nav.games'],
  ['/pages/messages.html', 'nav.messages'],
  ['/pages/assistant.html', 'nav.ask'],
  ['/pages/profile.html', 'nav.profile'],
];

type ToolProps = { href: string; name: TextKey; children: ComponentChildren };
/**
 * The child is a mere picture, so the one text key gives both the tooltip and the name that screen
 * readers speak.
 */
const Tool = ({ href, name, children }: ToolProps) => (
  <a class="top-tool" href={href} data-i18n-title={name} data-i18n-aria-label={name}>
    {children}
  </a>
);

/**
 * The ids tie this markup to the home script: it writes the unread count into bellBadge and
 * unhides it when there is one, and starts the menu named learnLang. The picker's label and list
 * stand empty here as well. The portrait is shown 34px wide, so a screen of density two needs 68
 * pixels and the 96 pixel file is enough; its name must match a width painted for the teacher.
 */
export function TopBar() {
  return (
    <header class="top-bar">
      <a class="top-logo" href="/index.html">
        <Logo />
        <span>KorvaNest</span>
      </a>
      <nav class="kn-nav-links" data-i18n-aria-label="nav.bottomNavigation">
        {links.map(([href, text], i) => (
          <a key={href} href={href} aria-current={i === 0 ? 'page' : undefined} data-i18n={text} />
        ))}
      </nav>
      <div class="top-tools">
        <LanguageMenu id="learnLang" />
        <Tool href="/pages/search.html" name="learn.home.search">
          <Icon of={search} size={22} />
        </Tool>
        <Tool href="/pages/messages.html" name="learn.home.notifications">
          <Icon of={bell} size={22} />
          <span id="bellBadge" class="bell-badge" hidden />
        </Tool>
        <Tool href="/pages/profile.html" name="learn.home.my">
          <span class="top-avatar">
            <img
              src={pictureAddress('teacher')}
              srcset={`${pictureAddress('teacher-96')} 96w, ${pictureAddress('teacher')} 960w`}
              sizes="34px"
              alt=""
              width="34"
              height="34"
              loading="lazy"
              decoding="async"
            />
          </span>
        </Tool>
        <div id="hskPicker">
          <button
            id="hskPickerBtn"
            class="top-tool"
            type="button"
            aria-haspopup="listbox"
            aria-expanded="false"
          >
            <span id="hskPickerLabel" />
            <small aria-hidden="true">⌄</small>
          </button>
          <div id="hskPickerMenu" class="menu" role="listbox" aria-label="HSK" hidden />
        </div>
      </div>
    </header>
  );
}
