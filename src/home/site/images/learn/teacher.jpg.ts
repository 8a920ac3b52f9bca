/*
 * Paints the teacher, laid out at 480 by 360, at scale two.
 */
import { h } from 'preact';
import { Teacher } from '@/home/pictures/teacher';
import { paint } from '@/ui/at-build/brush';

export default await paint(480, 360, h(Teacher, {}), 2);
