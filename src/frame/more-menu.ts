/*
 * Fills the shared dialog with a short list of links when the button is clicked. The dialog
 * function must exist when the button is bound, or no listener is added at all.
 */
import { t } from '@/i18n/t';
import { escapeMarkup } from '@/lib/text';
import { getPageBase } from '../lib/page/address';
import type {} from './dialogs';

/** Opens the further functions behind the last tile of a grid. */
export function bindMoreMenu(): void {
  const button = document.getElementById('quickMoreBtn');
  if (!button) return;
  if (!window.openModal) {
    console.debug('openModal 不可用，跳过更多弹窗绑定');
    return;
  }
  button.addEventListener('click', () => {
    // Built on each click, so the texts and the title are looked up at that moment.
    const entries = [
      ['pages/profile.html', '🆘', t('notice.help', '帮助中心')],
      ['pages/learn.html', '📚', t('notice.records', '学习记录')],
      ['pages/publish.html', '👩‍🏫', t('notice.bookTeacher', '真人老师预约')],
    ];
    const links = entries.map(
      ([page, icon, text]) =>
        `<a href="${getPageBase()}${page}"><span aria-hidden="true">${icon}</span> ${escapeMarkup(text)}</a>`,
    );
    window.openModal?.(t('notice.more', '更多功能'), `<div class="quick-more-list">${links.join('')}</div>`);
  });
}
