/*
 * Fills the shared game page for the wheel, with the alike words joined by `|` in a data
 * attribute.
 */
import texts from 'texts:games.wheel';
import { alikeWords } from '@/games/at-build/alike';
import { GamePage } from '@/games/mini/page';
import { settings } from '@/games/mini/wheel/settings';

export { alikeFiles as reads } from '@/games/at-build/alike';

export default () => (
  <GamePage of={settings} branch="wheel" texts={texts} zh="闪电转盘" data-alike={alikeWords().join('|')} />
);
