import { h } from 'preact';
import { paint } from '@/home/pictures/brush';
import { Teacher } from '@/home/pictures/teacher';

export default await paint(480, 360, h(Teacher, {}), 2);
