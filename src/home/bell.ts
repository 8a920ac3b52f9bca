import { isRecord, readJson, readText, type Store } from '@/lib/storage';

/** Unread messages, from whichever screen has counted them. */
export function unreadCount(store: Store | undefined): number {
  const counted = ['korv_unread_count', 'korva_unread_messages', 'korv_inbox_unread'].map(
    (key) => Number.parseInt(readText(store, key), 10) || 0,
  );
  const count = Math.max(0, ...counted);
  if (count) return count;
  const chat = readJson(store, 'korv_chat_unread');
  if (Array.isArray(chat)) return chat.length;
  return isRecord(chat) && typeof chat['count'] === 'number' ? chat['count'] : 0;
}

export const badgeText = (count: number) => (count > 99 ? '99+' : count > 0 ? String(count) : '');
