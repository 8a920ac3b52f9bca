/*
 * Turns each example of the pool into a question that shows the Chinese sentence and has its
 * translation typed in. The pool is read once, while the wording, the model answer and the grading
 * wait until the reader is known.
 */
import { waysOf } from '../translations';
import { type Generator, stemFor } from './item';
import { explain } from './pool';

export const translateCnToForeignInput: Generator = ({ examples }) =>
  examples.flatMap((example) => {
    const ways = waysOf(example);
    if (!ways) return [];
    return (reader) => {
      // Every reader but the French one answers in English, so the model answer and the accepted
      // ways have to follow this choice, not the reader.
      const language = reader === 'fr' ? 'fr' : 'en';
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
        grading: { mode: 'keywords', language, ways: ways[language] },
        ...explain(example, reader),
      };
    };
  });
