import { showErrorBook } from '@/learner/error-book/screen';

showErrorBook(document.getElementById('errorBook')!);

document.getElementById('errBack')!.addEventListener('click', (event) => {
  if (history.length < 2) return;
  event.preventDefault();
  history.back();
});
