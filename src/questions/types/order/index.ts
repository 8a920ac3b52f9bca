/*
 * Judges words that were pressed to make a sentence. The key is first turned into words; from
 * these come the sequences of option keys that spell them, and the rule takes any of those or the
 * words themselves. The first sequence is the model.
 */
import { accept } from '../../rule';
import type { UnifiedOption } from '../../unified';
import type { Gradable, QuestionType } from '../type';
import { Order } from './view';

/** The key lists the words of the sentence, or their options. */
function wordsOf({ correct, options }: Gradable): string[] {
  const key: string[] = Array.isArray(correct) ? correct.filter(Boolean) : [];
  // An entry that names no option is the word itself, so both B and 我 become 我.
  return key.map((one) => options.find((option) => option.key === one)?.content ?? one);
}

/** Every way to press these words, because equal ones may change places. */
function waysOf([word, ...rest]: string[], options: UnifiedOption[]): string[][] {
  // One empty way, not none: the `map` below needs it to put the last key in front of.
  if (word === undefined) return [[]];
  // With A 是, B 我, C 我, D 的, the words 我 是 我 的 give B A C D and C A B D. A used option leaves the
  // list, so none is pressed twice; a word that no option carries leaves no way at all.
  return options
    .filter(({ content }) => content === word)
    .flatMap((option) =>
      waysOf(
        rest,
        options.filter((other) => other !== option),
      ).map((way) => [option.key, ...way]),
    );
}

/** The words of a sentence, pressed in their order. */
export const order: QuestionType<string[]> = {
  name: { fr: 'Remettre dans l’ordre', en: 'Put in order', 'zh-CN': '排序题' },
  task: {
    fr: 'Touchez les mots dans l’ordre de la phrase',
    en: 'Tap the words in the order of the sentence',
    'zh-CN': '按顺序点击词语',
  },
  showsTask: true,
  fromPaper({ scoring }) {
    const { order, values } = scoring?.correct_answer_schema ?? {};
    return { correct: order ?? values };
  },
  rule(question) {
    const words = wordsOf(question);
    return accept([words, ...waysOf(words, question.options)]);
  },
  model: (question) => waysOf(wordsOf(question), question.options)[0],
  restore: (kept) => (Array.isArray(kept) ? kept : undefined),
  inWords: (keys, { options }) =>
    keys.map((key) => options.find((option) => option.key === key)?.content ?? key).join(' '),
  View: Order,
};
