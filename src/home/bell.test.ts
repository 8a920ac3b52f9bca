/*
 * Runs stored values through counting and badge text together, from an empty store to broken JSON.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { badgeText, unreadCount } from './bell';

// With 7 and `many`, the second counts as 0 and 7 wins. A counter of 1 beats a chat list of three,
// and a count stored as text is ignored.
test.each([
  [{}, ''],
  [{ korv_unread_count: '3', korva_unread_messages: '12', korv_inbox_unread: '' }, '12'],
  [{ korv_unread_count: '7 new', korva_unread_messages: 'many' }, '7'],
  [{ korv_inbox_unread: '150' }, '99+'],
  [{ korv_chat_unread: '[1,2,3,4]' }, '4'],
  [{ korv_unread_count: '0', korv_chat_unread: '{"count":2}' }, '2'],
  [{ korv_unread_count: '1', korv_chat_unread: '[1,2,3]' }, '1'],
  [{ korv_unread_count: '-4', korv_chat_unread: '{"count":"2"}' }, ''],
  [{ korv_chat_unread: '{broken' }, ''],
])('the bell for %j shows "%s"', (stored: Record<string, string>, text) => {
  expect(badgeText(unreadCount(fakeStore(stored)))).toBe(text);
});
