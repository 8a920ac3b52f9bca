/** Starts the texts of a page that has no language menu of its own. */
import { startTexts } from './start';

/** A slow network may leave the first attempts without a language. */
function start(retries: number): void {
  const apply = () => window.KorvaI18n?.apply();
  startTexts().then(apply, apply);
  setTimeout(() => {
    if (window.KorvaI18n?.getLocale()) apply();
    else if (retries) start(retries - 1);
  }, 3000);
}
start(3);
