import { showApplied } from '@/discover/opportunity/applied';

/** Looks again whether the reader has applied, so that nothing brings the button back to life. */
function look(): void {
  const button = document.querySelector<HTMLButtonElement>('button[data-kind]');
  if (button) showApplied(button);
}
setTimeout(look, 900);
document.addEventListener('korva:locale-changed', look);
