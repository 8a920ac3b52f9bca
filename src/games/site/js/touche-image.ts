/*
 * Starts the picture game once `whenReady` calls back, publishing nothing.
 */
import { startGame } from '@/games/mini/frame';
import { pictures } from '@/games/mini/pictures/game';
import { whenReady } from '@/lib/ready';

whenReady(() => {
  startGame(pictures());
});
