/*
 * Draws the games scene of the first visit as a picture.
 */
import { draw, Games } from '@/home/first-visit/scenes';

export default await draw(Games);
