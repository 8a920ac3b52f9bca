/** A window that covers the page of a game. */
import { keepFocusInside } from '@/lib/page/focus';

const events = ['click', 'pointerdown', 'pointerup', 'mousedown', 'touchstart', 'keydown', 'keyup'];

/** `titleId` is the heading of whatever is drawn into the element. */
export function coverOf(id: string, titleId: string) {
  const element = document.createElement('div');
  element.id = id;
  element.tabIndex = -1;
  element.hidden = true;
  element.setAttribute('role', 'dialog');
  element.setAttribute('aria-modal', 'true');
  element.setAttribute('aria-labelledby', titleId);
  // The game below listens to the whole page.
  for (const type of events) element.addEventListener(type, (event) => event.stopPropagation());
  element.addEventListener('keydown', (event) => keepFocusInside(element, event));
  document.body.append(element);

  /** The page below stays where it is. */
  const show = (shown: boolean) => {
    element.hidden = !shown;
    document.documentElement.style.overflow = shown ? 'hidden' : '';
  };
  return {
    element,
    isOpen: () => !element.hidden,
    open(): void {
      show(true);
      element.focus();
    },
    close: () => show(false),
  };
}
