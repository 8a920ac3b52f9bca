/** The path below which the site is published. */
export function rootOf(page = document): string {
  const manifest = page.querySelector<HTMLLinkElement>('link[rel="manifest"]');
  return manifest ? new URL('.', manifest.href).pathname : '/';
}

/**
 * Links say where they lead from the root of the host. In a copy of the site that is published below a path, such as `/test/`,
 * they lead to the pages of that copy.
 */
export function keepInCopy(page = document): void {
  const root = rootOf(page);
  if (root === '/') return;
  const lead = ({ target }: Event) => {
    const link = (target as Element).closest('a[href^="/"]');
    const address = link?.getAttribute('href');
    if (address && !address.startsWith(root) && !address.startsWith('//'))
      link!.setAttribute('href', root + address.slice(1));
  };
  // Before the browser follows the link, however it is asked to.
  for (const way of ['click', 'auxclick', 'contextmenu']) page.addEventListener(way, lead, true);
}
