import type { KorvaCloud } from '@/cloud/cloudbase';
import { loadScript } from '@/lib/page/load-script';
import { whenReady } from '@/lib/page/ready';
import { settings } from '@/lib/settings';

export type SpeechCloud = ReturnType<typeof speechCloud>;

/** The way to the cloud's speech recognition, on pages that know the cloud and on those that don't. */
export function speechCloud(siteBase: string) {
  let added: Promise<void> | undefined;

  async function loadCb(): Promise<KorvaCloud> {
    // The page's own script for the cloud may still be on its way.
    if (!window.KorvaCloud) await new Promise<void>((done) => whenReady(done));
    if (!window.KorvaCloud)
      await (added ??= loadScript(`${siteBase}js/config/cloudbase.js?v=${settings.release}`));
    if (!window.KorvaCloud?.isConfigured()) throw new Error('cb not ready');
    return window.KorvaCloud;
  }

  const init = async () => (await loadCb()).init();

  return {
    /** Opens the cloud session early, so that the first recording doesn't wait for it. */
    asrWarm: () => void init().catch(() => {}),
    async ask<T>(data: { action: string; audioWavBase64?: string }): Promise<T> {
      const app = await init();
      return (await app.callFunction<T>({ name: 'ai-router', data })).result;
    },
  };
}
