/** Short sentences of a level that stand for themselves and can be said in few ways. */
import { once } from '@/lib/once';
import { baseWords } from '@/syllabus/base';
import { cut } from '@/syllabus/base/cut';
import { rank } from '@/syllabus/base/official';
import { waysOf } from '@/syllabus/translations';

export type Model = { id: string; level: number; zh: string; fr: string; en: string };

const longest = [0, 9, 11, 13, 15, 17, 18];

export const models = once((): Model[][] => {
  const byLevel: Model[][] = [[], [], [], [], [], [], []];
  for (const word of baseWords())
    for (const { id, source, zh, fr, en } of word.sentences) {
      const level = rank(word.level);
      const words = cut(source, level).filter(({ word }) => word);
      const isPlain =
        /^[^，：；“”《》！、]+[。？]$/.test(zh) &&
        zh.length <= longest[level]! &&
        words.length >= 3 &&
        // Names of people tell nothing.
        !words.some(({ word }) => word!.level === 0) &&
        !/（|\(|\[/.test(fr + en);
      if (isPlain) byLevel[level]!.push({ id, level, zh, fr, en });
    }
  return byLevel;
});

/** Those that can be asked for translation. */
export const judged = once((): Model[][] => models().map((ofLevel) => ofLevel.filter(waysOf)));
