import { hasMusic, loadBgmPlayer } from '@/frame/music';
import { offerLanguages } from '@/i18n/language-card';
import { whenReady } from '@/lib/page/ready';

whenReady(() => {
  offerLanguages();
  // Also where the common page script is not loaded.
  if (hasMusic()) loadBgmPlayer();
});
