/*
 * Adds up the unread counts kept on the device and shows the sum on the header's badge and
 * messages link. initGlobalMessageBadge paints on every call, but binds its listeners once, for a
 * change of language and for whenBack.
 */
import { t } from '@/i18n/t';
import { projectUnread } from '@/lib/device/shared-keys';
import { readRecord, safeStore } from '@/lib/device/storage';
import { whenBack } from '@/lib/page/when-back';
import type { TextKey } from '@/lib/text-key';

/** Unread messages of all projects. */
export function getGlobalUnreadCount(store = safeStore()): number {
  // Values that are no positive finite number are left out: 2, "3", -1 and "x" make 5.
  return Object.values(readRecord(store, projectUnread))
    .map(Number)
    .filter((count) => Number.isFinite(count) && count > 0)
    .reduce((sum, count) => sum + count, 0);
}

/** Paints the badge and the messages link of the header. */
export function setGlobalMessageBadge(value: unknown): void {
  // Text that is no number and anything negative become 0, and 3.7 becomes 3. Above 99 the badge
  // shows 99+, while the labels still receive the full count.
  const count = Math.max(0, Math.floor(Number(value) || 0));
  const label = (key: TextKey, fallback: string) => t(key, fallback, { count });
  const badge = document.getElementById('globalMsgBadge');
  if (badge) {
    badge.textContent = count > 99 ? '99+' : String(count);
    badge.hidden = count < 1;
    badge.setAttribute(
      'aria-label',
      count
        ? label('common.unreadMessages', '{{count}} 条未读消息')
        : label('common.messagesNoUnread', '没有未读消息'),
    );
  }
  document
    .getElementById('globalMessagesLink')
    ?.setAttribute(
      'aria-label',
      count
        ? label('common.messagesWithUnread', '消息，{{count}} 条未读')
        : label('common.messagesNoUnread', '消息，没有未读'),
    );
}

const bound = 'data-korva-unread-locale-bound';

export function initGlobalMessageBadge(): void {
  const paint = () => setGlobalMessageBadge(getGlobalUnreadCount());
  paint();
  const root = document.documentElement;
  // The mark sits on the root element, so it holds even if this module is loaded twice.
  if (root.hasAttribute(bound)) return;
  root.setAttribute(bound, 'true');
  document.addEventListener('korva:locale-changed', paint);
  whenBack(paint);
}
