import { localeFiles } from '@/i18n/dictionaries';
import { localisation } from '@/i18n/localisation';
import { recallLocale, storedLocale, storeLocale } from '@/i18n/preference';
import { loadVoiceBar } from '@/i18n/voice-bar';
import { whenBack } from '@/lib/page/when-back';

const own = (document.currentScript as HTMLScriptElement | null)?.src ?? '';
const runtime = localisation(localeFiles(own ? new URL('../locales/', own).href : 'locales/'));
window.KorvaI18n = runtime;

// The cloud SDK may start late and write its own idea of the language; ours is put back after it.
const keepInStep = () => storeLocale(storedLocale() || runtime.getLocale());
recallLocale();
addEventListener('load', () => {
  keepInStep();
  setTimeout(keepInStep, 600);
});

// The language may have been changed on another page since this one was left.
whenBack(() => {
  const chosen = storedLocale();
  if (chosen && chosen !== runtime.getLocale()) runtime.setLocale(chosen, { persist: false }).catch(() => {});
});

loadVoiceBar(own);
