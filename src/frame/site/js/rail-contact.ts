/*
 * Sets a flag on window at once and boots the rail when the page is ready.
 */
import { boot } from '@/frame/rail-start';
import { whenReady } from '@/lib/page/ready';

window.KorvaRailContact = true;
whenReady(boot);
