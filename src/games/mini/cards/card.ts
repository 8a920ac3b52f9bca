/*
 * Enters the memory cards in the list of games with their texts, picture and skills; the link is
 * built from the id in the settings.
 */
import texts from 'texts:games.cartes';
import { listed } from '../../hub/listed';
import { settings } from './settings';

export const memoryCards = listed({
  id: settings.id,
  branch: 'games.cartes',
  href: `${settings.id}.html`,
  icon: '🃏',
  texts,
  card: {
    section: 1,
    skills: ['read', 'listen'],
    lasts: '1–2',
    keeps: undefined,
    takesWords: true,
    picture: '/assets/images/games/game-cartes-paires.webp',
  },
});
