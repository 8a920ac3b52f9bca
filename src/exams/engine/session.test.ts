/*
 * Puts sittings of a small paper with two sections through `ExamSession`, using the real question
 * engine and grader but a fake clock and store. `sit` builds a session from shared questions, and
 * its `changes` replace or remove single parts of the page. The tests follow a sitting from
 * answers to stored result, then cover the countdown and the refusals. Store, locale and clock are
 * set anew before each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import type { Locale } from '@/lib/locale';
import { questionEngine } from '@/questions/engine';
import { grade, saveWrong, saveWrongs } from '@/questions/grader';
import type { ExamQuestionRecord } from '@/questions/record';
import { unify } from '@/questions/unified';
import { type ExamPage, ExamSession, type SessionOptions } from './session';

/**
 * Read at call time by the stubbed window and by the adapter, so a test can switch the language in
 * the middle of a sitting.
 */
let locale: Locale = 'fr';
let store = fakeStore();
beforeEach(() => {
  store = fakeStore();
  locale = 'fr';
  vi.useFakeTimers({ now: new Date('2026-11-22T10:00:00') });
  vi.stubGlobal('window', { KorvaI18n: { getLocale: () => locale, t: (key: string) => key } });
});
afterEach(() => vi.useRealTimers());

/**
 * The right answer is A for every question made here; only the essay below has no key.
 */
const question = (id: string): ExamQuestionRecord => ({
  id,
  title: { fr: `Q ${id}`, 'zh-CN': `题 ${id}` },
  template: { name: 'audio_choice' },
  content: { type: 'audio', items: [{ kind: 'audio', src: '', label: '你好' }] },
  interaction: {
    type: 'select_one',
    options: [
      { key: 'A', value: 'A', label: { fr: 'bonjour' } },
      { key: 'B', value: 'B', label: { fr: 'merci' } },
    ],
  },
  scoring: {
    mode: 'single_choice',
    correct_answer_schema: { value: 'A' },
    explanation: { 'zh-CN': '解析' },
  },
  behavior: {},
});

/** A text that no machine can judge. */
const essay: ExamQuestionRecord = {
  ...question('r2'),
  interaction: { type: 'writing' },
  scoring: { mode: 'keywords' },
};

/** A paper of listening and reading questions. */
function sit(options?: SessionOptions, changes: Partial<ExamPage> = {}, minutes?: number) {
  const questions = {
    ...Object.fromEntries(['l1', 'l2', 'r1', 'r3'].map((id) => [id, question(id)])),
    r2: essay,
  };
  const section = (key: 'listening' | 'reading', fr: string, question_ids: string[]) => ({
    key,
    name: { fr, 'zh-CN': key },
    icon: '🎧',
    parts: [{ part: 1, template: 'audio_choice', question_ids }],
  });
  const page: ExamPage = {
    ExamPapersV2: {
      papers: {
        hsk1: {
          level: 1,
          name: 'HSK 1',
          total_duration_min: minutes,
          sections: [
            section('listening', 'Écoute', ['l1', 'l2']),
            section('reading', 'Lecture', ['r1', 'r2', 'r3']),
          ],
        },
      },
      questions,
    },
    QE: questionEngine(),
    QuestionAdapter: { fromExamPaper: (...given) => unify(...given, locale) },
    UnifiedGrader: { grade, saveWrong, saveWrongs: (wrongs) => saveWrongs(wrongs, store) },
    ...changes,
  };
  return new ExamSession('hsk1', options, page, store);
}

