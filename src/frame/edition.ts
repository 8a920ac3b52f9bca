/**
 * The same pages serve two editions: the public one, with one menu of six entries everywhere, and the test edition on local
 * hosts, which keeps the menus of its pages and says what it is. Which one a page belongs to is decided anew on every call.
 */
import { inNativeApp } from '@/lib/page/native';

declare global {
  interface Window {
    /** A test copy on a public host: never the public menu, always the test marks. */
    KORV_TEST_MENU?: boolean;
    /** A local preview of the public edition: always the public menu, never a test mark. */
    KORV_PUBLIC_PREVIEW?: boolean;
  }
}

type Place = Pick<Location, 'protocol' | 'hostname' | 'pathname' | 'search'>;

const guarded = (test: () => boolean): boolean => {
  try {
    return test();
  } catch {
    return false;
  }
};

const isLocalHost = (at: Place = location): boolean =>
  guarded(
    () =>
      !inNativeApp() &&
      (at.protocol === 'file:' ||
        /^(localhost|127\.0\.0\.1|0\.0\.0\.0)$|^(192\.168|10|172\.(1[6-9]|2\d|3[01]))\./.test(at.hostname)),
  );

const isReleaseCopy = (at: Place) => at.pathname.includes('/release/v1/');
const asksForPublic = (at: Place) => /[?&]nav=public/.test(at.search);

/** The page gets the public menu. */
export const isPublicHost = (at: Place = location): boolean =>
  guarded(() => {
    if (window.KORV_TEST_MENU) return false;
    if (window.KORV_PUBLIC_PREVIEW) return true;
    if (at.protocol === 'file:' || isReleaseCopy(at)) return false;
    return asksForPublic(at) || !isLocalHost(at);
  });

/** The page says that it is a test version. */
export const isMarkedAsTest = (at: Place = location): boolean =>
  guarded(
    () =>
      !window.KORV_PUBLIC_PREVIEW &&
      (isLocalHost(at) || !!window.KORV_TEST_MENU) &&
      !isReleaseCopy(at) &&
      !asksForPublic(at),
  );
