import type { KorvaI18n } from '@/i18n/runtime';
import { translatePart } from '@/i18n/t';
import { loadScript } from '@/lib/page/load-script';
import { settings } from '@/lib/settings';
import { getPageBase, isHomePage } from '../lib/page/address';
import { isPublicHost } from './edition';
import {
  bindBottomNav,
  bindHeaderNav,
  bindMobileMenu,
  initLanguageButton,
  initRoleEntry,
  initScrollEffect,
  initSearch,
} from './header';
import type {} from './rail-start';
import { initGlobalMessageBadge } from './unread';

const patience = 10_000;

/** The addresses in a fragment are written for pages one folder below the root. */
export function fixComponentLinks(fragment: ParentNode): void {
  if (!isHomePage()) return;
  for (const name of ['href', 'src'])
    for (const element of fragment.querySelectorAll(`[${name}^="../"]`))
      element.setAttribute(name, element.getAttribute(name)!.slice(3));
}

async function fetchFragment(path: string, cache?: RequestCache): Promise<string> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), patience);
  try {
    const response = await fetch(getPageBase() + path, { cache, signal: abort.signal });
    const markup = await response.text();
    // For a file that is missing, hosts answer a sentence or a whole page of their own.
    if (!/^\s*<(?!!doctype|html)/i.test(markup))
      throw new Error(`${path} is no fragment (${response.status})`);
    return markup;
  } finally {
    clearTimeout(timer);
  }
}

type Fragment = { name: string; path: string; cache?: RequestCache; failed: string; wire?(): void };

/**
 * The header, the footer and the dialog frame that pages share. Pages are built with them; empty places get them now. Header
 * and footer are asked for in any case, so that a corrected one reaches pages that a browser has kept.
 */
export function fragments(startRuntime: () => Promise<KorvaI18n | undefined>) {
  async function fetchInto(place: Element, { path, cache, failed, wire }: Fragment, release?: string) {
    try {
      const markup = await fetchFragment(path, cache);
      if (release && markup.includes(`data-release="${release}"`)) return;
      // A dialog that could not wait for its frame has built one, and may be open.
      if (place.querySelector('#modalOverlay')) return;
      place.innerHTML = markup;
      fixComponentLinks(place);
      translatePart(place);
      wire?.();
      // Not awaited: the dictionaries may take long, and the next fragment should not wait for them.
      void startRuntime().then((runtime) => runtime?.apply(place));
    } catch (error) {
      console.error(failed, error);
    }
  }

  async function load(fragment: Fragment): Promise<void> {
    const place = document.getElementById(`${fragment.name}-placeholder`);
    if (!place) return;
    const built = place.firstElementChild as HTMLElement | null;
    if (!built) return fetchInto(place, fragment);
    fragment.wire?.();
    const { release } = built.dataset;
    if (release) void fetchInto(place, fragment, release);
  }

  const release = `?v=${settings.release}`;
  const loadHeader = () =>
    load({
      name: 'header',
      path: `components/header.html${release}`,
      cache: 'no-store',
      failed: '加载header失败：',
      wire() {
        bindMobileMenu();
        bindHeaderNav();
        initRoleEntry();
        initSearch();
        initLanguageButton(startRuntime);
        initGlobalMessageBadge();
        initScrollEffect();
      },
    });
  const loadFooter = () =>
    load({
      name: 'footer',
      path: `components/footer.html${release}`,
      cache: 'no-store',
      failed: '加载footer失败：',
      wire: bindBottomNav,
    });
  const loadModalTemplate = () =>
    load({ name: 'modal', path: 'components/modal-template.html', failed: '加载弹窗模板失败' });

  async function initCommonComponents(): Promise<void> {
    await loadHeader();
    await loadFooter();
    await loadModalTemplate();
    // Beside the rail, it keeps the public menu in the bottom bar.
    if ((document.querySelector('.kn-rail') || isPublicHost()) && !window.KorvaRailContact)
      loadScript(`${getPageBase()}js/rail-contact.js?v=${settings.release}`, { async: false }).catch(
        () => {},
      );
  }

  return { loadHeader, loadFooter, loadModalTemplate, initCommonComponents };
}
