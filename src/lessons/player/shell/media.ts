/** Where a picture or recording that a lesson names can be fetched; nothing for anything but a path of the site or a secure address. */
export function mediaUrl(reference: string | null | undefined): string {
  if (!reference) return '';
  if (/^https:\/\//i.test(reference)) return reference;
  return /^[\w./-]+$/.test(reference) && !reference.startsWith('/') ? `../${reference}` : '';
}
