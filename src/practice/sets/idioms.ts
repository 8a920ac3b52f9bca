import { shuffled } from '@/lib/chance';
import { fetchIdioms } from '../data';
import type { Item } from '../item';
import type { Idiom } from '../texts';
import { explained, lettered } from './options';
import type { PracticeSet } from './set';
import { say } from './texts';

/** What idioms mean, and where they belong. Each comes once, in one of three ways. */
export const idioms: PracticeSet = async ({ locale, level, count }) => {
  const all = shuffled(await fetchIdioms(locale));
  const others = (idiom: Idiom) => shuffled(all.filter((other) => other !== idiom)).slice(0, 3);
  return all.slice(0, count).map((idiom, i): Item => {
    const { zh, meaning, sentence } = idiom;
    const base = {
      type: 'vocab_pick',
      rm: 'select_one' as const,
      level: Number(level),
      words: [zh],
      sourceRef: `idiom-${zh}`,
      analysis: explained(idiom),
      why: `${sentence.zh} ${sentence.meaning}`,
    };
    const wrong = others(idiom);
    const names = wrong.map((other) => other.zh);
    if (i % 3 === 0)
      return {
        ...base,
        id: `idiom-${zh}-meaning`,
        stem: say('idiomMeaning'),
        materials: [{ text: zh }],
        ...lettered(
          meaning,
          wrong.map((other) => other.meaning),
        ),
      };
    if (i % 3 === 1)
      return {
        ...base,
        id: `idiom-${zh}-word`,
        stem: say('idiomFor'),
        materials: [{ text: meaning }],
        ...lettered(zh, names),
      };
    return {
      ...base,
      id: `idiom-${zh}-gap`,
      stem: say('idiomGap'),
      materials: [{ text: sentence.zh.replace(zh, '____') }, { text: sentence.meaning }],
      ...lettered(zh, names),
    };
  });
};
