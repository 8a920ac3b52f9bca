/*
 * Fills the shared game page for the picture game, without any alike words.
 */
import texts from 'texts:games.pictures';
import { GamePage } from '@/games/mini/page';
import { settings } from '@/games/mini/pictures/settings';

export default () => <GamePage of={settings} branch="pictures" texts={texts} zh="点图片" />;
