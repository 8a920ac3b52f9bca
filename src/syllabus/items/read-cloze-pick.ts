import { choices, type Generator, meaningFor, stemFor } from './item';
import { explain } from './pool';

/** Measure words and particles often have rivals that the meaning of the sentence doesn't rule out. */
const openClasses = /^[名动形副代数]/;

/** A sentence with a gap for its word. What it means tells which of the words belongs there. */
export const readClozePick: Generator = (pool) =>
  pool.examples.flatMap((example) => {
    const { word, pieces, others } = example;
    const id = `${example.id}c`;
    const stands = pieces.filter(({ text }) => text === word.text).length;
    if (stands !== 1 || example.zh.split(word.text).length !== 2 || !openClasses.test(word.classes))
      return [];
    if (!others.length) return [];
    return (reader) => {
      const meaning = meaningFor(example, reader);
      return {
        id,
        type: 'read_cloze_pick',
        rm: 'select_one',
        stem: stemFor(
          {
            all: `选择正确的词填进空格（该句意思是：${meaning}）：`,
            fr: `Choisissez le mot qui manque. La phrase signifie : ${meaning}`,
            en: `Choose the missing word. The sentence means: ${meaning}`,
          },
          reader,
        ),
        materials: [{ text: example.zh.replace(word.text, '____') }],
        ...choices(word.text, others, id),
        ...explain(example, reader),
      };
    };
  });
