/*
 * Starts the character rain once the page is ready.
 */
import { byId } from '@/lib/page/by-id';
import { whenReady } from '@/lib/page/ready';
import { startGame } from '../../../frame';
import { characterRain } from '../../game';
import { standAboveKeyboard } from '../../keyboard';
import { characterRainPage } from '../../korva-hanzi-pluie';
import { readReadings } from '../../rules';

whenReady(() => {
  // The extra readings come from the body of the page, so the body must exist before they are
  // read.
  window.KorvaHanziPluie = characterRainPage(startGame(characterRain(readReadings())));
  standAboveKeyboard(byId('stage'));
});
