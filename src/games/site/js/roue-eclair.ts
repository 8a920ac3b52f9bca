import { readAlike } from '@/games/mini/alike';
import { startGame } from '@/games/mini/frame';
import { wheel } from '@/games/mini/wheel/game';
import { whenReady } from '@/lib/ready';

whenReady(() => {
  startGame(wheel(readAlike()));
});
