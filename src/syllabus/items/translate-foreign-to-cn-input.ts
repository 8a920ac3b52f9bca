import { isChinese } from '../at-build/cut';
import { type Generator, meaningFor, stemFor } from './item';
import { explain } from './pool';

const grammatical =
  /^(的|了|着|过|地|得|个|吗|呢|吧|啊|很|是|在|有|要|我|你|您|他|她|它|也|都|就|还|再|才|这|那|这个|那个|几|一|一下|一点儿|们|上|里|给|把|被|对|从|到|跟|和|但是|所以|因为)$/;

/** “Grandma” can be on either side. */
const grandparent = /^(爷爷|奶奶|外公|外婆|姥姥|姥爷)$/;

export const translateForeignToCnInput: Generator = ({ examples }) =>
  examples.flatMap((example) => {
    const keywords = example.pieces.flatMap(({ text }) =>
      isChinese(text) && !grammatical.test(text) && !grandparent.test(text)
        ? text.replace(/(?<=..)儿$|(?<=^快)要$/, '')
        : [],
    );
    // Of two, both would have to stand there, and a synonym would be refused.
    if (new Set(keywords).size < 3) return [];
    return (reader) => ({
      id: `${example.id}z`,
      type: 'translate_foreign_to_cn_input',
      rm: 'type_text',
      stem: stemFor(
        {
          all: '请把这句话翻译成中文：',
          fr: 'Traduisez cette phrase en chinois :',
          en: 'Translate this sentence into Chinese:',
        },
        reader,
      ),
      materials: [{ text: meaningFor(example, reader) }],
      correct: example.zh,
      grading: { mode: 'keywords', keywords: [...new Set(keywords)], minHitRate: 0.6 },
      ...explain(example, reader),
    });
  });
