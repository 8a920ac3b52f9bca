import type { Texts } from './texts.ts';

/** Addresses of our own site that a page names, as paths without the leading slash. */
export function linksOf(html: string, address: string): string[] {
  const markup = html.replace(/(<script[^>]*>)[\s\S]*?<\/script>/g, '$1');
  const found = [...markup.matchAll(/ (?:href|src|action|poster)="([^"]*)"/g)].map((m) => m[1]!);
  const base = new URL(address, 'http://site/');
  return [...new Set(found)].flatMap((link) => {
    if (!link || link.startsWith('#')) return [];
    const url = new URL(link.replaceAll('&amp;', '&'), base);
    if (url.host !== 'site') return [];
    const path = decodeURIComponent(url.pathname.slice(1));
    return [path === '' || path.endsWith('/') ? `${path}index.html` : path];
  });
}

export function checkPage(
  file: string,
  address: string,
  html: string,
  texts: Texts,
  served: ReadonlySet<string>,
  toCome: readonly string[],
): string[] {
  const problems: string[] = [];
  for (const [, key] of html.matchAll(/ data-i18n(?:-[a-z-]+)?="([^"]+)"/g))
    if (!texts.flat.fr.has(key!))
      problems.push(`${file}: no text for "${key}"; add it to the texts of its domain`);
  for (const link of linksOf(html, address))
    if (!served.has(link) && !toCome.includes(link))
      problems.push(
        `${file}: names /${link}, which nobody serves; add the file, or list the page in build/to-come.ts`,
      );
  return [...new Set(problems)];
}
