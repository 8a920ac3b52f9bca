import { h } from 'preact';
import { paint } from '@/home/pictures/brush';
import { KiteGirl } from '@/home/pictures/kite-girl';

export default await paint(1440, 800, h(KiteGirl, {}));
