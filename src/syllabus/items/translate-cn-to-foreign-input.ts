import { type Generator, stemFor } from './item';
import { explain } from './pool';
import { tellingForeign } from './telling-words';

/** Of the telling words of a model answer, half have to stand in a translation into French or English, 0.6 in one into Chinese. */
export const translateCnToForeignInput: Generator = ({ examples, synonyms }) =>
  examples.flatMap((example) => {
    // 差一刻八点 is 7.45 as well.
    if (/差.{1,2}[刻分]/.test(example.zh)) return [];
    const telling: { fr?: string[]; en?: string[] } = {};
    return (reader) => {
      const language = reader === 'fr' ? 'fr' : 'en';
      const keywords = (telling[language] ??= tellingForeign(example, language, synonyms));
      // Of two, one would be enough, whatever stands beside it.
      if (keywords.length < 3) return;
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
        grading: { mode: 'keywords', keywords, minHitRate: 0.5 },
        ...explain(example, reader),
      };
    };
  });
