declare global {
  interface Window {
    /** Shows the texts that wait for their language. */
    __korvaClearI18nPending?(): void;
  }
}

/** Keeps the texts of a page invisible, in their place, until they stand in the reader's language. */
export function raiseVeil(page = document): void {
  const root = page.documentElement;
  const clear = () => root.removeAttribute('data-i18n-pending');
  window.__korvaClearI18nPending = clear;
  page.addEventListener('korva:locale-changed', clear);
  setTimeout(clear, 8000);

  const style = page.createElement('style');
  style.textContent = `[data-i18n-pending] [data-i18n]{visibility:hidden}
[data-i18n-pending] [data-i18n-placeholder]::placeholder{color:transparent!important}`;
  page.head.append(style);
  root.setAttribute('data-i18n-pending', '1');
}
