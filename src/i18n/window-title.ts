/** Names the window after what a view shows. The runtime writes marked texts anew, so the title is marked no longer. */
export function nameWindow(title: string): void {
  document.querySelector('title')?.removeAttribute('data-i18n');
  document.title = title;
}
