/*
 * Puts the tracks on `window`, where scripts without imports can read them.
 */
import { tracks } from '@/games/music/tracks';

window.KORVA_BGM_TRACKS = tracks;
