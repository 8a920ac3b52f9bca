import { boot } from '@/frame/rail-start';
import { whenReady } from '@/lib/ready';

window.KorvaRailContact = true;
whenReady(boot);
