import { readSession, writeSession } from '@/cloud/session-record';
import { safeStore } from '@/lib/device/storage';
import { settings } from '@/lib/settings';

declare global {
  interface Window {
    /** Opens private pages to `?demo=1`. */
    KORV_DEMO_MODE?: boolean;
  }
}

const privatePaths =
  /\/pages\/(messages|profile)\.html$|\/(messages|profile)\/|\/publish\/(ai-qa|ai-requirement|match-result|my-requirements|quote-detail|requirement-detail)\.html$/;

const plain = (path: string) => path.replaceAll('\\', '/').toLowerCase();

export const isPrivate = (path: string) => privatePaths.test(plain(path));

/** Where a signed-out visitor signs in and then comes back from. */
export function signInAddress({
  protocol,
  pathname,
  search,
  hash,
}: Pick<Location, 'protocol' | 'pathname' | 'search' | 'hash'>): string {
  let page = '/login.html';
  if (protocol === 'file:') {
    // The site's root is the folder "frontend"; without one, the top of the path.
    const folders = pathname.split('/').filter(Boolean).slice(0, -1);
    page = `${'../'.repeat(Math.max(0, folders.length - 1 - Math.max(0, folders.indexOf('frontend'))))}login.html`;
  }
  const target = plain(pathname).replace(/^\/+/, '') + search + hash;
  return `${page}?returnTo=${encodeURIComponent(target)}`;
}

/** Sends signed-out visitors of a private page to the sign-in page. It guards the screen; the data has its own rules. */
export function guardPrivateArea(at = location): void {
  if (!isPrivate(at.pathname)) return;
  if (window.KORV_DEMO_MODE === true && /[?&]demo=1(&|$)/.test(at.search)) {
    // For this visit, beside the login that the device remembers.
    const visit = safeStore('sessionStorage');
    writeSession({ userId: 'DEMO-USER', email: settings.demoEmail, source: 'cloudbase' }, false, { visit });
    return;
  }
  const session = readSession();
  if (!session?.userId || !session.email) at.replace(signInAddress(at));
}
