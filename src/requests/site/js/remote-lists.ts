import { whenReady } from '@/lib/ready';
import { renderConversations, renderRequirements } from '@/requests/lists/remote-lists';

whenReady(() => {
  void renderRequirements();
  void renderConversations();
});
