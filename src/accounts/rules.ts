/** An address as it is stored and compared. */
export const normalEmail = (typed: string): string => typed.trim().toLowerCase();

export const isEmail = (email: string): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email);

/** 8 to 20 characters with a letter and a digit. */
export const isGoodPassword = (password: string): boolean =>
  /^(?=.*[A-Za-z])(?=.*\d)[^\r\n\u2028\u2029]{8,20}$/.test(password);

/** Where a page asked to go after the account step: an address of this site, or nothing. */
export function safeReturnTo(page: Pick<Location, 'search' | 'origin'> = location): string {
  const target = new URLSearchParams(page.search).get('returnTo') ?? '';
  if (!target || target.includes('\\')) return '';
  try {
    // Not by its origin: that of a blob is the site's own.
    return new URL(target, `${page.origin}/`).href.startsWith(`${page.origin}/`) ? target : '';
  } catch {
    return '';
  }
}

/** The query that hands a target on to the next account page. */
export const returnToQuery = (target: string): string => target && `?returnTo=${encodeURIComponent(target)}`;

/** Links between the account pages keep the target, and who comes from the messages learns why. */
export function carryReturnTo(page = document): void {
  const target = safeReturnTo();
  const query = returnToQuery(target);
  page.getElementById('whyMessages')?.toggleAttribute('hidden', !/^\/?pages\/messages/.test(target));
  for (const link of page.querySelectorAll('a[href="login.html"], a[href="register.html"]'))
    link.setAttribute('href', link.getAttribute('href') + query);
}
