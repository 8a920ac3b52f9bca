/*
 * Starts the inbox on every page that loads it, and a chat too where the page has an element for
 * one. Both report to the same unread badge.
 */
import { whenReady } from '@/lib/page/ready';
import { openAnswers } from '@/requests/chat/answers';
import { openProjectChat } from '@/requests/chat/screen';
import { unreadBadge } from '@/requests/inbox/badge';
import { startInbox } from '@/requests/inbox/screen';

whenReady(() => {
  const showUnread = unreadBadge();
  startInbox(showUnread);
  const chat = document.querySelector<HTMLElement>('[data-project-chat]');
  const conversation = new URLSearchParams(location.search).get('conversation');
  // A missing or empty `conversation` leads to the project chat.
  if (chat && conversation) openAnswers(chat, conversation, showUnread);
  else if (chat) openProjectChat(chat, showUnread);
});
