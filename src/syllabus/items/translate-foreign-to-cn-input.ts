import type { Meant } from '@/questions/translation/judge';
import { type Generator, meaningFor, stemFor } from './item';
import { canBeJudged, meantInChinese } from './meant';
import { explain } from './pool';

export const translateForeignToCnInput: Generator = ({ examples, renderings }) =>
  examples.map((example) => {
    const meant: { fr?: Meant; en?: Meant } = {};
    return (reader) => {
      const asked = reader === 'fr' ? 'fr' : 'en';
      if (!canBeJudged(example, asked, renderings)) return;
      const own = (meant[asked] ??= meantInChinese(example, asked, renderings));
      return {
        id: `${example.id}z`,
        type: 'translate_foreign_to_cn_input',
        rm: 'type_text',
        stem: stemFor(
          {
            all: '请把这句话翻译成中文：',
            fr: 'Traduisez cette phrase en chinois, en caractères ou en pinyin :',
            en: 'Translate this sentence into Chinese, in characters or in pinyin:',
          },
          reader,
        ),
        materials: [{ text: meaningFor(example, reader) }],
        correct: example.zh,
        grading: { mode: 'keywords', ...own },
        ...explain(example, reader),
      };
    };
  });
