/** The paper H41001: its header, and its hundred questions in a form of their own. */
import { sections } from '../../at-build/plans';
import type { Block } from '../../at-build/written';
import { letter } from '../../in-words';
import type { ExamQuestionRecord, MaterialItem, PaperFileRecord, SectionKey } from '../../record';
import { blocksOf, orders, type Question, questionsOf } from './questions';

/**
 * Used three ways: as the id of the paper, as the start of each question id, and as the paper name
 * that questionsOf puts into the names it hands to the mixing helpers. A change here therefore
 * touches saved ids as well as the arguments behind the order of answers.
 */
const key = 'hsk4_41001';
/** It follows the nineteen mocks. */
const place = 20;

type Layers = Pick<ExamQuestionRecord, 'interaction' | 'scoring'> & { items: MaterialItem[] };

const read = (text: string): MaterialItem => ({ kind: 'text', text });
/** Each speaker has a line. */
const heard = (text: string): MaterialItem => ({
  kind: 'audio',
  src: '',
  label: text.replace(/ (?=[男女]：)/g, '\n'),
});

/**
 * Stores the right answer by its place, not its words, so `right` has to be spelt exactly as in
 * `all`. For an ordering question `all` is `orders`: with BCA right, indexOf gives 3 and the
 * stored answer is D.
 */
const choice = (right: string, all: string[], type = 'select_one'): Omit<Layers, 'items'> => ({
  interaction: { type, options: all.map((label, i) => ({ key: letter(i), value: letter(i), label })) },
  scoring: { mode: 'single_choice', correct_answer_schema: { value: letter(all.indexOf(right)) } },
});

/** How each kind of question is shown and judged. */
const kinds: Record<Question['kind'], (question: Question) => Layers> = {
  // The statement is read while the dialogue stays with the recording. Any verdict but 对 counts as
  // false here.
  judged: ({ text, ask, right }) => ({
    items: [read(`★ ${ask}`), heard(text)],
    interaction: {
      type: 'true_false',
      options: [
        { key: 'T', value: true, label: { 'zh-CN': '对', en: 'True', fr: 'Vrai' } },
        { key: 'F', value: false, label: { 'zh-CN': '错', en: 'False', fr: 'Faux' } },
      ],
    },
    scoring: { mode: 'true_false', correct_answer_schema: { value: right === '对' } },
  }),
  heard: ({ text, ask, right, options }) => ({ items: [read(ask), heard(text)], ...choice(right, options) }),
  // questionsOf has already taken the word out, so only an empty （） is left to turn into a line.
  // The options are the bank of the whole block: its five words and a spare one.
  gap: ({ text, right, options }) => ({
    items: [read(text.replace('（）', '____'))],
    ...choice(right, options),
  }),
  // Letters appear on two levels: A to C name the clauses in the text, while A to F name the six
  // orders one chooses from.
  order: ({ right, options }) => ({
    items: [read(options.map((clause, i) => `${letter(i)} ${clause}`).join('\n'))],
    ...choice(right, orders, 'ordering'),
  }),
  read: ({ text, ask, right, options }) => ({
    items: [read(`${text}\n★ ${ask}`)],
    ...choice(right, options),
  }),
  // The only keyword is the whole sentence, joined without spaces. The share of keywords found can
  // then be just 0 or 1, so a minimum of 0.5 asks for the complete sentence.
  sentence: ({ right, options }) => ({
    items: [read(options.join('  '))],
    interaction: { type: 'writing' },
    scoring: { mode: 'keywords', correct_answer_schema: { value: { keywords: [right], minHitRate: 0.5 } } },
  }),
  // Many sentences are right, so a person marks them.
  picture: ({ ask }) => ({
    items: [read(`看图，用“${ask}”造句。`)],
    interaction: { type: 'writing' },
    scoring: { mode: 'manual' },
  }),
};

/** The parts in their order, with their last questions. */
const parts: [section: SectionKey, template: string, last: number][] = [
  ['listening', 'audio_true_false', 10],
  ['listening', 'audio_choice', 25],
  ['listening', 'audio_choice', 45],
  ['reading', 'fill_blank_choice', 55],
  ['reading', 'ordering', 65],
  ['reading', 'reading_comprehension', 85],
  ['writing', 'make_sentence', 95],
  ['writing', 'picture_writing', 100],
];

/**
 * With place 20, blocksOf takes block b from text (5 × b + 20) modulo the number of HSK 4 texts.
 * Of seven texts, block 0 comes from index 6 and block 1 from index 4. At least one name has to
 * start with hsk4, or there is no text to take from.
 */
export const realQuestions = (texts: Map<string, Block[]>) =>
  [key, questionsOf(blocksOf(place, texts), key)] as const;

/**
 * Questions keep the order of their blocks, and that position alone sets number, section and
 * template. The blocks must therefore hold as many questions as `parts` expects.
 */
export function realPaper(texts: Map<string, Block[]>): PaperFileRecord {
  const records = realQuestions(texts)[1].map((question, i): ExamQuestionRecord => {
    const number = i + 1;
    // The first part that ends at or after the number wins, so `parts` has to stay sorted by its
    // last question. Number 46 passes over the ends 10, 25 and 45 and lands in the part that ends
    // at 55.
    const [section, template] = parts.find(([, , last]) => number <= last)!;
    const { items, ...layers } = kinds[question.kind](question);
    return {
      id: `${key}_${section[0]}_${number}`,
      title: { 'zh-CN': `H41001 第${number}题`, en: `H41001 Q${number}`, fr: `H41001 Q${number}` },
      template: { name: template },
      content: { type: items.length > 1 ? 'multiple_materials' : 'text', items },
      ...layers,
      behavior: {},
    };
  });
  // Finds the start of a part from the end of the one before it. For 45 the greatest smaller end
  // is 25, and slice(25, 45) gives questions 26 to 45. The 0 serves the first part, which has no
  // smaller end.
  const idsOf = (last: number) => {
    const first = Math.max(0, ...parts.map(([, , end]) => end).filter((end) => end < last));
    return records.slice(first, last).map(({ id }) => id);
  };
  const paper = {
    id: key,
    exam_family: 'hsk',
    level: '4',
    variant: 'real_41001',
    name: { 'zh-CN': 'HSK4真题 H41001', en: 'HSK4 Real Exam H41001', fr: 'Examen réel HSK4 H41001' },
    total_duration_min: 105,
    pass_pct: 60,
    total_questions: 100,
    sections: (['listening', 'reading', 'writing'] as const).map((section) => ({
      key: section,
      ...sections[section],
      parts: parts
        .filter(([of]) => of === section)
        .map(([, template, last], i) => ({ part: i + 1, template, question_ids: idsOf(last) })),
    })),
  };
  return { paper, questions: Object.fromEntries(records.map((record) => [record.id, record])) };
}
