import { type Generator, stemFor } from './item';
import { explain, isShort } from './pool';

/** A sentence to write in pinyin. 谁 is read shéi or shuí, so sentences with it are left out. */
export const writePinyinInput: Generator = ({ examples }) =>
  examples.flatMap((example) =>
    isShort(example) && !example.zh.includes('谁')
      ? (reader) => ({
          id: `${example.id}p`,
          type: 'write_pinyin_input',
          rm: 'type_text',
          stem: stemFor(
            {
              all: '请写出下面这句话的拼音：',
              fr: 'Écrivez cette phrase en pinyin :',
              en: 'Write this sentence in pinyin:',
            },
            reader,
          ),
          materials: [{ text: example.zh }],
          correct: example.pinyin,
          ...explain(example, reader),
        })
      : [],
  );
