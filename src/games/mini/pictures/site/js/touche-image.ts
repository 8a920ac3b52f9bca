import { whenReady } from '@/lib/ready';
import { startGame } from '../../../frame';
import { pictures } from '../../game';

whenReady(() => {
  startGame(pictures());
});
