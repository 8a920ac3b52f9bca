/** Shows a long list a batch at a time: the first at once, the next ones while the learner scrolls the page. */

export type FeedOptions<T> = {
  /** Receives an element for each item; the status line comes after it. */
  host: Element;
  items?: T[];
  batch?: number;
  render(item: T, index: number): Element;
  /** The status while items remain, and once all are shown. */
  more?(remaining: number): string;
  end?(total: number): string;
};

declare global {
  interface Window {
    korvFeed?<T>(options: FeedOptions<T>): void;
  }
}

/** How far below the window the next items are made ready. */
const reach = 300;
const batchesPerFrame = 4;

export function feed<T>({ host, items = [], batch, render, more, end }: FeedOptions<T>): void {
  const size = batch || 24;
  const status = document.createElement('div');
  host.after(status);
  const listening = new AbortController();
  let next = 0;
  let asked = false;

  const isDone = () => next >= items.length;

  function append(): void {
    const from = next;
    next = Math.min(from + size, items.length);
    host.append(...items.slice(from, next).map((item, i) => render(item, from + i)));
    if (isDone()) listening.abort();
    status.className = isDone() ? 'ch-feedline done' : 'ch-feedline';
    status.textContent = isDone() ? (end?.(items.length) ?? '') : (more?.(items.length - next) ?? '…');
  }

  function check(): void {
    asked = false;
    // The page has been drawn anew without this list.
    if (!host.isConnected) listening.abort();
    // Above the window, too: the learner is past the end of what is shown.
    const isNear = () => status.getBoundingClientRect().top <= innerHeight + reach;
    for (let i = 0; i < batchesPerFrame && !listening.signal.aborted && isNear(); i++) append();
  }

  function ask(): void {
    if (asked || listening.signal.aborted) return;
    asked = true;
    if ('requestAnimationFrame' in window) requestAnimationFrame(check);
    else check();
  }

  append();
  if (isDone()) return;
  addEventListener('scroll', ask, { passive: true, signal: listening.signal });
  addEventListener('resize', ask, { signal: listening.signal });
  ask();
}
