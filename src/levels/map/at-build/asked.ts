import { runInNewContext } from 'node:vm';
import { guessing } from '@/questions/at-build/guesses';
import type { LevelData } from '../level-data';

/** The questions of the level map with answers to choose from, which are mixed when they are asked. */
export const levelMap = guessing((content) => {
  const window = { LEVEL_DATA: { BANK: {} } as LevelData };
  runInNewContext(content, { window });
  return Object.values(window.LEVEL_DATA.BANK)
    .flatMap((village) => Object.values(village).flat())
    .flatMap((item) =>
      'opts' in item
        ? { kind: 'level map', options: item.opts, right: [item.ans].flat(), isMixed: true }
        : [],
    );
});
