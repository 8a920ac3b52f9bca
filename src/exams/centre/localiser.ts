import { recallLocale, storedLocale, storeLocale } from '@/i18n/preference';
import type {} from '@/i18n/runtime';
import { type Language, languageOf, localeOf } from '@/lib/locale';
import { whenReady } from '@/lib/page/ready';
import { attributes, translate } from './leftovers';

declare global {
  interface Window {
    /** Puts Chinese interface texts that are left on an exam screen into the reader's language. */
    KorvaExamL10n?: { run(root?: Node): void; loc(): Language };
  }
}

/** Questions and what a person writes stay as they are, but for prompts of the interface among them. */
const untouched =
  '.question-text, .question-passage, .option-text, .options, .question-options, #dialogueText, script, style, textarea, input, select, [contenteditable]';

function localiser(page = document) {
  /** What stood in a text before we wrote into it. */
  const written = new WeakMap<Node, { source: string; text: string }>();
  let running = false;

  const loc = (): Language =>
    languageOf(localeOf(window.KorvaI18n?.getLocale() || storedLocale() || navigator.language) ?? 'fr');

  function run(root: Node = page.body): void {
    if (running) return;
    running = true;
    try {
      const language = loc();
      const walker = page.createTreeWalker(root, NodeFilter.SHOW_TEXT);
      const nodes: Node[] = [];
      while (walker.nextNode()) nodes.push(walker.currentNode);
      for (const node of nodes) localise(node, language);

      for (const name of ['aria-label', 'title'])
        for (const element of page.querySelectorAll(`[${name}]`)) {
          const text = attributes[language].get(element.getAttribute(name)!);
          if (text) element.setAttribute(name, text);
        }
    } catch (error) {
      // The page keeps its texts; the next change of it starts anew.
      console.warn('[exam-ui-l10n]', error);
    } finally {
      running = false;
    }
  }

  function localise(node: Node, language: Language): void {
    const parent = node.parentElement;
    if (!parent || (parent.closest(untouched) && !parent.closest('.ui-prompt'))) return;
    const shown = node.nodeValue ?? '';
    const before = written.get(node);
    const source = before?.text === shown ? before.source : shown;
    const translated = translate(source, language);
    const text = translated ?? source;
    if (text !== shown) node.nodeValue = text;
    if (translated === undefined) written.delete(node);
    else written.set(node, { source, text });
  }

  return { run, loc };
}

export function startLocaliser(page = document): void {
  recallLocale();
  const { run, loc } = localiser(page);
  window.KorvaExamL10n = { run, loc };

  whenReady(() => {
    run();
    let scheduled = false;
    new MutationObserver(() => {
      if (scheduled) return;
      scheduled = true;
      setTimeout(() => {
        scheduled = false;
        run();
      }, 30);
    }).observe(page.body, { childList: true, subtree: true, characterData: true });
    page.addEventListener('korva:locale-changed', ({ detail }) => {
      // The runtime has stored what the reader chose; what it fell back on is no choice.
      storeLocale(storedLocale() || detail.locale);
      // After every other listener: the screens write their texts anew on this event.
      setTimeout(() => run());
    });
  }, page);
}
