/*
 * Paints the robot, laid out at 480 by 360, at scale two.
 */
import { h } from 'preact';
import { Robot } from '@/home/pictures/robot';
import { paint } from '@/ui/at-build/brush';

export default await paint(480, 360, h(Robot, {}), 2);
