import { loadBgmPlayer } from '@/frame/music';
import { offerLanguages } from '@/i18n/language-card';
import { whenReady } from '@/lib/ready';

/** Practice screens with music, also where the common page script is not loaded. */
const musical =
  /training-run\.html|writing-hanzi\.html|writing-pinyin\.html|writing-sentence\.html|translate-fr2cn\.html/i;

whenReady(() => {
  offerLanguages();
  if (musical.test(location.pathname)) loadBgmPlayer();
});
