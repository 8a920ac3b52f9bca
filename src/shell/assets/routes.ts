/** Leads what a page asks of its own origin to the host, or to a copy on the phone, when the app doesn't carry it. */
import type { Copies } from './copies';
import { coreFiles, isPackPath, isRemotePath } from './paths';

export type Counts = { rewrites: number; local: number };
/** The new address, or nothing when the page's own holds. */
export type Route = (address: unknown) => string | undefined;

export function routes(
  host: string,
  copies: Pick<Copies, 'addressOf'>,
  counts: Counts,
  page = document,
): Route {
  const own = new URL(page.baseURI).origin;
  return (address) => {
    const text = String(address ?? '');
    if (!host || !text || /^(data|blob|about|javascript):/i.test(text)) return undefined;
    let url: URL;
    try {
      url = new URL(text, page.baseURI);
    } catch {
      return undefined;
    }
    const path = url.pathname;
    if (url.origin !== own) return undefined;
    const isPack = isPackPath(path);
    if (!isPack && !isRemotePath(path) && !coreFiles.includes(path)) return undefined;
    const copy = isPack && copies.addressOf(path);
    if (copy) {
      counts.local++;
      return copy;
    }
    counts.rewrites++;
    return host + path + url.search;
  };
}

/** Every picture that a style names. */
export const routeStyle = (style: string, route: Route): string =>
  style.replace(/url\(\s*(["']?)([^"')]+)\1\s*\)/g, (found, quote, address) => {
    const routed = route(address);
    return routed ? `url(${quote}${routed}${quote})` : found;
  });

/** A picture in several sizes: `small.jpg 480w, large.jpg 960w`. */
export const routeSizes = (sizes: string, route: Route): string =>
  sizes.replace(
    /(^|,)(\s*)([^\s,]+)/g,
    (_, comma, blank, address) => comma + blank + (route(address) ?? address),
  );
