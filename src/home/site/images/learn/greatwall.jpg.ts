import { h } from 'preact';
import { paint } from '@/home/pictures/brush';
import { GreatWall } from '@/home/pictures/great-wall';

export default await paint(640, 400, h(GreatWall, {}), 1.25);
