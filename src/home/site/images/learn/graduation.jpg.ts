/*
 * Paints the graduation, laid out at 480 by 360, at scale two.
 */
import { h } from 'preact';
import { Graduation } from '@/home/pictures/graduation';
import { paint } from '@/ui/at-build/brush';

export default await paint(480, 360, h(Graduation, {}), 2);
