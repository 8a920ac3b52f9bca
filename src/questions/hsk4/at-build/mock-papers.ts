/** Makes the mocks of HSK 4: a header, and a record for each of their questions. */
import { settings } from '@/lib/settings';
import { sections } from '../../at-build/plans';
import type { Block } from '../../at-build/written';
import { letter } from '../../in-words';
import type { ExamQuestionRecord, MaterialItem, PaperFileRecord, SectionKey } from '../../record';
import { type Mock, mocks } from './mocks';
import { blocksOf, type Kind, type Question, questionsOf } from './questions';

/**
 * The section's first letter goes into the id of each question, and `mockPaper` sorts questions
 * into sections by it.
 */
const templates: Record<Kind, [section: SectionKey, template: string, interaction: string]> = {
  judged: ['listening', 'true_false', 'true_false'],
  heard: ['listening', 'multiple_choice', 'multiple_choice'],
  gap: ['reading', 'fill_blank_choice', 'multiple_choice'],
  order: ['reading', 'ordering', 'ordering'],
  read: ['reading', 'multiple_choice', 'multiple_choice'],
  sentence: ['writing', 'make_sentence', 'writing'],
  picture: ['writing', 'make_sentence', 'writing'],
};

type Option = { key: string; label: string };

/** What learners choose from, and which of it is right. Questions to write have none. */
function optionsOf(
  mock: Mock,
  { kind, options, right }: Question,
  n: number,
): [all: Option[], right?: Option] {
  // Only 对 makes the first option right; any other text makes it the second. The keys are strings,
  // which the true/false grader takes as well as booleans.
  if (kind === 'judged') {
    const [yes, no] = [
      { key: 'true', label: '正确' },
      { key: 'false', label: '错误' },
    ];
    return [[yes, no], right === '对' ? yes : no];
  }
  if (kind === 'order') {
    const all = mock.orders(right, n).map((label, i) => ({ key: letter(i), label }));
    // The right label is known by its ending, so it may carry something in front of the sentence.
    return [all, all.find(({ label }) => label.endsWith(right))];
  }
  // No right option comes back here, and by that `recordOf` knows to score with keywords.
  if (kind === 'sentence' || kind === 'picture') return [[]];
  const all = options.map((text, i) => ({
    key: letter(i),
    label: mock.lettered ? `${letter(i)} ${text}` : text,
  }));
  const place = options.indexOf(right);
  // Cuts a longer list of words to four without losing the right one. With the right word at place
  // 4, the options are those at 0, 1, 2 and 4, and D is right; at place 1, they are the first
  // four, and B is right.
  if (kind !== 'gap' || !mock.fourWords) return [all, all[place]];
  // The fourth one is the word that fits, if it stands further back.
  const four = [...all.slice(0, 3), { ...all[Math.max(3, place)]!, key: 'D' }];
  return [four, four[Math.min(3, place)]];
}

/** What a written answer is compared with. */
function keywordsOf({ wholeSentences }: Mock, { kind, right }: Question): string[] {
  // Drops one closing mark. A picture's sentence may then be split at its commas: “他很高，我不高。” gives
  // two keywords, and at a rate of 0.5 `keywordRule` asks for one of them.
  const sentence = right.replace(/[。！？]$/, '');
  return kind === 'picture' && !wholeSentences ? sentence.split('，') : [sentence];
}

function recordingOf({ recordings, silent, folder }: Mock, n: number): MaterialItem[] {
  // `recordings` is keyed by the first question that an entry covers, and the nearest key at or
  // below `n` counts: with keys 1 and 16, question 20 takes 16. If no key is low enough, the
  // maximum is -Infinity, which finds no entry, and the question gets no recording.
  const first = Math.max(
    ...Object.keys(recordings)
      .map(Number)
      .filter((from) => from <= n),
  );
  const file = recordings[first]?.(n);
  if (!file || silent.includes(n)) return [];
  const src = `${settings.mediaOrigin}/wp-content/uploads/${folder}/${file}`;
  return [{ kind: 'audio', src, label: '听力音频' }];
}

/**
 * Whether there is a right option decides the shape: with one, the record has options and its key;
 * without one, it has no options and is scored by keywords.
 */
