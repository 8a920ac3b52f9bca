/** Pages share by the browser's own function; in the app it opens the phone's share sheet. */
import type { ShareOptions } from '@/lib/page/native';
import { plugin, quietly } from './bridge';
import { hostingOrigin } from './hosting';
import { writeFile } from './native-files';

declare global {
  interface Window {
    /** All that this page has shared. */
    __KORVA_SHARE__?: { calls: ShareOptions[] };
  }
}

/** The address of a page as others can open it. */
export function sharedAddress(address: string, page: string, host: string): string {
  try {
    const url = new URL(address, page);
    // An address of another site keeps its whole query, `nav` included.
    if (url.origin !== new URL(page).origin) return url.href;
    url.searchParams.delete('nav');
    // With a host, `/a?nav=public&b=2#c` becomes that host followed by `/a?b=2#c`; an empty host
    // leaves the page's own origin.
    return (host || url.origin) + url.pathname + url.search + url.hash;
  } catch {
    return address;
  }
}

/**
 * A slash in a name would otherwise open a further folder: `a/b.pdf` becomes `a_b.pdf`. A file
 * without a name gets its place, as in `partage-0`.
 */
const fileName = (name: string | undefined, place: number) =>
  (name || `partage-${place}`).replace(/[/\\:*?"<>|]/g, '_');

export function share(): void {
  const sheet = plugin('ShareSheet');
  if (!sheet) return;
  const storage = plugin('Files');
  const calls: ShareOptions[] = [];
  window.__KORVA_SHARE__ = { calls };

  const canShare = (data?: ShareData): boolean => {
    if (!data || typeof data !== 'object') return false;
    const { title, text, url, files } = data;
    // Files decide alone: without the Files plugin they can't be shared, even beside a title or
    // text. optionsOf relies on this when it takes storage as present.
    return files?.length ? !!storage : !!(title || text || url);
  };

  async function optionsOf({ title, text, url, files = [] }: ShareData): Promise<ShareOptions> {
    // Read once for the whole share, so that adding the place gives each file its own number: 1000
    // and 1001 for two files.
    const now = Date.now();
    // Keeps the order of the files. One failed write rejects the share before the sheet opens.
    const written = await Promise.all(
      Array.from(files, async (file, place) => {
        // Two files of one name must not become one.
        const path = `share/${now + place}-${fileName(file.name, place)}`;
        return writeFile(storage!, { folder: 'cache', path }, await file.arrayBuffer());
      }),
    );
    // An empty value leaves its key out altogether, as spreading an empty text, undefined or 0
    // adds nothing.
    return {
      ...(title && { title: String(title), dialogTitle: String(title) }),
      ...(text && { text: String(text) }),
      ...(url && { url: sharedAddress(String(url), location.href, hostingOrigin()) }),
      ...(written.length && { files: written }),
    };
  }

  async function open(data?: ShareData): Promise<void> {
    // Thrown inside an async function, so the caller gets a rejected promise, as from the
    // browser's own share.
    if (!canShare(data)) throw new TypeError('navigator.share : données invalides');
    const options = await optionsOf(data!);
    // Recorded before the sheet opens, so cancelled and failed shares are in the list too.
    calls.push(options);
    try {
      await sheet!.open(options);
    } catch (error) {
      const message = error instanceof Error ? error.message : error;
      // Browsers report a share that the user closes as an AbortError, so a message with "cancel"
      // in it is turned into one. Other errors pass unchanged.
      throw /cancel/i.test(String(message)) ? new DOMException('Partage annulé', 'AbortError') : error;
    }
  }

  for (const [name, value] of Object.entries({ share: open, canShare }))
    quietly(() => Object.defineProperty(navigator, name, { value, configurable: true, writable: true }));
}
