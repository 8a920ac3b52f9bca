/** The attributes that mark texts, and the attribute that receives each; the first stands for the element's own text. */
export const family = ['', 'placeholder', 'aria-label', 'title', 'content', 'value', 'alt'].map((target) => ({
  target,
  mark: target ? `data-i18n-${target}` : 'data-i18n',
}));
const marked = family.map(({ mark }) => `[${mark}]`).join();

/**
 * Writes translations into every marked element below a root, and into the root's own text. Where `textOf` has none, what
 * the page's author wrote stays.
 */
export function translate(root: ParentNode, textOf: (key: string) => string | undefined): void {
  const write = (element: Element, { mark, target }: (typeof family)[number]) => {
    const key = element.getAttribute(mark);
    const text = key ? textOf(key) : undefined;
    if (text === undefined) return;
    if (target === 'value') {
      if ('value' in element) element.value = text;
    } else if (target) {
      element.setAttribute(target, text);
    } else if (
      element.textContent !== text &&
      !(element.firstElementChild && element.querySelector(marked))
    ) {
      // Elements with marked parts keep their own text; the parts are translated for themselves.
      element.textContent = text;
    }
  };
  if (root instanceof Element) write(root, family[0]!);
  for (const one of family) for (const element of root.querySelectorAll(`[${one.mark}]`)) write(element, one);
}
