import { currentLocale } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import { barCounts, guideTexts, type LevelEntry, shortLabel } from './level';

/** Fills the bar of the level guide in the reader's language, with its details closed. */
export function paintBar(level: LevelEntry): void {
  const locale = currentLocale();
  const { yourLevel, changeLevel, more } = guideTexts[locale];
  const texts = {
    hskGuideTitle: yourLevel,
    hskBarBadge: level.label,
    hskBarMeta: barCounts(level, locale),
    openHskPicker: changeLevel,
    hskMoreBtn: more,
    hskPickerLabel: shortLabel(level),
  };
  for (const [id, text] of Object.entries(texts)) byId(id).textContent = text;
  for (const path of document.querySelectorAll<HTMLAnchorElement>('a[href*="/learning-path.html"]'))
    path.hash = level.id;
}
