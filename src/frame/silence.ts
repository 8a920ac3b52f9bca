import texts from 'texts:speech.silence';
import { phrases } from '@/i18n/phrases';
import { toast } from '@/ui/toast';
import type {} from './dialogs';

/** A poor connection can keep the dictionaries away, so the texts come with the script. */
const say = phrases<typeof import('@/speech/texts/fr.json')['speech']['silence']>(texts);

/** Says why nothing is heard: without a word, silence looks like our fault and leaves the learner helpless. */
export function explainSilence(reason: 'noVoice' | 'noSound'): void {
  (window.showToast ?? toast)(say(reason), 6000);
}

/** The browser refuses to speak before the first tap of a page; then the play button says enough. */
export function explainFailure(code: string): void {
  if (['interrupted', 'canceled', 'not-allowed'].includes(code)) return;
  explainSilence(code === 'network' ? 'noSound' : 'noVoice');
}
