/*
 * Paints the Great Wall, 640 by 400, 800 pixels wide after scaling.
 */
import { h } from 'preact';
import { GreatWall } from '@/home/pictures/great-wall';
import { paint } from '@/ui/at-build/brush';

export default await paint(640, 400, h(GreatWall, {}), 1.25);
