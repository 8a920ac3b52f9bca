/*
 * Calls the drawing function once, on load, and exports what it returns.
 */
import { drawPictures } from '@/games/mini/at-build/pictures';

export default drawPictures();
