/*
 * Gives a page its localisation runtime, from a script already there or one added now.
 * `initSiteI18n` builds on `loadKorvaI18nRuntime`, which builds on `load`; each keeps its promise,
 * so callers at the same moment share one load and one start.
 */
import type { KorvaI18n } from '@/i18n/runtime';
import type {} from '@/i18n/veil';
import { loadScript } from '@/lib/page/load-script';
import { settings } from '@/lib/settings';
import { getPageBase } from '../lib/page/address';

const mark = 'data-korva-i18n-runtime';

/** Loads the localisation runtime where a page lacks it, and starts it once for all callers. */
export function siteRuntime(page = document) {
  let loading: Promise<KorvaI18n | undefined> | undefined;
  let start: Promise<KorvaI18n | undefined> | undefined;

  async function load() {
    const script = page.querySelector(`script[${mark}]`);
    // A marked script is already on its way: a second one would run the runtime twice.
    if (script)
      await new Promise((resolve, reject) => {
        script.addEventListener('load', resolve);
        script.addEventListener('error', reject);
      });
    else
      await loadScript(`${getPageBase()}js/i18n.js?v=${settings.release}`, {
        page,
        attributes: { [mark]: 'true' },
      }).catch(() => {
        throw new Error('i18n runtime failed to load');
      });
    return window.KorvaI18n;
  }

  async function startRuntime() {
    try {
      const runtime = await loadKorvaI18nRuntime();
      if (!runtime) throw new Error('i18n runtime is unavailable');
      await runtime.init({ persist: false });
      return runtime;
    } catch (error) {
      // The failure ends here, so `start` keeps an `undefined` that later callers get, too.
      console.warn('语言系统暂时无法加载，页面保留中文。', error);
      window.__korvaClearI18nPending?.();
      return undefined;
    }
  }

  async function loadKorvaI18nRuntime(): Promise<KorvaI18n | undefined> {
    // The window is asked first each time, so a runtime that came by another way needs no load.
    return window.KorvaI18n ?? (loading ??= load());
  }

  /** Answers nothing when there is no runtime; never fails. */
  function initSiteI18n(): Promise<KorvaI18n | undefined> {
    return (start ??= startRuntime());
  }

  return { loadKorvaI18nRuntime, initSiteI18n };
}
