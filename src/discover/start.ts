import type {} from '@/i18n/runtime';
import { tt } from './tt';

declare global {
  interface Window {
    /** Draws the entry of a detail page in the reader's language. */
    renderDetail?(): void;
    /** The same for the cards of the project library. */
    renderProjects?(): void;
    /** The same for the recommendations of the hub. */
    KorvaReco?: { render(): void; level(): number };
  }
}

type Start = {
  /** What the page shows besides its marked texts. */
  draw?(): void;
  /** Keeps the language for the pages after this one. */
  persist?: boolean;
};

const pause = 3000;
const leftover = /返回|加载|首页|更多|搜索/;

/** Starts the texts of a page. It runs last, so that the page's own scripts hear of another language first. */
export function startTexts({ draw = () => {}, persist }: Start = {}): void {
  window.tt = tt;
  const apply = () => window.KorvaI18n?.apply(document);
  const show = () => {
    apply();
    draw();
  };
  document.addEventListener('korva:locale-changed', show);

  /** A slow network may leave the first attempts without a language. */
  function start(retries: number): void {
    if (!window.KorvaI18n?.init) return;
    window.KorvaI18n.init(persist ? { persist } : undefined).then(show, apply);
    setTimeout(() => {
      if (!window.KorvaI18n?.getLocale()) {
        if (retries) start(retries - 1);
        // biome-ignore lint/performance/useDomNodeTextContent: only what is seen counts, not the texts in scripts
      } else if (persist || leftover.test(document.body.innerText)) apply();
    }, pause);
  }
  start(3);
}
