/*
 * Shows the error book in its container and makes the first back link return to the previous page.
 */
import { showErrorBook } from '@/learner/error-book/screen';
import { byId } from '@/lib/page/by-id';

showErrorBook(byId('errorBook'));

byId('errBack').addEventListener('click', (event) => {
  // With no earlier page the click isn't stopped, and the link's href is followed.
  if (history.length < 2) return;
  event.preventDefault();
  history.back();
});
