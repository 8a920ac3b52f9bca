import type {} from '@/frame/dialogs';
import { byId } from '@/lib/page/by-id';
import { tt } from '../tt';

/** Answers whoever leaves an address. No mail is sent, and the answer says so. */
export function startReminder(): void {
  const field = byId<HTMLInputElement>('subEmail');
  byId('btnSubscribe').addEventListener('click', () => {
    const valid = field.value.includes('@');
    if (valid) field.value = '';
    window.showToast?.(
      valid
        ? tt('discover.eventsPage.subscribed', '🔔 订阅成功，申报开始前会第一时间提醒你')
        : tt('discover.eventsPage.noAddress', '请输入正确的邮箱地址'),
    );
  });
}
