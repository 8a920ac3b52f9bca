import type { BlockPlan } from '../../at-build/kinds';

/** The eight blocks of a text for HSK 5. */
export const plan: BlockPlan[] = [
  { kind: 'asked', count: 20 },
  { kind: 'asked', count: 10 },
  { kind: 'asked', count: 15, texts: 5, length: [90, 220] },
  { kind: 'gaps', count: 15, texts: 4, length: [100, 260] },
  { kind: 'agrees', count: 10, length: [60, 120] },
  { kind: 'asked', count: 20, texts: 5, length: [220, 420] },
  { kind: 'words', count: 8 },
  { kind: 'use', count: 1, model: [70, 110] },
  { kind: 'picture', count: 1, model: [70, 110] },
];
