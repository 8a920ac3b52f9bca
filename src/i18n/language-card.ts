/*
 * Invites a visitor without a stored language to pick one in a small dialog. offerLanguages
 * decides whether and when show builds the card, and one click handler on the card ends it. The
 * offer and its refusal meet in session storage: the later button and withdrawLanguages both set
 * the putOff flag there, and offerLanguages reads it before it plans anything.
 */
import texts from 'texts:language.card';
import type { DeviceKey } from '@/lib/device/keys';
import { readText, safeStore, writeText } from '@/lib/device/storage';
import { localeNames } from '@/lib/locale';
import { escapeMarkup } from '@/lib/text';
import { addStyle } from '@/ui/add-style';
import style from './language-card.css' with { type: 'text' };
import { storedLocale, storeLocale } from './preference';

declare global {
  interface Window {
    /** Milliseconds before the language card shows. */
    __korv_tour_delay?: number;
  }
}

const id = 'korv-locale-tour';
const putOff = 'korv_ui_tour_skipped_v1' as DeviceKey;

function show(): void {
  if (document.getElementById(id)) return;
  const locale = window.KorvaI18n?.getLocale() || storedLocale() || 'en';
  // The test also narrows the type for the lookup in texts; a locale such as 'de' gets the English
  // words.
  const { title, hint, later } = locale === 'fr' || locale === 'zh-CN' ? texts[locale] : texts.en;
  const card = document.createElement('div');
  card.id = id;
  card.setAttribute('role', 'dialog');
  card.setAttribute('aria-label', title);
  const buttons = (['zh-CN', 'en', 'fr'] as const).map(
    (code) =>
      `<button type="button" class="kt-btn btn btn-secondary btn-small" data-locale="${code}" lang="${code}">${localeNames[code]}</button>`,
  );
  addStyle('korvLocaleTourStyle', style);
  card.innerHTML = `<h3>🌐 ${escapeMarkup(title)}</h3><p class="kt-hint">${escapeMarkup(hint)}</p>
    <div class="kt-btns">${buttons.join('')}</div><button type="button" class="kt-skip btn btn-quiet btn-small">${escapeMarkup(later)}</button>`;

  // One listener serves all four buttons. A click on the heading or the hint finds no button and
  // leaves the card open.
  card.addEventListener('click', (event) => {
    const button = (event.target as Element).closest('button');
    if (!button) return;
    // Only the language buttons carry data-locale, so no code means the later button.
    const code = button.dataset['locale'];
    if (code)
      window.KorvaI18n?.setLocale(code).then(
        () => storeLocale(code),
        () => {},
      );
    else writeText(safeStore('sessionStorage'), putOff, '1');
    card.remove();
  });
  document.body.append(card);
}

/** Keeps the card away for this visit, where something else asks for the language. */
export function withdrawLanguages(): void {
  writeText(safeStore('sessionStorage'), putOff, '1');
  document.getElementById(id)?.remove();
}

/** Invites a visitor who has never chosen a language to choose one. */
export function offerLanguages(): void {
  if (storedLocale() || readText(safeStore('sessionStorage'), putOff)) return;
  // show appends to the body, so without one the whole check runs again after 400 ms. A delay of 0
  // counts as unset and gives 1200.
  if (document.body) setTimeout(show, window.__korv_tour_delay || 1200);
  else setTimeout(offerLanguages, 400);
}
