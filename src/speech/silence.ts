import texts from 'texts:speech.silence';
import type {} from '@/frame/dialogs';
import { currentLocale } from '@/i18n/t';
import { type Locale, localeOf } from '@/lib/locale';
import type fr from './texts/fr.json';

/** A poor connection can keep the dictionaries away, so the texts come with the script. */
const reasons: Record<Locale, (typeof fr)['speech']['silence']> = texts;

/** Says why nothing is heard: without a word, silence looks like our fault and leaves the learner helpless. */
export function explainSilence(reason: 'noVoice' | 'noSound'): void {
  window.showToast?.(reasons[localeOf(currentLocale()) ?? 'fr'][reason], 6000);
}

/** The browser refuses to speak before the first tap of a page; then the play button says enough. */
export function explainFailure(code: string): void {
  if (['interrupted', 'canceled', 'not-allowed'].includes(code)) return;
  explainSilence(code === 'network' ? 'noSound' : 'noVoice');
}