function recordOf(mock: Mock, paper: string, question: Question, n: number): ExamQuestionRecord {
  const [ofKind, name, type] = templates[question.kind];
  // One mock has a few of its texts among what is heard.
  const section = question.kind === 'read' && n <= 45 ? 'listening' : ofKind;
  const text = mock.texts[question.kind](question, n);
  // Goes by kind, not by section, so a text to read that counts as listening gets no recording and
  // no play limit.
  const recording = question.kind === 'judged' || question.kind === 'heard' ? recordingOf(mock, n) : [];
  const [options, right] = optionsOf(mock, question, n);
  const inEnglish = `HSK4 Mock ${paper} Q${n}`;
  return {
    id: `hsk4_mock_${paper}_${section[0]}_${n}`,
    title: { 'zh-CN': `HSK4模拟题 ${paper} 第${n}题`, en: inEnglish, fr: inEnglish },
    template: { name },
    content: {
      type: 'single_material',
      items: [...(text === undefined ? [] : [{ kind: 'text' as const, text }]), ...recording],
    },
    interaction: { type, ...(right && { options }) },
    scoring: {
      mode: right ? 'single_choice' : 'keywords',
      correct_answer_schema: right
        ? { key: right.key, value: right.label }
        : { value: { keywords: keywordsOf(mock, question), minHitRate: 0.5 } },
      explanation: { 'zh-CN': '', en: '', fr: '' },
    },
    behavior: recording.length ? { audio_play_limit: 1 } : {},
  };
}

/**
 * Two digits, as `mockPaper` takes the number back from the last two characters: mock 7 is
 * `hsk4_mock_07`. The ids of questions start the same way.
 */
const idOf = (n: number) => `hsk4_mock_${String(n).padStart(2, '0')}`;

function questionsIn(mock: Mock, n: number, texts: Map<string, Block[]>): Question[] {
  // A copy, since the filter counts it down; otherwise a second call would find the limits of the
  // mock used up.
  const left = { ...mock.only };
  // Keeps the first questions of a limited kind and all of a kind without a limit: with 2 for
  // `heard`, the third `heard` one is dropped. Numbers are given after this, so they run on
  // without gaps.
  return questionsOf(blocksOf(n, texts), idOf(n), mock.spare).filter(
    ({ kind }) => left[kind] === undefined || left[kind]!-- > 0,
  );
}

/** The questions of every mock by its id. */
export const mockQuestions = (texts: Map<string, Block[]>) =>
  mocks.map((mock, i) => [idOf(i + 1), questionsIn(mock, i + 1, texts)] as const);

/**
 * Questions are numbered through the whole paper, not per section, and each section picks its own
 * by the start of the id, such as `hsk4_mock_07_r_`.
 */
function mockPaper(mock: Mock, id: string, questions: Question[]): PaperFileRecord {
  const number = id.slice(-2);
  const records = questions.map((question, i) => recordOf(mock, number, question, i + 1));
  const inEnglish = `HSK4 Mock ${number}`;
  const paper = {
    id,
    name: { 'zh-CN': `HSK4模拟题 ${number}`, en: inEnglish, fr: inEnglish },
    series: 'hsk',
    level: 4,
    totalSecs: 5700,
    sections: (['listening', 'reading', 'writing'] as const).map((key) => ({
      key,
      ...sections[key],
      parts: [
        {
          part: 1,
          template: 'mixed',
          question_ids: records.map((one) => one.id).filter((one) => one.startsWith(`${id}_${key[0]}_`)),
        },
      ],
    })),
    total_questions: records.length,
    total_duration_min: 105,
    pass_pct: 60,
    exam_family: 'hsk',
  };
  return { paper, questions: Object.fromEntries(records.map((record) => [record.id, record])) };
}

/**
 * `mockQuestions` keeps the order of `mocks`, so the same index finds the mock that the questions
 * came from.
 */
export const mockPapers = (texts: Map<string, Block[]>): PaperFileRecord[] =>
  mockQuestions(texts).map(([id, questions], i) => mockPaper(mocks[i]!, id, questions));
