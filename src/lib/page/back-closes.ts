/**
 * Back closes what lies over a page before it leaves the page, as phones do it. Gives what to call whenever it opens.
 */
export function backCloses(isOpen: () => boolean, close: () => void): () => void {
  const isOver = () => history.state?.over === true;
  /** Whether the page has an entry of its own in the history for what lies over it. */
  let over = isOver();
  addEventListener('popstate', () => {
    // A link within the page isn't a way back.
    if (location.hash) return;
    if (!over) {
      over = isOver();
      return;
    }
    over = false;
    // What was closed by its own button has left its entry behind.
    if (isOpen()) close();
    else history.back();
  });
  return () => {
    if (over) return;
    history.pushState({ over: true }, '');
    over = true;
  };
}
