import { h } from 'preact';
import { paint } from '@/home/pictures/brush';
import { Graduation } from '@/home/pictures/graduation';

export default await paint(480, 360, h(Graduation, {}), 2);
