/* Runs inside the bar of the level guide while the page is still being read, so that the bar shows in the right language. */
import { barCounts, guideTexts, storedLevel, uiLocale } from './level';

const locale = uiLocale();
const { yourLevel, changeLevel, more } = guideTexts[locale];
const texts = {
  hskGuideTitle: yourLevel,
  hskBarMeta: barCounts(storedLevel(), locale),
  openHskPicker: changeLevel,
  hskMoreBtn: more,
};
for (const [id, text] of Object.entries(texts)) document.getElementById(id)!.textContent = text;
document.documentElement.removeAttribute('data-hsk-bar-pending');
