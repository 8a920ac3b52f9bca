import { startRail } from '@/frame/rail-start';

declare global {
  interface Window {
    /** The side rail's script has run. */
    KorvaRailContact?: boolean;
  }
}

window.KorvaRailContact = true;
if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', startRail);
else startRail();
