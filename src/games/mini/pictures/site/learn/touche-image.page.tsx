/*
 * Fills the shared game page with the picture game's settings, texts and card.
 */
import texts from 'texts:games.pictures';
import { GamePage } from '../../../page';
import { pictures } from '../../card';
import { settings } from '../../settings';

export default () => <GamePage of={settings} branch="pictures" texts={texts} card={pictures} />;
