/** Elements that their owners fill and redraw by themselves, while those around them leave them alone. */
import { type ComponentChildren, render } from 'preact';

export const Host = ({ id, children }: { id: string; children: ComponentChildren }) => (
  <div
    id={id}
    ref={(element) => {
      if (element && !element.firstChild) render(children, element);
    }}
  />
);

/** Shows something new in a host, and leads eyes and keyboard to its heading. */
export function fill(id: string, content: ComponentChildren): void {
  const host = document.getElementById(id);
  if (!host) return;
  render(content, host);
  host.scrollIntoView({ block: 'start', behavior: 'instant' });
  host.querySelector<HTMLElement>('h2[tabindex]')?.focus({ preventScroll: true });
}
