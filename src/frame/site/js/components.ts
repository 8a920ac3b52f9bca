import { addBackToTop } from '@/frame/back-to-top';
import { dialogs } from '@/frame/dialogs';
import { whenReady } from '@/lib/page/ready';

Object.assign(window, dialogs());

/** The page's start-up script may have added the button already. */
window.initBackToTop = () => {
  if (!document.querySelector('.back-to-top')) addBackToTop();
};
whenReady(window.initBackToTop);
