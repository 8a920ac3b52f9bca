import { render } from 'preact';
import { t } from '@/i18n/t';
import { safeStore, writeText } from '@/lib/storage';
import { LevelDetail, LevelMenu } from './guide-view';
import { barCounts, guideTexts, type LevelEntry, levelOf, shortLabel, storedLevel, uiLocale } from './level';

/** Where the picker's menu opens under its button. */
export function menuPlace(
  button: { right: number; bottom: number },
  width: number,
  viewport: number,
): { left: number; top: number } {
  return {
    left: Math.round(Math.max(8, Math.min(button.right - width, viewport - width - 8))),
    top: Math.round(button.bottom + 6),
  };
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

  function renderDetail() {
    const locale = uiLocale();
    const { what, can, native } = guideTexts[locale];
    const titles = {
      what: t('learn.levelGuide.what', what),
      can: t('learn.levelGuide.can', can),
      native: t('learn.levelGuide.native', native),
    };
    render(<LevelDetail level={selected} locale={locale} titles={titles} />, detail);
  }

  function renderCard() {
    const { yourLevel, changeLevel } = guideTexts[uiLocale()];
    byId('hskBarBadge').textContent = selected.label;
    byId('hskBarMeta').textContent = barCounts(selected, uiLocale());
    byId('hskGuideTitle').textContent = t('learn.levelGuide.yourLevel', yourLevel);
    byId('openHskPicker').textContent = t('learn.levelGuide.changeLevel', changeLevel);
  }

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
    const { left, top } = menuPlace(
      pickerButton.getBoundingClientRect(),
      menu.offsetWidth || 138,
      innerWidth,
    );
    const sheet = innerWidth <= 720;
    menu.classList.toggle('is-sheet', sheet);
    menu.style.left = sheet ? '' : `${left}px`;
    menu.style.top = sheet ? '' : `${top}px`;
    pickerButton.setAttribute('aria-expanded', 'true');
    menu.querySelector<HTMLElement>('.is-active')?.focus();
  }

  function closeMenu() {
    menu.hidden = true;
    pickerButton.setAttribute('aria-expanded', 'false');
  }

  function repaint() {
    render(<LevelMenu selected={selected} pick={select} />, menu);
    renderDetail();
    renderCard();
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
