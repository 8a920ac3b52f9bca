import { addBackToTop } from '@/frame/back-to-top';
import { dialogs } from '@/frame/dialogs';

Object.assign(window, dialogs());

/** The page's start-up script may have added the button already. */
window.initBackToTop = () => {
  if (!document.querySelector('.back-to-top')) addBackToTop();
};
if (document.readyState === 'loading') addEventListener('DOMContentLoaded', () => window.initBackToTop?.());
else window.initBackToTop();
