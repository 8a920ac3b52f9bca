/*
 * Reads the number for the bell from the device and shortens it for the badge. Three plain
 * counters come first; the chat entry, a list or a record with a count, matters only when they all
 * give zero.
 */
import type { LearnerKey } from '@/lib/device/keys';
import { inboxUnread } from '@/lib/device/shared-keys';
import { isRecord, readJson, readText, type Store } from '@/lib/device/storage';

const counts = [
  'korv_unread_count' as LearnerKey<'later'>,
  'korva_unread_messages' as LearnerKey<'later'>,
  inboxUnread,
];
const chatUnread = 'korv_chat_unread' as LearnerKey<'later'>;

/** Unread messages, from whichever screen has counted them. */
export function unreadCount(store: Store | undefined): number {
  const counted = counts.map((key) => Number.parseInt(readText(store, key), 10) || 0);
  // The largest and not the sum: 3 and 12 give 12. The leading 0 lifts negative counters.
  const count = Math.max(0, ...counted);
  if (count) return count;
  const chat = readJson(store, chatUnread);
  if (Array.isArray(chat)) return chat.length;
  return isRecord(chat) && typeof chat['count'] === 'number' ? chat['count'] : 0;
}

export const badgeText = (count: number) => (count > 99 ? '99+' : count > 0 ? String(count) : '');
