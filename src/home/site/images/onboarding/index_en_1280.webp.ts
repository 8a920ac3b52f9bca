/*
 * Draws the languages scene of the first visit as a picture.
 */
import { draw, Languages } from '@/home/first-visit/scenes';

export default await draw(Languages);
