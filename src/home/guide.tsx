import { render } from 'preact';
import { currentLocale } from '@/i18n/t';
import type {} from '@/learner/level-profile';
import { byId } from '@/lib/page/by-id';
import { loadScript } from '@/lib/page/load-script';
import { chooseLevel } from '@/lib/progress/lesson-now';
import { villageOf } from '@/lib/progress/own-level';
import { dropDown } from '@/ui/drop-down';
import { paintBar } from './guide-bar';
import { LevelDetail, LevelMenu } from './guide-view';
import { guideTexts, type LevelEntry, levelHere, levelOf } from './level';

/** The left edge of a menu that hangs from the right end of its button, inside the window. */
export function menuLeft(buttonRight: number, width: number, windowWidth: number): number {
  return Math.round(Math.max(8, Math.min(buttonRight - width, windowWidth - width - 8)));
}

/** Brings a chosen level to the level map and the account. */
async function tell(level: string): Promise<void> {
  if (!window.KorvaLevelProfile) await loadScript('/js/services/level-profile-service.js');
  await window.KorvaLevelProfile?.saveLevel(villageOf(Number(level)));
}

/**
 * Runs the level guide, which the page has painted already, and owns the selected level; `paint` draws what else depends on
 * it. What lies behind a button is drawn when it opens.
 */
export function levelGuide(paint: (level: LevelEntry) => void) {
  const menu = byId('hskPickerMenu');
  const pickerButton = byId('hskPickerBtn');
  const detail = byId('hskDetail');
  const more = byId('hskMoreBtn');
  /** A choice that the device couldn't keep. */
  let picked: LevelEntry | undefined;
  let open = false;
  const selected = () => picked ?? levelHere();

  function setHskOpen(next: boolean) {
    open = next;
    const texts = guideTexts[currentLocale()];
    more.setAttribute('aria-expanded', String(open));
    more.textContent = open ? texts.less : texts.more;
    detail.hidden = byId('hskDetailFoot').hidden = !open;
    if (open) render(<LevelDetail level={selected()} locale={currentLocale()} />, detail);
  }

  function select(id: string) {
    picked = chooseLevel(id) ? undefined : levelOf(id);
    tell(id).catch((error) => console.warn('[home] the level stays on this device:', error));
    repaint();
    openMenu(false);
  }

  const openMenu = dropDown(pickerButton, menu, () => {
    render(<LevelMenu selected={selected()} pick={select} />, menu);
    document.body.append(menu);
    const { right, bottom } = pickerButton.getBoundingClientRect();
    menu.style.left = `${menuLeft(right, menu.offsetWidth || 138, innerWidth)}px`;
    menu.style.top = `${Math.round(bottom + 6)}px`;
    menu.querySelector<HTMLElement>('[aria-selected="true"]')?.focus();
  });

  function repaint() {
    paintBar(selected());
    setHskOpen(open);
    paint(selected());
  }

  more.addEventListener('click', () => setHskOpen(!open));
  byId('openHskPicker').addEventListener('click', (event) => {
    event.stopPropagation();
    openMenu(true);
  });

  return repaint;
}
