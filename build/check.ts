import type { Texts } from './texts.ts';

/** The addresses of our own site that a page names, as paths without the leading slash. */
export function linksOf(html: string, address: string): string[] {
  const markup = html.replace(/(<script[^>]*>)[\s\S]*?<\/script>/g, '$1');
  const base = new URL(address, 'http://site/');
  const urls = [...markup.matchAll(/ (?:href|src|action|poster)="([^"#][^"]*)"/g)].map(
    ([, link]) => new URL(link!.replaceAll('&amp;', '&'), base),
  );
  return urls
    .filter(({ host }) => host === 'site')
    .map(({ pathname }) => decodeURIComponent(pathname.slice(1)).replace(/(^|\/)$/, '$1index.html'));
}

/** What is wrong with a finished page, and what to do about it. */
export function faultsOf(
  html: string,
  links: string[],
  texts: Texts,
  isServed: (address: string) => boolean,
): Set<string> {
  const keys = [...html.matchAll(/ data-i18n(?:-[a-z-]+)?="([^"]+)"/g)].map(([, key]) => key!);
  return new Set([
    ...keys
      .filter((key) => !texts.flat.fr.has(key))
      .map((key) => `no text for "${key}"; add it to the texts of its domain`),
    ...links
      .filter((link) => !isServed(link))
      .map((link) => `names /${link}, which nobody serves; add the file`),
  ]);
}
