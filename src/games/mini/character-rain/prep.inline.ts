/** Asks for the level before the game. */
import type {} from '../../prep/contract';
import type {} from './korva-hanzi-pluie';

// If the level window is absent nothing is mounted, and if mounting throws, the game still runs
// without it.
try {
  window.KorvaGamePrep?.mount({
    game: 'hanzi-pluie',
    title: { fr: 'Pluie de caractères', en: 'Character rain', zh: '汉字雨' },
    skills: ['write'],
    tests: ['type'],
    // Needs no wait here: the page's own selectLevel holds a choice back until the characters have
    // arrived.
    onStart: ({ level }) => window.KorvaHanziPluie?.selectLevel(level),
  });
} catch {}
