/*
 * Describes the picture game for the hub, taking address and storage key from the game's settings
 * so that the card and the game can't drift apart.
 */
import texts from 'texts:games.touche';
import { listed } from '../../hub/listed';
import { prefsKey } from '../../shared/prefs-key';
import { settings } from './settings';

export const pictures = listed({
  id: settings.id,
  branch: 'games.touche',
  href: `${settings.id}.html`,
  icon: '🖼️',
  texts,
  card: {
    section: 2,
    skills: ['listen', 'read'],
    lasts: '1',
    isNew: true,
    keeps: prefsKey(settings.key),
    picture: '/assets/images/games/game-touche-image.webp',
  },
});
