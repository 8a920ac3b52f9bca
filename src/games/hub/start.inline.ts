/** Starts the texts of the page, then asks how far the learner has come on other devices. */
import { isSignedIn } from '@/cloud/own-records';
import { startTexts } from '@/i18n/start';
import { safeStore } from '@/lib/device/storage';
import { loadScript } from '@/lib/page/load-script';
import { settings } from '@/lib/settings';
import { joinPath, stepPrefix } from '../path/progress';

const draw = () => window.renderLanguageGames?.();

async function askAccount(): Promise<void> {
  if (!isSignedIn()) return;
  for (const name of ['config/cloudbase', 'game-save'])
    await loadScript(`../js/${name}.js?v=${settings.release}`);
  const rows = await window.KorvaGameSave?.loadStations(stepPrefix);
  if (rows && joinPath(safeStore(), rows)) draw();
}

startTexts()
  .then(draw, draw)
  .then(askAccount)
  // Without a network the hub shows what is known here.
  .catch(() => {});
