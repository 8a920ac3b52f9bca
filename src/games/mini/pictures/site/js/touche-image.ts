/*
 * Starts the picture game once the page is ready.
 */
import { whenReady } from '@/lib/page/ready';
import { startGame } from '../../../frame';
import { pictures } from '../../game';

whenReady(() => {
  startGame(pictures());
});
