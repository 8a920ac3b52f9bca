/** Lets the Tab key go round inside an open dialog. */
export function keepFocusInside(dialog: HTMLElement, event: KeyboardEvent): void {
  if (event.key !== 'Tab') return;
  // An element that isn't rendered has no client rects and drops out, as does one with a negative
  // tabindex.
  const stops = [
    ...dialog.querySelectorAll<HTMLElement>('a[href], button, input, select, textarea, [tabindex]'),
  ].filter((stop) => stop.tabIndex >= 0 && !stop.matches(':disabled') && stop.getClientRects().length);
  const [leaving, next] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  const at = document.activeElement;
  // Between the two ends the browser moves the focus itself.
  if (at !== leaving && at !== dialog && dialog.contains(at)) return;
  event.preventDefault();
  next?.focus();
}
