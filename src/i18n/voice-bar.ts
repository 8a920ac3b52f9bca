import { loadScript } from '@/lib/page/load-script';
import { settings } from '@/lib/settings';

declare global {
  interface Window {
    __korvaVoiceInputLoader?: boolean;
  }
}

const id = 'korvaVoiceInputScript';

/** Puts the voice input bar on the page, once. It stands in the same folder as the script at `own`. */
export function loadVoiceBar(own: string, page = document): void {
  if (window.__korvaVoiceInputLoader) return;
  window.__korvaVoiceInputLoader = true;
  if (page.getElementById(id)) return;
  const address =
    own ||
    [...page.scripts]
      .map((script) => script.src)
      .filter((src) => src.includes('/js/'))
      .pop();
  const folder = address ? address.replace(/[?#].*$/, '').replace(/[^/]*$/, '') : 'js/';
  loadScript(`${folder}voice-input.js?v=${settings.release}`, { page, attributes: { id } }).catch(() => {});
}
