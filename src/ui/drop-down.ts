/**
 * Lets a button open and close its menu. Escape and a press elsewhere close it, too; the focus never stays behind in a closed
 * menu. `opened` runs each time it opens. Gives back what opens or closes it.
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
  document.addEventListener('click', ({ target }) => {
    if (!menu.contains(target as Node)) open(false);
  });
  document.addEventListener('keydown', ({ key }) => {
    if (key === 'Escape') open(false);
  });
  return open;
}
