/*
 * Checks how answers are worded and how a server row becomes a result record. Both tests use one
 * snapshot, and the stubbed `window` supplies the locale that the expected Chinese texts depend
 * on.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import type { ExamResultRow } from '../records';
import { answerText, resultFromRow } from './from-row';

beforeAll(() => {
  vi.stubGlobal('window', { KorvaI18n: { getLocale: () => 'zh-CN', t: (key: string) => key } });
});

/**
 * Option B has no label, so its key is shown instead; C, used in a test below, is no option at all
 * and reads as itself.
 */
const snapshot = {
  title: 'P1',
  stem: '他是谁？',
  options: [{ key: 'A', label: '老师' }, { key: 'B' }],
  correct: 'A',
};

test('answers read as their options', () => {
  for (const [answer, mode, text] of [
    [undefined, 'single_choice', '（未作答）'],
    ['', 'true_false', '（未作答）'],
    ['A', 'single_choice', '老师'],
    ['B', 'single_choice', 'B'],
    [['A', 'C'], 'set_match', '老师、C'],
    [{ L1: 'A', L2: 'R2' }, 'ordered_match', 'L1 → 老师，L2 → R2'],
    ['T', 'true_false', '对'],
    [false, 'boolean', 'false'],
  ] as const)
    expect(answerText(answer as never, mode, snapshot)).toBe(text);
});

// Counts come as text, one `correct` is the string 'false', and the question `gone` has neither
// snapshot nor answer.
test('a row of the server becomes a result', () => {
  const row = {
    id: 7,
    paper_key: 'hsk1',
    total_count: '40',
    correct_count: '30',
    max_score: null,
    total_score: '30',
    submitted_at: null,
    created_at: null,
    answers: { q1: 'B' },
    grading_meta: {
      sections: { listening: { correct: '3', total: 4 } },
      per_question: [
        { qid: 'q1', correct: 'false' },
        { qid: 'q2', correct: true },
        { qid: 'gone', correct: false },
      ],
    },
    questions_snapshot: [{ qid: 'q1', section_key: 'listening', mode: 'single_choice', snapshot }],
  } as unknown as ExamResultRow;
  // 30 of 40 is 75, below the pass mark of 80. `q2` was right, so two mistakes remain.
  expect(resultFromRow(row, { name: { 'zh-CN': '试卷' }, pass_pct: 80 })).toMatchObject({
    paper: '试卷',
    pct: 75,
    passed: false,
    time: '',
    sections: { listening: { correct: 3, total: 4 } },
    wrongs: [
      { sect: 'listening', q: 'P1  他是谁？', mine: 'B', right: '老师', analysis: '（暂无解析）' },
      { sect: '', q: '', mine: '（未作答）', right: '（未作答）' },
    ],
  });
});
