/** The paper H41001: its header, and its hundred questions as soon as their text is written. */
import { beyond } from '@/syllabus/at-build/cut';
import { mixed } from '../../at-build/mixed';
import { sections } from '../../at-build/plans';
import { type Block, readWritten, type Written } from '../../at-build/written';
import { letter } from '../../in-words';
import { pictures } from '../../pictures';
import type {
  ExamPartRecord,
  ExamQuestionRecord,
  MaterialItem,
  PaperFileRecord,
  SectionKey,
} from '../../record';

const key = 'hsk4_41001';
const level = 4;

type Layers = Pick<ExamQuestionRecord, 'interaction' | 'scoring'> & { items: MaterialItem[] };

const read = (text: string): MaterialItem => ({ kind: 'text', text });
/** Each speaker has a line. */
const heard = (text: string): MaterialItem => ({
  kind: 'audio',
  src: '',
  label: text.replace(/ (?=[男女]：)/g, '\n'),
});

function choice(right: string, all: string[], type = 'select_one'): Omit<Layers, 'items'> {
  return {
    interaction: { type, options: all.map((label, i) => ({ key: letter(i), value: letter(i), label })) },
    scoring: { mode: 'single_choice', correct_answer_schema: { value: letter(all.indexOf(right)) } },
  };
}

/** Of four questions in a row, the right answers take each place once, in mixed order. */
const placeOf = (number: number) => mixed([0, 1, 2, 3], `${key} ${Math.floor(number / 4)}`)[number % 4]!;
const own = ([right = '', ...wrong]: string[], number: number) =>
  choice(right, mixed(wrong, String(number)).toSpliced(placeOf(number), 0, right));

const gap = /（(.+?)）/;

/** Never in the order that is asked for. */
function scrambled(pieces: string[], name: string): string[] {
  const shown = mixed(pieces, name);
  return shown.join() === pieces.join() ? shown.toReversed() : shown;
}

/** How each kind of question is made from its line. */
const kinds = {
  audio_true_false: ({ text, fields: [claim = '', verdict] }: Written): Layers => ({
    items: [read(`★ ${claim}`), heard(text)],
    interaction: {
      type: 'true_false',
      options: [
        { key: 'T', value: true, label: { 'zh-CN': '对', en: 'True', fr: 'Vrai' } },
        { key: 'F', value: false, label: { 'zh-CN': '错', en: 'False', fr: 'Faux' } },
      ],
    },
    scoring: { mode: 'true_false', correct_answer_schema: { value: verdict === '对' } },
  }),
  audio_choice: ({ text, fields: [ask = '', ...answers] }: Written, number: number): Layers => ({
    items: [read(ask), heard(text)],
    ...own(answers, number),
  }),
  fill_blank_choice: ({ text }: Written, _: number, { questions, more }: Block): Layers => {
    const wordOf = (sentence: string) => sentence.match(gap)?.[1] ?? '';
    const bank = [...questions.map((question) => wordOf(question.text)), ...more.slice(0, 1)];
    return { items: [read(text.replace(gap, '____'))], ...choice(wordOf(text), mixed(bank, 'bank')) };
  },
  ordering: ({ text }: Written, number: number): Layers => {
    const clauses = text.split(' / ');
    const shown = mixed(clauses, String(number));
    const right = clauses.map((clause) => letter(shown.indexOf(clause))).join('');
    return {
      items: [read(shown.map((clause, i) => `${letter(i)} ${clause}`).join('\n'))],
      ...choice(right, ['ABC', 'ACB', 'BAC', 'BCA', 'CAB', 'CBA'], 'ordering'),
    };
  },
  reading_comprehension: ({ text, fields: [ask = '', ...answers] }: Written, number: number): Layers => ({
    items: [read(`${text}\n★ ${ask}`)],
    ...own(answers, number),
  }),
  make_sentence: ({ text }: Written, number: number): Layers => ({
    items: [read(scrambled(text.split(' / '), String(number)).join('  '))],
    interaction: { type: 'writing' },
    scoring: {
      mode: 'keywords',
      correct_answer_schema: { value: { keywords: [text.replaceAll(' / ', '')], minHitRate: 0.5 } },
    },
  }),
  // Many sentences are right, so a person marks them.
  picture_writing: ({ text }: Written): Layers => ({
    items: [read(`看图，用“${text}”造句。`)],
    interaction: { type: 'writing' },
    scoring: { mode: 'manual' },
  }),
};

