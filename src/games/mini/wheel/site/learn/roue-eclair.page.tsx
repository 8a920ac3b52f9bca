import texts from 'texts:games.wheel';
import { alikeWords } from '@/games/at-build/alike';
import { GamePage } from '../../../page';
import { wheel } from '../../card';
import { settings } from '../../settings';

export { alikeFiles as reads } from '@/games/at-build/alike';

export default () => (
  <GamePage of={settings} branch="wheel" texts={texts} card={wheel} data-alike={alikeWords().join('|')} />
);
