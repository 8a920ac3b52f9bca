import { loadScript } from '@/lib/page/load-script';
import { settings } from '@/lib/settings';
import { getPageBase } from '../lib/page/address';

declare global {
  interface Window {
    /** The music files have been asked for on this page. */
    __korvaBgmLoaderDone?: boolean;
  }
}

/** Practice screens on which one can choose music. */
export const hasMusic = (path = location.pathname): boolean =>
  /(training-run|writing-hanzi|writing-pinyin|writing-sentence|translate-fr2cn)\.html/i.test(path);

const mark = 'data-korva-bgm';

/** Asks for the background music once per page. The player itself decides where it shows. */
export function loadBgmPlayer(): void {
  if (window.__korvaBgmLoaderDone) return;
  window.__korvaBgmLoaderDone = true;
  const address = (path: string) => `${getPageBase()}${path}?v=${settings.release}`;
  if (!document.querySelector(`link[${mark}]`)) {
    const link = document.createElement('link');
    link.rel = 'stylesheet';
    link.href = address('css/bgm-player.css');
    link.setAttribute(mark, '1');
    document.head.append(link);
  }
  for (const path of ['js/bgm-tracks', 'js/bgm-player'])
    if (!document.querySelector(`script[${mark}="${path}"]`))
      loadScript(address(`${path}.js`), { attributes: { [mark]: path }, async: false }).catch(() => {});
}
