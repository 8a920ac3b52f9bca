/** Starts the texts of the page and keeps the language for the pages after it. */
import type {} from '@/i18n/runtime';

const runtime = window.KorvaI18n;

/** A slow network may leave the first attempts without a language. */
function start(retries: number): void {
  const apply = () => runtime!.apply();
  runtime!.init({ persist: true }).then(apply, apply);
  setTimeout(() => {
    if (runtime!.getLocale()) apply();
    else if (retries) start(retries - 1);
  }, 3000);
}
if (runtime) start(3);
