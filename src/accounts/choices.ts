/** Buttons of which one can be chosen. */
export function singleChoice(attribute: string, onChoice?: (value: string) => void) {
  const buttons = [...document.querySelectorAll<HTMLElement>(`[${attribute}]`)];
  let chosen = '';
  const choose = (value: string) => {
    chosen = value;
    for (const button of buttons) mark(button, button.getAttribute(attribute) === value);
  };
  for (const button of buttons)
    button.addEventListener('click', () => {
      choose(button.getAttribute(attribute)!);
      onChoice?.(chosen);
    });
  return { choose, value: () => chosen };
}

/** Buttons of which any number can be chosen; the result lists them in the order of choice. */
export function multipleChoice(attribute: string): () => string[] {
  const chosen = new Set<string>();
  for (const button of document.querySelectorAll<HTMLElement>(`[${attribute}]`))
    button.addEventListener('click', () => {
      const value = button.getAttribute(attribute)!;
      if (!chosen.delete(value)) chosen.add(value);
      mark(button, chosen.has(value));
    });
  return () => [...chosen];
}

function mark(button: HTMLElement, selected: boolean) {
  button.classList.toggle('selected', selected);
  button.setAttribute('aria-pressed', String(selected));
}
