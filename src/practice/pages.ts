/** The practice screens. Each runs the set that its name promises. */
import type texts from './texts/pages.json';

export type PageName = keyof (typeof texts)['practice']['pages'];

/** The sign of each page in lists. */
export const signs: Record<PageName, string> = {
  'training-run': '🎯',
  'flash-practice': '⚡',
  'vocab-center': '📚',
  'quick-practice': '⏱️',
  'dialogue-practice': '💬',
  'memory-practice': '🧩',
  'story-practice': '🎧',
  'reading-practice': '📖',
  'idiom-practice': '🐉',
  'writing-practice': '📝',
  'writing-hanzi': '🖌️',
  'writing-pinyin': '🔤',
  'writing-sentence': '🖼️',
  'translate-fr2cn': '🔁',
};

/** The other exercises that the settings of each page offer. */
const families: PageName[][] = [
  ['vocab-center', 'flash-practice', 'memory-practice', 'idiom-practice'],
  ['training-run', 'quick-practice'],
  ['dialogue-practice', 'story-practice', 'reading-practice'],
  ['writing-hanzi', 'writing-pinyin', 'translate-fr2cn', 'writing-sentence', 'writing-practice'],
];
export const familyOf = (page: PageName): PageName[] => families.find((family) => family.includes(page))!;
