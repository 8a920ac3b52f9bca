/*
 * Starts a new game once the page is ready.
 */
import { whenReady } from '@/lib/page/ready';
import { startGame } from '../../../frame';
import { wheel } from '../../game';

whenReady(() => {
  startGame(wheel());
});
