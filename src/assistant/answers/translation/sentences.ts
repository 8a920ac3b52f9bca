/** Short sentences of a level that stand for themselves and can be said in few ways. */
import { readFileSync } from 'node:fs';
import { once } from '@/lib/once';
import { baseWords } from '@/syllabus/base';
import { cut } from '@/syllabus/base/cut';
import { rank } from '@/syllabus/base/official';
import { inWords, waysOf } from '@/syllabus/translations';

/** At level 0 stand the first sentences of all, like 我喝茶。 */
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

/** What the syllabus has too little of: sentences for beginners, and some for each point of grammar that learners ask for. */
const own = once((): Map<string, Model & { ways: string[] }> => {
  const all = readFileSync('src/assistant/answers/translation/own.txt', 'utf8')
    .trim()
    .split(/\n+(?=#)/)
    .flatMap((group) => {
      const [title = '', ...lines] = group.split('\n');
      const level = Number(title.slice(2));
      return lines.map((line) => {
        const [zh = '', fr = '', en = '', ways = ''] = line.split(' | ');
        const inZh = [zh, ...ways.split(' ; ')].map((way) => inWords(way, 6));
        return { id: `own:${zh}`, level, zh, fr, en, ways: inZh };
      });
    });
  return new Map(all.map((one) => [one.zh, one]));
});

/** All ways to say a sentence in Chinese. */
export const waysToSay = (sentence: Omit<Model, 'id'>): string[] =>
  own().get(sentence.zh)?.ways ?? waysOf(sentence)!.zh;

/** Those that can be asked for translation. */
export const judged = once((): Model[][] =>
  models().map((ofLevel, level) => [
    ...[...own().values()]
      .filter((one) => one.level === level)
      .map(({ id, zh, fr, en }) => ({ id, level, zh, fr, en })),
    ...ofLevel.filter(waysOf),
  ]),
);
