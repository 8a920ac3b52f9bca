/*
 * Declares the entry of word rain among the games: its page, icon, texts and card.
 */
import texts from 'texts:games.wordRain';
import { listed } from '../hub/listed';

export const wordRain = listed({
  id: 'word-rain',
  branch: 'games.wordRain',
  href: 'pluie-de-mots.html',
  icon: '🌧️',
  texts,
  card: {
    section: 1,
    skills: ['listen', 'oral', 'read', 'write'],
    lasts: '3–4',
    keeps: undefined,
    picture: '/assets/images/games/game-word-rain.webp',
  },
});
