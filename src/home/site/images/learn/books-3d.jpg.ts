/*
 * Paints the books, laid out at 480 by 360, at scale two.
 */
import { h } from 'preact';
import { Books } from '@/home/pictures/books';
import { paint } from '@/ui/at-build/brush';

export default await paint(480, 360, h(Books, {}), 2);
