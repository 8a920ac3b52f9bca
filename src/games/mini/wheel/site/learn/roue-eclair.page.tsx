/*
 * Puts the game's settings, texts and card into the common page.
 */
import texts from 'texts:games.wheel';
import { GamePage } from '../../../page';
import { wheel } from '../../card';
import { settings } from '../../settings';

export default () => <GamePage of={settings} branch="wheel" texts={texts} card={wheel} />;
