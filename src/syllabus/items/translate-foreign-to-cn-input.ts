/*
 * Asks for the Chinese of a sentence that is shown by its meaning in the reader’s language.
 * Examples for which waysOf finds nothing give no question.
 */
import { waysOf } from '../translations';
import { type Generator, meaningFor, stemFor } from './item';
import { explain } from './pool';

export const translateForeignToCnInput: Generator = ({ examples }) =>
  examples.flatMap((example) => {
    const ways = waysOf(example);
    if (!ways) return [];
    // Only the stem, the meaning shown and the explanation depend on the reader; the answer is
    // graded as Chinese for everyone. The z in the id keeps it apart from the question that goes
    // the other way, which ends in e.
    return (reader) => ({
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
      grading: { mode: 'keywords', language: 'zh', ways: ways.zh },
      ...explain(example, reader),
    });
  });