test('a sitting is graded, explained and kept', () => {
  const session = sit();
  // The timer isn't started here, so the start is set by hand; at 0 the duration would come out as
  // 0.
  session.startTime = Date.now();
  // In paper order: l1 is right, l2 wrong, r1 right, and r2 is the essay. r3 gets no answer and
  // counts as wrong.
  ['A', 'B', 'A', '我写汉字'].forEach((answer, index) => {
    session.setAnswer(index, answer);
  });
  vi.advanceTimersByTime(90_000);
  const result = session.submit();

  // The essay counts in the total of 5 but not among the 4 judged. 2 of 4 gives 50, which is below
  // the default pass mark of 60.
  expect(result).toMatchObject({
    total: 5,
    judgedTotal: 4,
    pending: 1,
    correct: 2,
    pct: 50,
    passed: false,
    durationSec: 90,
    sections: { Écoute: { correct: 1, total: 2 }, Lecture: { correct: 1, total: 2, pending: 1 } },
  });
  expect(result.wrongs.map(({ sect, q, mine, right, analysis }) => [sect, q, mine, right, analysis])).toEqual(
    [
      ['Écoute', '🎧  Q l2  🔊 你好', 'B. merci', 'A. bonjour', '解析'],
      ['Lecture', '🎧  Q r3  🔊 你好', '（未作答）', 'A. bonjour', '解析'],
    ],
  );
  expect(session.stored).toBe(true);
  expect(store.read('korv_hsk_last_result')).toEqual(result);
  expect(store.read('korv_err_auto')).toHaveLength(2);
  expect(store.read('korv_error_book_v2')).toMatchObject([
    { qid: 'l2', stem: '🎧  Q l2  🔊 你好', userAnswer: 'B. merci', correct: 'A' },
    { qid: 'r3', userAnswer: '' },
  ]);
});

test('a language change during the exam leaves one score for each section', () => {
  const session = sit();
  // The session was built in French. `submit` has to name tallies and questions in the same,
  // current language, or French and Chinese keys would mix.
  locale = 'zh-CN';
  expect(Object.keys(session.submit().sections)).toEqual(['listening', 'reading']);
});

test('a grader that fails finds the answer wrong, and without any engine nothing is graded', () => {
  const broken = {
    fromExamPaper: () => {
      throw new Error('unknown form');
    },
  };
  // The adapter throws for each question, so grading falls back on the question engine, which gets
  // no answers here.
  expect(sit({}, { QuestionAdapter: broken }).submit().correct).toBe(0);
  store.clear();
  // The engine is checked before anything is written, so the cleared store must still be empty.
  expect(() => sit({}, { QE: undefined }).submit()).toThrow('QE.judge');
  expect(store.length).toBe(0);
});

test('a list of wrong answers that cannot be read stays as it is', () => {
  store.setItem('korv_err_auto', '{broken');
  sit().submit();
  expect(store.getItem('korv_err_auto')).toBe('{broken');
});

test('the countdown of a whole paper shows at once and ends once', () => {
  const seen: (number | string)[] = [];
  const note = {
    onTick: (left: number) => void seen.push(left),
    onEnd: (why: string) => void seen.push(why),
  };
  // 3/60 of a minute is three seconds. The first tick comes at once and already takes one off,
  // hence 2 and not 3. Advancing ten seconds shows that nothing follows the end.
  sit(note, {}, 3 / 60).startTimer();
  vi.advanceTimersByTime(10_000);
  expect(seen).toEqual([2, 1, 0, 'timeout']);

  seen.length = 0;
  // Without a duration the countdown starts at 0: it reports that once, clears its interval and,
  // with `autoSubmitOnTimeout` off, gives no reason for ending.
  sit({ ...note, autoSubmitOnTimeout: false }).startTimer();
  expect(seen).toEqual([0]);
  expect(vi.getTimerCount()).toBe(0);
});

test('a paper that is unknown or incomplete is refused', () => {
  // Every plain object inherits `constructor`, so only a check for own keys refuses this name.
  expect(
    () => new ExamSession('constructor', {}, { ExamPapersV2: { papers: {}, questions: {} } } as ExamPage),
  ).toThrow('ExamEngine: unknown paper key constructor');
  expect(() => sit({}, { ExamPapersV2: undefined })).toThrow('unknown paper key hsk1');
});
