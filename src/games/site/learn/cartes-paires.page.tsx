import texts from 'texts:games.cards';
import { settings } from '@/games/mini/cards/settings';
import { GamePage } from '@/games/mini/page';

export default () => (
  <GamePage
    of={settings}
    branch="cards"
    texts={texts}
    zh="词卡"
    scripts={['/js/game-prep.js', { inline: 'src/games/mini/cards/prep.inline.ts' }]}
  />
);
