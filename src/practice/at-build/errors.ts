/** Sentences with a mistake: to be found among others, and to be mended. */
import { diceFor, shuffled } from '@/lib/chance';
import { choices, type Reader, stemFor } from '@/syllabus/items/item';
import { explain, type Pool } from '@/syllabus/items/pool';
import { mistakeIn } from './mistakes';
import type { Unworded } from './unworded';

/** Which sentence is wrong, and how it should be. */
export function errorItems({ examples, level }: Pool): Unworded[] {
  const texts = examples.map(({ zh }) => zh);
  // Kept by length, so that the search through all sentences runs once for each length and not for
  // each example.
  const asLongAs = new Map<number, string[]>();
  function near(zh: string): string[] {
    const { length } = zh;
    if (!asLongAs.has(length))
      asLongAs.set(
        length,
        texts.filter((other) => Math.abs(other.length - length) < 4),
      );
    // The sentence is taken out here and not before storing: the list serves every sentence of
    // this length, and each has to leave out only itself.
    return asLongAs.get(length)!.filter((other) => other !== zh);
  }

  return examples.flatMap((example): Unworded[] => {
    const { id, zh } = example;
    const mistake = mistakeIn(example, level);
    if (!mistake) return [];
    const base = (reader: Reader) => ({ why: stemFor(mistake.why, reader), ...explain(example, reader) });
    const right = shuffled(near(zh), diceFor('right sentences', id)).slice(0, 3);
    // The answer to pick is the wrong sentence; the distractors are correct ones of similar
    // length, fewer than three if the level has no more.
    const find: Unworded = (reader) => ({
      id: `${id}f`,
      type: 'read_find_error_pick',
      rm: 'select_one',
      stem: stemFor(
        { fr: 'Quelle phrase est fausse ?', en: 'Which sentence is wrong?', all: '哪个句子有错误？' },
        reader,
      ),
      materials: [],
      ...choices(mistake.wrong, right, `${id}f`),
      ...base(reader),
    });
    // Its id ends in k and that of the other question in f, which keeps two items from one example
    // apart.
    const mend: Unworded = (reader) => ({
      id: `${id}k`,
      type: 'read_error_correct_input',
      rm: 'type_text',
      stem: stemFor(
        {
          fr: 'Cette phrase contient une faute. Écrivez-la correctement :',
          en: 'This sentence has a mistake. Write it correctly:',
          all: '这个句子有一个错误，请改正：',
        },
        reader,
      ),
      materials: [{ text: mistake.wrong }],
      correct: mistake.right,
      ...base(reader),
    });
    // Without a corrected version there is nothing to type, so only the question that asks to find
    // the mistake is made.
    return mistake.right.length ? [find, mend] : [find];
  });
}
