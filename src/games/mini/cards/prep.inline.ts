/** Asks for the level before the game. */
import type {} from '../../prep/contract';
import type {} from './korva-cartes';

try {
  window.KorvaGamePrep?.mount({
    game: 'cartes-paires',
    title: { fr: 'Cartes mémoire', en: 'Memory cards', zh: '记忆卡片' },
    skills: ['listen'],
    tests: ['sound'],
    // Whoever starts before the words have arrived gets the chosen level, too.
    onStart: ({ level }) =>
      void window.KorvaCartes?.loaded.then(() => window.KorvaCartes?.selectLevel(level)),
  });
} catch {}
