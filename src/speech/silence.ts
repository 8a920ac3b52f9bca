import type {} from '@/frame/dialogs';
import { t } from '@/i18n/t';

const reasons = {
  noVoice: '这台设备没有这种语言的语音。请在系统设置的“文字转语音”中添加。',
  noSound: '声音无法播放。请检查网络，然后再试一次。',
};

/** Says why nothing is heard: without a word, silence looks like our fault and leaves the learner helpless. */
export function explainSilence(reason: keyof typeof reasons): void {
  window.showToast?.(t(`speech.${reason}`, reasons[reason]), 6000);
}

/** The browser refuses to speak before the first tap of a page; then the play button says enough. */
export function explainFailure(code: string): void {
  if (['interrupted', 'canceled', 'not-allowed'].includes(code)) return;
  explainSilence(code === 'network' ? 'noSound' : 'noVoice');
}
