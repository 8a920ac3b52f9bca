declare global {
  interface Window {
    /** Shows a page whose texts stand in the reader's language. */
    __korvaClearI18nPending?(): void;
  }
}

/**
 * Keeps a page back until it is read to its end and its texts stand in the reader's language. Nothing of it is laid out before,
 * or the browser would do that work twice.
 */
export function raiseVeil(page = document): void {
  const root = page.documentElement;
  const clear = () => {
    root.removeAttribute('data-i18n-pending');
    // The next frame has been painted by then.
    requestAnimationFrame(() => setTimeout(() => root.removeAttribute('data-first-screen')));
  };
  window.__korvaClearI18nPending = clear;
  page.addEventListener('korva:locale-changed', clear);
  setTimeout(clear, 8000);

  const style = page.createElement('style');
  style.textContent = '[data-i18n-pending] body{display:none}';
  page.head.append(style);
  root.setAttribute('data-i18n-pending', '1');
  // Styles leave out with it what a phone shows below its first screen, so that reading begins sooner.
  root.setAttribute('data-first-screen', '');
}
