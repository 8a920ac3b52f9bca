import type { KorvaI18n } from './runtime';

/** The localisation runtime of the page, which a slow network may bring late. */
export async function runtimeOfPage(): Promise<KorvaI18n> {
  while (!window.KorvaI18n) await new Promise((again) => setTimeout(again, 60));
  return window.KorvaI18n;
}

/** Starts the texts of the page and keeps their language for the pages after it. */
export async function startTexts(): Promise<void> {
  await (await runtimeOfPage()).init({ persist: true });
}
