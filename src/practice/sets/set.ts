import type { Locale } from '@/lib/locale';
import type { Met } from '@/lib/progress/met';
import type { Levels } from '../data';
import type { Item } from '../item';

/** What a page is asked for. */
export type Wanted = {
  /** A written level, "1" to "7". */
  level: string;
  levels: Levels;
  /** The unit of its learning path that led here. */
  unit?: number;
  /** What the learner has met of it. */
  met: Met;
  locale: Locale;
  address: URLSearchParams;
  /** How many questions the learner has time for. */
  count: number;
  /** The device has a Chinese voice, or there are recordings of texts. */
  hears: boolean;
};

/** Makes the items of a page. None: there is nothing to ask. */
export type PracticeSet = (wanted: Wanted) => Promise<Item[]>;
