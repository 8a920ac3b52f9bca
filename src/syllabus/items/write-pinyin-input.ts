import { pinyinOf } from '../at-build/pinyin';
import { type Generator, stemFor } from './item';
import { explain, isShort, sentencesOf } from './pool';

/** A sentence to write in pinyin. 谁 is read shéi or shuí, so sentences with it are left out. */
export const writePinyinInput: Generator = (pool, reader) =>
  sentencesOf(pool).flatMap(([sentence, word]) =>
    isShort(sentence) && !sentence.zh.includes('谁')
      ? {
          id: `${sentence.id}p`,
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
          materials: [{ text: sentence.zh }],
          correct: pinyinOf(sentence.source, pool.level, word),
          ...explain(pool, sentence, word, reader),
        }
      : [],
  );
