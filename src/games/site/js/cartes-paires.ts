/*
 * Once `whenReady` calls back, reads the alike words, starts the card game with them and publishes
 * its page object.
 */
import { cards } from '@/games/mini/cards/game';
import { cardsPage } from '@/games/mini/cards/korva-cartes';
import { startGame } from '@/games/mini/frame';
import { readAlike } from '@/games/shared/alike';
import { whenReady } from '@/lib/ready';

whenReady(() => {
  window.KorvaCartes = cardsPage(startGame(cards(readAlike())));
});
