/** Turns the plain text of a sample into its questions. */
import { french } from '@/lib/french';
import { explained, type Item, itemsOf } from '@/questions/at-build/items';
import type { BlockPlan } from '@/questions/at-build/kinds';
import { answersIn, mixed } from '@/questions/at-build/mixed';
import type { Block } from '@/questions/at-build/written';
import { letter } from '@/questions/in-words';
import type { Hsk3SamplePaperRecord, SampleQuestion } from '../paper';
import { parts as names, type plain, type SectionName, sections } from './plans';

/**
 * The letter comes from the position, so the options must be in their final order before they get
 * here.
 */
const lettered = (options: string[]) => options.map((text, i) => `${letter(i)}. ${text}`);

/** What one hears: a dialogue is read by two voices. */
function told({ text, ask }: Item, isHeard: boolean): SampleQuestion {
  // Only a heard text that opens with a 男： or 女： mark becomes a dialogue. The same text in a
  // reading part stays a passage.
  if (isHeard && /^[男女]：/.test(text)) return { dialogue: text, question: ask };
  // Without a question, the text itself is what is spoken.
  return isHeard && !ask ? { question: text } : { passage: text, ...(ask && { question: ask }) };
}

/**
 * The answer is the letter of the right option after the options were arranged. Equal options
 * would make `indexOf` point at the first of them.
 */
function chosen(item: Item, isHeard: boolean, n: number, name: string): SampleQuestion {
  const { right, options } = answersIn(item.answers, n, name);
  return { ...told(item, isHeard), options: lettered(options), answer: letter(options.indexOf(right)) };
}

/** Three sentences under their letters, and four orders to choose from. */
function ordered({ answers }: Item, n: number, name: string): SampleQuestion {
  const shown = mixed(answers, `${name} ${n}`);
  // The right order, spelled in the letters on show. If the sentences 1, 2, 3 are shown as 3, 1,
  // 2, then sentence 1 is B, 2 is C and 3 is A, so the key is BCA.
  const keys = answers.map((part) => letter(shown.indexOf(part)));
  const [a, b, c] = keys;
  // The five other orders of three letters. This needs exactly three sentences in `answers`; the
  // right order must not be among these, or it could be offered twice.
  const others = [
    [a, c, b],
    [b, a, c],
    [b, c, a],
    [c, a, b],
    [c, b, a],
  ].map((order) => order.join(''));
  // The right order leads the list and three of the five others follow, which makes four options.
  const { right, options } = answersIn([keys.join(''), ...mixed(others, name).slice(0, 3)], n, name);
  return {
    question: shown.map((part, i) => `${letter(i)} ${part}`).join('\n'),
    options: lettered(options),
    answer: letter(options.indexOf(right)),
  };
}

/** Answered in the learner's own words. */
function free({ kind, text, answers }: Item, { model }: BlockPlan): SampleQuestion {
  // What the two answers mean depends on the kind: for the translations below, `second` is the
  // model in the paper's base record, while `first` is a French model or an English text.
  const [first = '', second = ''] = answers;
  // The lower bound of the model's length becomes the word limit: [80, 130] gives 80. Without a
  // `model` in the plan there is none.
  const wordLimit = model?.[0];
  const words = text.split(' / ');
  switch (kind) {
    case 'use':
      // Several words, parted by ` / `, ask for a short essay that uses them all; a single one
      // asks for a sentence.
      return words.length > 1
        ? {
            type: 'short_essay',
            question: `请用下列词语写一篇短文：${words.join('、')}`,
            model: first,
            wordLimit,
          }
        : { type: 'write_sentence', question: `请用“${text}”写一个句子。`, model: first };
    case 'picture':
      return {
        type: 'picture_essay',
        question: '请根据图片写一篇短文。',
        image: `../images/learn/hsk1/${text}.jpg`,
        model: first,
        wordLimit,
      };
    case 'summary':
      return { type: 'summary', passage: text, question: '请概括上文的主要内容。', model: first, wordLimit };
    // The Chinese text is the task. The base model is English, and French readers get their own
    // wording and model.
    case 'fromChinese':
      return {
        type: 'write_sentence',
        question: `请翻译成英语：\n${text}`,
        model: second,
        by: {
          fr: { question: french(`Traduisez en français :\n${text}`), model: french(first) },
          en: { question: `Translate into English:\n${text}` },
        },
      };
    // Here `text` is the French wording and `first` the English one. Both lead to the same Chinese
    // model, so `by` replaces only the question.
    case 'intoChinese':
      return {
        type: 'write_sentence',
        question: `请翻译成汉语：\n${first}`,
        model: second,
        by: {
          fr: { question: french(`Traduisez en chinois :\n${text}`) },
          en: { question: `Translate into Chinese:\n${first}` },
        },
      };
    default:
      return { type: 'short_essay', question: text, model: first, wordLimit };
  }
}

function questionOf(item: Item, plan: BlockPlan, isHeard: boolean, n: number, name: string): SampleQuestion {
  const { kind, answers } = item;
  // Kinds outside this list have no single right option, so they leave early with a model and
  // without an explanation.
  if (!['judged', 'asked', 'agrees', 'gaps', 'clauses'].includes(kind)) return free(item, plan);
  const question =
    kind === 'judged'
      ? { ...told(item, isHeard), answer: answers[0] === '对' }
      : kind === 'clauses'
        ? ordered(item, n, name)
        : chosen(item, isHeard, n, name);
  const { zh, en, fr } = explained(item, isHeard);
  return { ...question, explanation: zh, by: { fr: { explanation: french(fr) }, en: { explanation: en } } };
}

/**
 * Expects blocks that `checkPlain` has passed: it takes one block for each part without asking
 * whether any is left. `readSamples` calls it only when that check added no problem.
 */
export function buildPlain(
  blocks: Block[],
  header: Omit<Hsk3SamplePaperRecord, 'sections'>,
  plan: NonNullable<(typeof plain)[4]>,
): Hsk3SamplePaperRecord {
  // A copy, because `shift` below uses up the blocks in the order of sections and parts, and the
  // caller's list must stay whole.
  const left = [...blocks];
  return {
    ...header,
    sections: (Object.keys(plan) as SectionName[]).map((section) => ({
      name: sections[section],
      duration: plan[section]!.minutes,
      parts: plan[section]!.parts.map((part, i) => ({
        name: names[i]!,
        questions: itemsOf(left.shift()!, part).map((item, n) =>
          questionOf(item, part, section === 'listening', n, `${header.title} ${section} ${i}`),
        ),
      })),
    })),
  };
}
