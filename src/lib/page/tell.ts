/** Long enough for screen readers to take note of a new region. */
const moment = 150;

/**
 * Lets screen readers say what has just come up in a region with the role "status". They speak only what enters a region that
 * they know, so whatever shows together with its region reaches them a moment later than the eye.
 */
export function tell(news: Element | null): void {
  if (!news) return;
  news.setAttribute('aria-hidden', 'true');
  setTimeout(() => news.removeAttribute('aria-hidden'), moment);
}

/** Puts a message into such a region. */
export function tellText(region: HTMLElement, message: string): void {
  const news = region.ownerDocument.createElement('span');
  news.textContent = message;
  region.replaceChildren(news);
  tell(news);
}
