/*
 * Draws the teachers scene of the first visit as a picture.
 */
import { draw, Teachers } from '@/home/first-visit/scenes';

export default await draw(Teachers);
