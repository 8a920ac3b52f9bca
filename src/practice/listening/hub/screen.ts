/** The entry page of listening: its settings drawer, its links at the learner's level, its language. */
import { languageMenu } from '@/i18n/language-menu';
import { type Store, safeStore } from '@/lib/device/storage';
import { byId } from '@/lib/page/by-id';
import { keepFocusInside } from '@/lib/page/focus';
import { whenBack } from '@/lib/page/when-back';
import { keepSetting, type ListeningSettings, readSettings } from './settings';

declare global {
  interface Window {
    /** The drawer reacts already. */
    __korvaSettingsBound?: boolean;
  }
}

const all = (selector: string) => document.querySelectorAll<HTMLElement>(selector);

/**
 * Wires the drawer to the stored settings. A page without the gear button is left as it is.
 */
function bindSettings(store: Store | undefined = safeStore()): void {
  const gear = document.getElementById('korvaGearBtn');
  if (!gear || window.__korvaSettingsBound) return;
  // The flag lives on window, so a second call stops above and adds no second set of listeners.
  window.__korvaSettingsBound = true;
  const [mask, drawer, close] = [byId('korvaMask'), byId('korvaDrawer'), byId('korvaDrClose')];
  const readAloud = byId<HTMLInputElement>('snReadOn');
  let settings = readSettings(store);

  function paint(): void {
    const { trainMinutes, trainLevel, snRead } = settings;
    const mark = (chip: HTMLElement, chosen: boolean) => {
      chip.classList.toggle('sel', chosen);
      chip.setAttribute('aria-pressed', String(chosen));
    };
    for (const chip of all('.sn-dur')) mark(chip, Number(chip.dataset['min']) === trainMinutes);
    for (const chip of all('.sn-lvl')) mark(chip, chip.dataset['lvl'] === trainLevel);
    readAloud.checked = snRead;
    // With data-listen "dictation" and level "4" the link ends in ?mode=dictation&level=4, which
    // the practice page reads as its first settings. The level is written into the address, so the
    // links must be painted anew whenever it changes.
    for (const link of all('a[data-listen]'))
      link.setAttribute('href', `listening-practice.html?mode=${link.dataset['listen']}&level=${trainLevel}`);
  }

  // The choice goes into memory, into the store and onto the page in one step. The shared type
  // parameter ties the value to its name, so that a text cannot end up as trainMinutes.
  function choose<Name extends keyof ListeningSettings>(name: Name, value: ListeningSettings[Name]): void {
    settings = { ...settings, [name]: value };
    keepSetting(store, name, value);
    paint();
  }

  function open(shown: boolean): void {
    for (const part of [mask, drawer]) part.classList.toggle('open', shown);
    mask.style.display = shown ? 'block' : 'none';
    drawer.style.transform = shown ? 'translateX(0)' : 'translateX(105%)';
    // Out of view, it is out of reach of the keyboard too.
    drawer.inert = !shown;
    gear!.setAttribute('aria-expanded', String(shown));
    // This follows the change of inert, because an inert drawer cannot take the focus. On closing,
    // the gear gets it if it was in the drawer or has already fallen back to the body; a focus
    // elsewhere on the page is left alone.
    if (shown) close.focus();
    else if (document.activeElement === document.body || drawer.contains(document.activeElement))
      gear!.focus();
  }

  // The store is read again before opening, since another tab or page may have changed the
  // settings meanwhile.
  gear.addEventListener('click', () => {
    settings = readSettings(store);
    paint();
    open(true);
  });
  for (const part of [close, mask]) part.addEventListener('click', () => open(false));
  drawer.addEventListener('keydown', (event) => {
    if (event.key === 'Escape') open(false);
    keepFocusInside(drawer, event);
  });
  for (const chip of all('.sn-dur'))
    chip.addEventListener('click', () => choose('trainMinutes', Number(chip.dataset['min'])));
  for (const chip of all('.sn-lvl'))
    chip.addEventListener('click', () => choose('trainLevel', chip.dataset['lvl']!));
  readAloud.addEventListener('change', () => choose('snRead', readAloud.checked));
  // A page brought back by the browser may still show old settings, so chips and links are painted
  // from the store again.
  whenBack(() => {
    settings = readSettings(store);
    paint();
  });
  paint();
}

export function startHub(): void {
  bindSettings();
  languageMenu({ id: 'listeninghomLang', title: 'learn.listeninghom.metaTitle' });
}
