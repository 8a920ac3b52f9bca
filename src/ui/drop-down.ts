import { onPressElsewhere } from './press-elsewhere';

/**
 * Lets a button open and close its menu. The arrow keys move through it; Escape and a press elsewhere close it, too, and the
 * focus never stays behind in a closed menu. `opened` runs each time it opens. Gives back what opens or closes it.
 */
export function dropDown(
  button: HTMLElement,
  menu: HTMLElement,
  opened = () => {},
): (shown: boolean) => void {
  const open = (shown: boolean) => {
    if (!shown && menu.contains(document.activeElement)) button.focus();
    menu.hidden = !shown;
    button.setAttribute('aria-expanded', String(shown));
    if (shown) opened();
  };
  button.addEventListener('click', (event) => {
    event.stopPropagation();
    open(!!menu.hidden);
  });
  onPressElsewhere([button, menu], () => open(false));
  document.addEventListener('keydown', (event) => {
    if (event.key === 'Escape') open(false);
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
    const at = document.activeElement;
    if (!step || menu.hidden || !(at === button || menu.contains(at))) return;
    event.preventDefault();
    const items = [...menu.querySelectorAll<HTMLElement>('button, a')];
    const place = items.indexOf(at as HTMLElement);
    items.at((place < 0 && step < 0 ? -1 : place + step) % items.length)?.focus();
  });
  return open;
}
