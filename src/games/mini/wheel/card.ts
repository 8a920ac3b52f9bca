/*
 * Describes the game for the hub, with the link and the preferences key derived from `settings` so
 * that they can't drift apart.
 */
import texts from 'texts:games.roue';
import { listed } from '../../hub/listed';
import { prefsKey } from '../../shared/prefs-key';
import { settings } from './settings';

export const wheel = listed({
  id: settings.id,
  branch: 'games.roue',
  href: `${settings.id}.html`,
  icon: '🎡',
  texts,
  card: {
    section: 1,
    skills: ['read', 'write'],
    lasts: '1–2',
    keeps: prefsKey(settings.key),
    takesWords: true,
    picture: '/assets/images/games/game-roue-eclair.webp',
  },
});
