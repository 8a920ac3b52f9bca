/*
 * Checks which groups and cards examGroups makes from small invented sources, and how paper names
 * are translated. The locale is shared by all the tests: the first two expect Chinese, and the
 * last one switches to English without switching back, so it has to stay last.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import type { ExamPaperRecord, PaperManifestRecord } from '@/questions/record';
import { examGroups, type Sources, translatePaperName } from './groups';

let locale = 'zh-CN';
// The stub reads `locale` at each call, so a test can change it later.
beforeAll(() => {
  vi.stubGlobal('window', { KorvaI18n: { getLocale: () => locale, t: (key: string) => key } });
});

/**
 * Only the length of `question_ids` matters, so the array has no contents.
 */
const paper = (name: string, questions: number) =>
  ({
    name,
    sections: [
      { key: 'listening', name: '听力', icon: '🎧', parts: [{ question_ids: new Array(questions) }] },
    ],
  }) as unknown as ExamPaperRecord;
/**
 * Has neither a duration nor `hasAudio`, hence the 0 minutes and `withoutAudio` below.
 */
const listed = (id: string, level: string | number, more = {}) =>
  ({
    id,
    level,
    name: { 'zh-CN': id },
    total_questions: 40,
    sections: [{ name: '听力', icon: '🎧', count: 20 }],
    ...more,
  }) as PaperManifestRecord;

const shown = (level: string, sources: Sources) =>
  examGroups(level, sources).map(({ title, tag, cards }) => [title, tag, cards.map(({ key }) => key).join()]);

// Levels match as text or as number, and the disabled paper does not appear.
test('the papers of a level come from the list of papers, then from the registry', () => {
  const sources = {
    manifest: [
      listed('hsk1_10901', '1'),
      listed('hsk1_10902', 1, { disabled: true }),
      listed('hsk3_31001', 3),
    ],
    papers: { hsk1: paper('HSK 一级 · 模拟卷 01', 16), hsk1_full: paper('完整', 40), hsk2: paper('二', 13) },
  };
  expect(shown('1', sources)).toEqual([
    ['HSK 1 · 真题题型练习卷', '1 套', 'hsk1_10901'],
    ['HSK 1 级 · 模拟试卷', '2 套', 'hsk1,hsk1_full'],
  ]);
  expect(shown('3', sources)).toEqual([['HSK 3 · 真题题型练习卷', '1 套', 'hsk3_31001']]);
  expect(shown('2', sources)).toEqual([['HSK 2 级 · 试卷', '1 套', 'hsk2']]);
  // A level without papers still gets a group, and its text passes through unchanged.
  expect(shown('<b>7</b>', sources)).toEqual([['HSK <b>7</b> 级 · 试卷', '即将上线', '']]);

  const [first, second] = examGroups('1', sources).flatMap(({ cards }) => cards);
  expect(first).toMatchObject({ detail: '40 题 · 约 0 分钟 · 🎧\u00a0听力\u00a020', withoutAudio: true });
  expect(second).toMatchObject({ title: 'HSK 一级 · 模拟卷 01', detail: '16 题 · 🎧\u00a0听力' });
});

test('HSK 4 has its real papers, and mock papers as far as the page knows them', () => {
  const papers = { hsk4_mock_01: paper('', 76), hsk4_mock_19: paper('', 99) };
  const [real, mock] = examGroups('04', { papers });
  // `04` counts as 4, and the real papers appear although the sources lack them.
  expect(real!.cards).toHaveLength(5);
  // 01 and 19 are the two ends of the range that is looked up.
  expect(mock!.cards.map(({ key, detail }) => [key, detail.slice(0, 4)])).toEqual([
    ['hsk4_mock_01', '76 题'],
    ['hsk4_mock_19', '99 题'],
  ]);
});

test('the usual words of a Chinese paper name are translated', () => {
  locale = 'en';
  // The bracket at the end stays, as 测试 is replaced only when it stands alone in brackets.
  expect(translatePaperName('HSK 一级 · 模拟卷 01（精简测试版）')).toBe(
    'HSK level 1 · mock exam 01（精简测试版）',
  );
});
