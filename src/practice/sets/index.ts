import type { PageName } from '../pages';
import { only, training } from './by-type';
import { idioms } from './idioms';
import { quick } from './quick';
import { dialogues, reading, stories, writing } from './reading';
import type { PracticeSet } from './set';
import { flash, memory, vocabulary } from './vocabulary';

/** What each page runs. */
export const sets: Record<PageName, PracticeSet> = {
  'training-run': training,
  'flash-practice': flash,
  'vocab-center': vocabulary,
  'quick-practice': quick,
  'dialogue-practice': dialogues,
  'memory-practice': memory,
  'story-practice': stories,
  'reading-practice': reading,
  'idiom-practice': idioms,
  'writing-practice': writing,
  'writing-hanzi': only('write_hanzi_input'),
  'writing-pinyin': only('write_pinyin_input'),
  'writing-sentence': only('write_picture_essay'),
  'translate-fr2cn': only('translate_foreign_to_cn_input'),
};
