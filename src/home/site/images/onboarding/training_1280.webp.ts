/*
 * Draws the path scene of the first visit as a picture.
 */
import { draw, Path } from '@/home/first-visit/scenes';

export default await draw(Path);
