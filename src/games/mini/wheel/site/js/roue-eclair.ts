import { whenReady } from '@/lib/ready';
import { startGame } from '../../../frame';
import { wheel } from '../../game';

whenReady(() => {
  startGame(wheel());
});
