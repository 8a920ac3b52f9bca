const shown = (selector: string) => document.querySelector<HTMLElement>(selector);

/**
 * Sets the field to type in and the prompts beside the rail and above the bottom menu, as wide and high as these really are, and
 * keeps the last bubble above them all.
 */
function fitBar(): void {
  const [chat, input, prompts] = ['#chatArea', '.input-bar', '.quick-questions'].map(shown);
  if (!chat || !input || !prompts) return;
  const rail = shown('.kn-rail')?.offsetWidth ?? 0;
  const menu = shown('.kn-bnav')?.offsetHeight ?? 0;
  Object.assign(input.style, { left: `${rail}px`, width: `calc(100% - ${rail}px)`, bottom: `${menu}px` });
  const below = menu + input.offsetHeight;
  Object.assign(prompts.style, { left: `${rail}px`, bottom: `${below}px` });
  const bars = below + prompts.offsetHeight;
  document.body.style.setProperty('--bars', `${bars}px`);
  const wasAtEnd = chat.scrollHeight - chat.scrollTop - chat.clientHeight < 2;
  chat.style.paddingBottom = `${bars + 16}px`;
  if (wasAtEnd) chat.scrollTop = chat.scrollHeight;
}

/** Fonts, keyboards and wider windows change the sizes of the bars. */
export function keepFitting(): void {
  const watch = new ResizeObserver(fitBar);
  for (const selector of ['.kn-rail', '.kn-bnav', '.input-bar', '.quick-questions']) {
    const element = shown(selector);
    if (element) watch.observe(element);
  }
}
