import type { Meant } from '@/questions/translation/judge';
import { type Generator, stemFor } from './item';
import { canBeJudged, meantInForeign } from './meant';
import { explain } from './pool';

export const translateCnToForeignInput: Generator = ({ examples, renderings }) =>
  examples.flatMap((example) => {
    // 差一刻八点 is 7.45 as well.
    if (/差.{1,2}[刻分]/.test(example.zh)) return [];
    const meant: { fr?: Meant; en?: Meant } = {};
    return (reader) => {
      const language = reader === 'fr' ? 'fr' : 'en';
      if (!canBeJudged(example, language, renderings)) return;
      const own = (meant[language] ??= meantInForeign(example, language, renderings));
      return {
        id: `${example.id}e`,
        type: 'translate_cn_to_foreign_input',
        rm: 'type_text',
        stem: stemFor(
          {
            all: '请把这句话翻译成英文：',
            fr: 'Traduisez cette phrase en français :',
            en: 'Translate this sentence into English:',
          },
          reader,
        ),
        materials: [{ text: example.zh }],
        correct: example[language],
        grading: { mode: 'keywords', ...own },
        ...explain(example, reader),
      };
    };
  });