/** The parts in their order, with the questions that each block of the text holds. */
const parts: [section: SectionKey, template: keyof typeof kinds, blocks: number[]][] = [
  ['listening', 'audio_true_false', [10]],
  ['listening', 'audio_choice', [15]],
  ['listening', 'audio_choice', [10, 10]],
  ['reading', 'fill_blank_choice', [5, 5]],
  ['reading', 'ordering', [10]],
  ['reading', 'reading_comprehension', [20]],
  ['writing', 'make_sentence', [10]],
  ['writing', 'picture_writing', [5]],
];

/** What a program sees to be wrong with a question. */
function faultsOf(template: keyof typeof kinds, { text, fields }: Written): string[] {
  const [first = '', ...answers] = fields;
  const late = [text, ...fields.slice(0, template === 'picture_writing' ? 1 : undefined)]
    .flatMap((part) => beyond(part, level))
    .map((piece) => piece.text);
  const asks = template === 'audio_choice' || template === 'reading_comprehension';
  return [
    late.length && `${[...new Set(late)].join(', ')} is beyond HSK ${level}`,
    asks && new Set(answers).size !== 4 && 'needs four different answers',
    asks && (first.length < 4 || first.length > 16) && `“${first}” is no question of 6 to 15 characters`,
    template === 'audio_true_false' && !/^[对错]$/.test(answers[0] ?? '') && 'ends with 对 or 错',
    template === 'fill_blank_choice' && !gap.test(text) && 'needs a word in （ ）',
    template === 'ordering' && text.split(' / ').length !== 3 && 'needs three parts',
    template === 'picture_writing' &&
      !((answers[0] ?? '') in pictures) &&
      `there is no picture "${answers[0]}"`,
  ].filter((fault) => typeof fault === 'string');
}

export function realPaper(source: string) {
  const blocks = readWritten(source);
  const problems: string[] = [];
  const questions: PaperFileRecord['questions'] = {};
  const built = (['listening', 'reading', 'writing'] as const).map((section) => ({
    key: section,
    ...sections[section],
    parts: [] as ExamPartRecord[],
  }));

  let number = 0;
  let place = 0;
  for (const [section, template, counts] of parts) {
    const ids: string[] = [];
    for (const count of counts) {
      const block = blocks[place++] ?? { title: '', line: 0, questions: [], more: [] };
      if (block.questions.length !== count)
        problems.push(`block ${place} has ${block.questions.length} questions instead of ${count}`);
      for (const written of block.questions) {
        number++;
        problems.push(...faultsOf(template, written).map((fault) => `question ${number}: ${fault}`));
        const { items, ...layers } = kinds[template](written, number, block);
        const id = `${key}_${section[0]}_${number}`;
        ids.push(id);
        questions[id] = {
          id,
          title: { 'zh-CN': `H41001 第${number}题`, en: `H41001 Q${number}`, fr: `H41001 Q${number}` },
          template: { name: template },
          content: { type: items.length > 1 ? 'multiple_materials' : 'text', items },
          ...layers,
          behavior: {},
        };
      }
    }
    const { parts: done } = built.find((one) => one.key === section)!;
    done.push({ part: done.length + 1, template, question_ids: ids });
  }

  const record: PaperFileRecord = {
    paper: {
      id: key,
      exam_family: 'hsk',
      level: '4',
      variant: 'real_41001',
      name: { 'zh-CN': 'HSK4真题 H41001', en: 'HSK4 Real Exam H41001', fr: 'Examen réel HSK4 H41001' },
      total_duration_min: 105,
      pass_pct: 60,
      total_questions: 100,
      sections: built,
    },
    questions,
  };
  return { record, problems };
}
