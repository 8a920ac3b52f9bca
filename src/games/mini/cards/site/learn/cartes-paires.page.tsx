import texts from 'texts:games.cards';
import { alikeWords } from '@/games/at-build/alike';
import { GamePage } from '../../../page';
import { memoryCards } from '../../card';
import { settings } from '../../settings';

export { alikeFiles as reads } from '@/games/at-build/alike';

export default () => (
  <GamePage
    of={settings}
    branch="cards"
    texts={texts}
    card={memoryCards}
    data-alike={alikeWords().join('|')}
    scripts={['/js/game-prep.js', { inline: 'src/games/mini/cards/prep.inline.ts' }]}
  />
);
