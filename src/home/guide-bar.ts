import { barCounts, guideTexts, type LevelEntry, uiLocale } from './level';

/** Fills the bar of the level guide in the reader's language, with its details closed. */
export function paintBar(level: LevelEntry): void {
  const { yourLevel, changeLevel, more } = guideTexts[uiLocale()];
  const texts = {
    hskGuideTitle: yourLevel,
    hskBarBadge: level.label,
    hskBarMeta: barCounts(level, uiLocale()),
    openHskPicker: changeLevel,
    hskMoreBtn: more,
  };
  for (const [id, text] of Object.entries(texts)) document.getElementById(id)!.textContent = text;
}
