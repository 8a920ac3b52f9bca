/*
 * Starts the music as soon as it loads; it exports nothing.
 */
import { startMusic } from '@/games/music/bgm';

startMusic();
