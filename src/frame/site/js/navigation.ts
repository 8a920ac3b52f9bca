/*
 * Announces korva:header-ready once the header's placeholder has a child: through whenReady if one
 * is there already, otherwise at the first change of its children. A page without the placeholder
 * gets no event.
 */
import { whenReady } from '@/lib/page/ready';

declare global {
  interface DocumentEventMap {
    /** The shared header stands on the page. */
    'korva:header-ready': CustomEvent;
  }
}

const tell = () => document.dispatchEvent(new CustomEvent('korva:header-ready'));
const place = document.getElementById('header-placeholder');
if (place?.firstElementChild) whenReady(tell);
else if (place) {
  const observer = new MutationObserver(() => {
    observer.disconnect();
    tell();
  });
  observer.observe(place, { childList: true });
}
