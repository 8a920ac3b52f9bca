/** Points of the flash round, and where the games of a lesson lead. */

/** The usual time for a word, in ms. */
export const usualTime = 2500;
export const timeOf = (value: string): number => Number(value) || usualTime;

/** The faster the more, and extra from the third right answer in a row on. `streak` counts the present one. */
export const points = (elapsed: number, time: number, streak: number): number =>
  10 + Math.max(0, Math.round(10 * (1 - elapsed / time))) + (streak > 2 ? 5 : 0);

/** Games know the highest band by one key. */
const gameLevel = (level: string): string => (/^[789]$/.test(level) ? '7-9' : level);

/** Whether a list like "1, 2" opens the games of a level; no list, and "all", open them for every one. */
export const gamesOpen = (list: string | null | undefined, level: string): boolean =>
  !list ||
  list === 'all' ||
  list
    .split(',')
    .map((one) => one.trim())
    .includes(gameLevel(level));

export type Game = { sign: string; name: string; zh: string; text: string; page: string; query: string };

export function games(lesson: { id: string; level: string }, words: string[]): Game[] {
  const level = gameLevel(lesson.level);
  const query = Object.entries({ level, words: words.join(','), from: lesson.id })
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
  return [
    {
      sign: '🌧️',
      name: 'Pluie de mots',
      zh: '汉字雨',
      text: 'Attrape les mots qui tombent.',
      page: 'pluie-de-mots',
      query,
    },
    {
      sign: '🃏',
      name: 'Cartes mémoire',
      zh: '记忆卡片',
      text: 'Retrouve les paires (mot ↔ pinyin / sens).',
      page: 'cartes-paires',
      query,
    },
    {
      sign: '⚡',
      name: 'Roue éclair — mode Éclair',
      zh: '闪电',
      text: 'Reconnais le mot en un éclair.',
      page: 'roue-eclair',
      query: `${query}&mode=bolt`,
    },
    {
      sign: '🚀',
      name: '极速闪练',
      zh: 'lecture rapide',
      text: 'Entraînement flash existant, limité à ces mots.',
      page: 'flash-practice',
      query,
    },
    {
      sign: '🖼️',
      name: '看图说话',
      zh: 'décrire une image',
      text: `Exercice existant au niveau HSK ${lesson.level} (non filtré).`,
      page: 'training-run',
      query: `types=picture_speak&level=${encodeURIComponent(level)}`,
    },
  ];
}
