/*
 * Fills the shared game page for the card game. The alike words travel in a data attribute, joined
 * by `|`, so no entry may contain that sign.
 */
import texts from 'texts:games.cards';
import { alikeWords } from '@/games/at-build/alike';
import { settings } from '@/games/mini/cards/settings';
import { GamePage } from '@/games/mini/page';

export { alikeFiles as reads } from '@/games/at-build/alike';

export default () => (
  <GamePage
    of={settings}
    branch="cards"
    texts={texts}
    zh="词卡"
    data-alike={alikeWords().join('|')}
    scripts={['/js/game-prep.js', { inline: 'src/games/mini/cards/prep.inline.ts' }]}
  />
);
