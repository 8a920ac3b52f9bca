/*
 * Once the page is ready, draws requests and conversations, neither waiting for the other.
 */
import { whenReady } from '@/lib/page/ready';
import { renderConversations, renderRequirements } from '@/requests/lists/remote-lists';

whenReady(() => {
  void renderRequirements();
  void renderConversations();
});
