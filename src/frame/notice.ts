import { t } from '@/i18n/t';
import { escapeMarkup } from '@/lib/text';
import type {} from './dialogs';

/** Tells the learner that something is not there yet: in the dialog, else in a toast, else in an alert. */
export function showInterfaceNotice(title?: string, message = '', icon = '✦'): void {
  if (window.openModal && document.getElementById('modalOverlay')) {
    const text = escapeMarkup(message).replace(/\r?\n/g, '<br>');
    window.openModal(
      title || t('notice.title', '提示'),
      `<div class="interface-notice"><span class="interface-notice-icon" aria-hidden="true">${escapeMarkup(icon || '✦')}</span>` +
        `<p>${text}</p><small>${escapeMarkup(t('notice.honest', '我们不会把未完成的功能伪装成已经可用。'))}</small></div>`,
      undefined,
      undefined,
      { confirmText: t('notice.understood', '知道了'), showCancel: false },
    );
  } else if (window.showToast) {
    window.showToast(message, 3600);
  } else {
    alert(message);
  }
}
