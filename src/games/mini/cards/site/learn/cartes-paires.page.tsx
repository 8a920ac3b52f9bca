/*
 * Builds the page of the memory cards from the shared game page, adding the scripts that ask for a
 * level first.
 */
import texts from 'texts:games.cards';
import { GamePage } from '../../../page';
import { memoryCards } from '../../card';
import { settings } from '../../settings';

export default () => (
  <GamePage
    of={settings}
    branch="cards"
    texts={texts}
    card={memoryCards}
    scripts={['/js/game-prep.js', { inline: 'src/games/mini/cards/prep.inline.ts' }]}
  />
);
