/*
 * Registers the character rain like the other games, but marks its entry as hidden.
 */
import texts from 'texts:games.hanzi';
import { listed } from '../../hub/listed';
import { settings } from './settings';

export const characterRain = listed({
  id: settings.id,
  branch: 'games.hanzi',
  href: `${settings.id}.html`,
  icon: '字',
  texts,
  hidden: true,
});
