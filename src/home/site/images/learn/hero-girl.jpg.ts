/*
 * Paints the kite girl at 1440 by 800, passing no scale.
 */
import { h } from 'preact';
import { KiteGirl } from '@/home/pictures/kite-girl';
import { paint } from '@/ui/at-build/brush';

export default await paint(1440, 800, h(KiteGirl, {}));
