declare global {
  interface DocumentEventMap {
    /** The shared header stands on the page. */
    'korva:header-ready': CustomEvent;
  }
}

const place = document.getElementById('header-placeholder');
const observer = new MutationObserver(() => {
  observer.disconnect();
  document.dispatchEvent(new CustomEvent('korva:header-ready'));
});
if (place) observer.observe(place, { childList: true });
