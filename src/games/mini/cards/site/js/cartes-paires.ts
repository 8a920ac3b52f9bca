/*
 * Starts the memory cards once the page is ready and publishes their handle on the window.
 */
import { whenReady } from '@/lib/page/ready';
import { startGame } from '../../../frame';
import { cards } from '../../game';
import { cardsPage } from '../../korva-cartes';

whenReady(() => {
  window.KorvaCartes = cardsPage(startGame(cards));
});
