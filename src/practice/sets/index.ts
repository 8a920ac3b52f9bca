import type { PageName } from '../pages';
import type { PracticeSet } from './set';
import { flash, vocabulary } from './vocabulary';

/** What each page runs. */
export const sets: Partial<Record<PageName, PracticeSet>> = {
  'flash-practice': flash,
  'vocab-center': vocabulary,
};
