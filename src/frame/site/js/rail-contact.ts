import { startRail } from '@/frame/rail-start';

window.KorvaRailContact = true;
if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', startRail);
else startRail();
