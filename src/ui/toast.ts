import { tellText } from '@/lib/page/tell';
import { addStyle } from './add-style';

const style = `.korv-toast {
  position: fixed; inset: calc(64px + env(safe-area-inset-top)) 16px auto; z-index: 100;
  width: fit-content; max-width: 420px; margin-inline: auto; padding: 12px 20px;
  border-radius: 24px; background: #0f2a3a; color: #fff; text-align: center;
  opacity: 0; transition: opacity 160ms; pointer-events: none;
}`;

/** A message that goes by itself, or gives way to the next one. For pages without the dialogs of the frame, too. */
export function toast(message: string, duration?: number): void {
  addStyle('korv-toast-style', style);
  document.querySelector('.korv-toast')?.remove();
  const element = Object.assign(document.createElement('div'), { className: 'korv-toast' });
  element.setAttribute('role', 'status');
  document.body.append(element);
  tellText(element, message);
  // Without a layout before it, there is nothing to fade from.
  void element.offsetHeight;
  element.style.opacity = '1';
  setTimeout(() => {
    element.style.opacity = '0';
    setTimeout(() => element.remove(), 300);
  }, duration || 3200);
}
