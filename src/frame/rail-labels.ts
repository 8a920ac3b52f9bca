import texts from 'texts:rail';
import type {} from '@/i18n/page-texts';
import { storedLocale } from '@/i18n/preference';
import { type Locale, localeOf } from '@/lib/locale';
import { entries, gamePages, type Section } from './menu';

type Key = Section | 'learn' | 'discover' | 'services';

/** The rail's own texts: it may have to speak before any dictionary arrives. */
export type RailTexts = {
  section: Record<string, string>;
  tab: Record<string, string>;
  contact: Record<'title' | 'support' | 'whatsapp' | 'wechat' | 'report' | 'delay' | 'copied', string>;
  test: string;
};

/** The reader's choice, else the language shown, else Chinese or English where the browser or the page says so. */
export function prefLang(): Locale {
  const notFrench = (value: string) => {
    const code = localeOf(value);
    return code === 'fr' ? undefined : code;
  };
  return (
    localeOf(storedLocale()) ??
    localeOf(window.KorvaI18n?.getLocale()) ??
    // Pages that carry their texts show them before the runtime has come.
    (window.KorvaTexts && localeOf(document.documentElement.lang)) ??
    notFrench(navigator.language) ??
    notFrench(document.documentElement.lang) ??
    'en'
  );
}

export const railTexts = (): RailTexts => texts[prefLang()];

/** Writes only what differs, so that a pass that finds everything right wakes no observer. */
export function write(element: Element | null | undefined, text: string | undefined): void {
  if (element && text && element.textContent?.trim() !== text) element.textContent = text;
}

const destinations: [RegExp, Key][] = [
  [/learn\/teachers/, 'teachers'],
  [gamePages, 'games'],
  [/messages\.html/, 'messages'],
  [/assistant\.html/, 'ask'],
  [/profile\.html/, 'profile'],
  [/learn\.html/, 'learn'],
  [/discover\.html/, 'discover'],
  [/index\.html|^(\.\.)?\/$/, 'home'],
  [/publish|services/, 'ask'],
];

/** The entry that a link of the bottom bar stands for. */
function bnKey(href: string | null): Key | undefined {
  return href ? destinations.find(([test]) => test.test(href))?.[1] : undefined;
}

/** The assistant has taken the place of the former service requests. */
const isRetired = (link: Element) => /publish|services/.test(link.getAttribute('href') ?? '');

/** Sections by place, for entries that name none. */
const formerOrder: Key[] = ['home', 'learn', 'discover', 'services', 'profile'];

export function localizeRail(): void {
  const rail = document.querySelector('.kn-rail');
  if (!rail) return;
  const { section } = railTexts();
  for (const link of rail.querySelectorAll<HTMLAnchorElement>('.kn-rail-nav a')) {
    if (link.dataset['sec'] !== 'services' && !isRetired(link)) continue;
    link.href = entries.ask.href;
    link.dataset['sec'] = 'ask';
    link.setAttribute('aria-label', section['ask']!);
  }
  rail.querySelectorAll('.kn-rail-nav .kn-rail-txt').forEach((text, i) => {
    const key = text.closest<HTMLElement>('a')?.dataset['sec'];
    text.removeAttribute('data-i18n');
    write(text, section[key ?? ''] ?? section[formerOrder[i] ?? '']);
  });
}

const emoji: Partial<Record<Key, string>> = {
  learn: '📖',
  discover: '🌏',
  ...Object.fromEntries(Object.entries(entries).map(([key, entry]) => [key, entry.emoji])),
};

export function localizeBottomNav(): void {
  const { tab } = railTexts();
  for (const link of document.querySelector('.bottom-nav')?.querySelectorAll('a') ?? []) {
    const key = bnKey(link.getAttribute('href'));
    if (!key) continue;
    if (key === 'ask' && isRetired(link)) {
      link.setAttribute('href', entries.ask.href);
      link.removeAttribute('data-i18n-aria-label');
      link.removeAttribute('aria-label');
    }
    const label = link.querySelector('.label') ?? link.querySelector('span:last-child');
    label?.removeAttribute('data-i18n');
    write(label, tab[key]);
    const icon =
      link.querySelector('.icon') ??
      link.querySelector('.bottom-nav-icon') ??
      link.querySelector('span:first-child');
    write(icon, emoji[key]);
  }
}
