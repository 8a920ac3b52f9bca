/*
 * Draws the pictures while the module loads; whoever imports it waits for them.
 */
import { drawPictures } from '@/questions/at-build/pictures';

export default await drawPictures();
