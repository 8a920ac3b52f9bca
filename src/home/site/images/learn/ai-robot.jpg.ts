import { h } from 'preact';
import { paint } from '@/home/pictures/brush';
import { Robot } from '@/home/pictures/robot';

export default await paint(480, 360, h(Robot, {}), 2);
