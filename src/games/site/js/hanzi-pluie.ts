/*
 * Once `whenReady` calls back, starts the character rain with its readings and publishes the page
 * object made from the running game. The stage goes to the keyboard helper last.
 */
import { characterRain } from '@/games/mini/character-rain/game';
import { standAboveKeyboard } from '@/games/mini/character-rain/keyboard';
import { characterRainPage } from '@/games/mini/character-rain/korva-hanzi-pluie';
import { readReadings } from '@/games/mini/character-rain/rules';
import { startGame } from '@/games/mini/frame';
import { byId } from '@/lib/by-id';
import { whenReady } from '@/lib/ready';

whenReady(() => {
  window.KorvaHanziPluie = characterRainPage(startGame(characterRain(readReadings())));
  standAboveKeyboard(byId('stage'));
});
