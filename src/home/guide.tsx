import { render } from 'preact';
import { safeStore, writeText } from '@/lib/storage';
import { paintBar } from './guide-bar';
import { LevelDetail, LevelMenu } from './guide-view';
import { guideTexts, type LevelEntry, levelOf, shortLabel, storedLevel, uiLocale } from './level';

/** The left edge of a menu that hangs from the right end of its button, inside the window. */
export function menuLeft(buttonRight: number, width: number, windowWidth: number): number {
  return Math.round(Math.max(8, Math.min(buttonRight - width, windowWidth - width - 8)));
}

/** Runs the level guide and owns the selected level; `paint` draws what else depends on it. */
export function levelGuide(paint: (level: LevelEntry) => void, page = document) {
  const byId = (id: string) => page.getElementById(id)!;
  const menu = byId('hskPickerMenu');
  const pickerButton = byId('hskPickerBtn');
  const detail = byId('hskDetail');
  const more = byId('hskMoreBtn');
  let selected = storedLevel();
  let open = false;

  function setHskOpen(next: boolean) {
    open = next;
    const texts = guideTexts[uiLocale()];
    more.setAttribute('aria-expanded', String(open));
    more.textContent = open ? texts.less : texts.more;
    detail.hidden = byId('hskDetailFoot').hidden = !open;
  }

  function select(id: string) {
    selected = levelOf(id) ?? selected;
    writeText(safeStore(), 'trainLevel', selected.id);
    repaint();
    closeMenu();
  }

  function openMenu() {
    page.body.append(menu);
    menu.hidden = false;
    const { right, bottom } = pickerButton.getBoundingClientRect();
    menu.style.left = `${menuLeft(right, menu.offsetWidth || 138, innerWidth)}px`;
    menu.style.top = `${Math.round(bottom + 6)}px`;
    pickerButton.setAttribute('aria-expanded', 'true');
    menu.querySelector<HTMLElement>('.is-active')?.focus();
  }

  function closeMenu() {
    menu.hidden = true;
    pickerButton.setAttribute('aria-expanded', 'false');
  }

  function repaint() {
    render(<LevelMenu selected={selected} pick={select} />, menu);
    render(<LevelDetail level={selected} locale={uiLocale()} />, detail);
    paintBar(selected);
    setHskOpen(open);
    byId('hskPickerLabel').textContent = shortLabel(selected);
    paint(selected);
  }

  more.addEventListener('click', () => setHskOpen(!open));
  pickerButton.addEventListener('click', (event) => {
    event.stopPropagation();
    if (menu.hidden) openMenu();
    else closeMenu();
  });
  byId('openHskPicker').addEventListener('click', (event) => {
    event.stopPropagation();
    openMenu();
  });
  page.addEventListener('click', ({ target }) => {
    if (!menu.contains(target as Node)) closeMenu();
  });
  page.addEventListener('keydown', ({ key }) => {
    if (key === 'Escape') closeMenu();
  });

  repaint();
  return repaint;
}
