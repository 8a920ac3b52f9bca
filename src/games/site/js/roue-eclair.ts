/*
 * Starts the wheel with the alike words once `whenReady` calls back, publishing nothing.
 */
import { startGame } from '@/games/mini/frame';
import { wheel } from '@/games/mini/wheel/game';
import { readAlike } from '@/games/shared/alike';
import { whenReady } from '@/lib/ready';

whenReady(() => {
  startGame(wheel(readAlike()));
});
