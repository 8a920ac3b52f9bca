/*
 * Waits for the picture while loading, so importers get the result itself.
 */
import { wheelPicture } from '@/games/at-build/wheel';

export default await wheelPicture();
