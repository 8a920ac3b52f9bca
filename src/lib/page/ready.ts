/** Runs once the markup of the page is there. */
export function whenReady(run: () => void, page = document): void {
  if (page.readyState === 'loading') page.addEventListener('DOMContentLoaded', () => run());
  else run();
}
