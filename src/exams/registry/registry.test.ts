/*
 * Covers the audit of the exam registry, the counts of the manifest and the conversion of question
 * bank rows. The audit runs on small hand-made registries and on the structure built from the
 * paper plans, so a change to those plans can change the totals expected here. Rows are built by
 * one helper and go through the adapter singly or as a list.
 */
import { expect, test, vi } from 'vitest';
import type { BankRow } from '@/questions/bank-row';
import { examStructure } from './at-build/structure';
import { decorate, type ExamStructure, processAll, start } from './audit';
import { hsk30Manifest } from './hsk30-manifest';
import { rowAdapter } from './row-adapter';

test('a part waits for official documents when one of its own texts or numbers says so', () => {
  const status = (record: object, ...more: string[]) => {
    const { doc_status, doc_note } = decorate(record, ...more);
    return [doc_status, doc_note];
  };
  expect(status({ task: 'probably, likely 5' }, 'verified', 'note')).toEqual([
    'awaiting-official-doc',
    'note',
  ]);
  // Without a status or a note, NaN alone makes the record wait.
  expect(status({ count: Number.NaN })).toEqual(['awaiting-official-doc', undefined]);
  // Neither the capital "Likely" nor the needle inside a nested record counts, and a verified
  // record gets no note.
  expect(status({ task: 'Likely', more: { task: 'likely' } }, 'verified', 'note')).toEqual([
    'verified',
    undefined,
  ]);
  expect(status({}, 'draft', 'note')).toEqual(['draft', 'note']);
});

test('the audit counts parts, and comes to the same when it runs again', () => {
  const registry: ExamStructure = {
    hsk: {
      variants: {
        1: {
          sections: { listening: { parts: [{ part: 0, task: `likely ${'x'.repeat(100)}` }, { part: 2 }] } },
        },
        2: {},
      },
    },
    yct: {},
  };
  const report = processAll(registry);
  expect(report).toMatchObject({ totalParts: 2, verifiedParts: 1, awaitingParts: 1 });
  // The task is cut at 80 characters: "likely " takes 7, which leaves 73 of the 100 x. Part 0
  // keeps its number, since only a missing one becomes "?".
  expect(report.families['hsk']).toMatchObject({
    variants: 2,
    awaitingList: [{ variant: '1', section: 'listening', part: 0, task: `likely ${'x'.repeat(73)}` }],
  });
  // A variant without sections and a family without variants have nothing that waits.
  expect([registry['hsk']!.variants![2]!.doc_status, registry['yct']!.doc_status]).toEqual([
    'verified',
    'verified',
  ]);
  // The first run has left its marks in the registry, and they must not shift the counts.
  expect(processAll(registry)).toEqual(report);

  expect([start(undefined), start({} as Window)]).toEqual([null, null]);
  const page = { EXAM_REGISTRY: examStructure() } as Window;
  // Five of the seven variants are placeholders with one open part each, which makes the 5 that
  // wait. The other 16 parts come from the two planned levels.
  expect(start(page)?.families['hsk']).toMatchObject({ variants: 7, totalParts: 21, awaitingParts: 5 });
  expect(page.EXAM_REGISTRY_STATUS?.verifiedParts).toBe(16);
});

test('the counts of the new standard add up', () => {
  const { counts, coverage } = hsk30Manifest;
  expect(coverage.words_in_platform + coverage.words_missing_in_platform).toBe(counts.words);
  expect(counts.characters_recognize + counts.characters_write).toBe(counts.characters);
});

/**
 * Fields in `more` come last and so replace the default id and prompt.
 */
const row = (more: object) => ({ id: 7, prompt: 'x', ...more }) as unknown as BankRow;
const { fromQ01, fromArray } = rowAdapter;

// The edge cases: "True" is not the exact text "true", a missing answer still splits into one
// empty piece, matching keeps its text whole, and "toString" must not be found on the prototype of
// the type table, so it falls back to single choice.
test.each([
  ['singleChoice', 'b', { key: 'b' }],
  ['multipleChoice', 'a, b', { keys: ['a', 'b'] }],
  ['multipleChoice', undefined, { keys: [''] }],
  ['trueFalse', 'True', { value: false }],
  ['trueFalse', true, { value: true }],
  ['sentenceOrder', '我, 很 ,好', { order: ['我', '很', '好'] }],
  ['translation', '你好，再见', { text: '你好，再见' }],
  ['matching', 'a,b', { text: 'a,b' }],
  ['toString', 0, { key: '' }],
])('the answer of a %s row', (question_type, correct_answer, schema) => {
  expect(fromQ01(row({ question_type, correct_answer })).scoring.correct_answer_schema).toEqual(schema);
});

test('a row is converted in the language asked for, else in one that it has', () => {
  const question = fromQ01(
    row({
      prompt: { en: 'cup' },
      options: [{ id: 'a', text: { zh: '杯子', fr: 'tasse' } }],
      difficulty: 3,
      presentation_type: 'character',
    }),
    'fr',
  );
  // The prompt has no French and falls back to English, while the option has it. Difficulty 3
  // doubles to 6 and is capped at 5.
  expect(question).toMatchObject({
    id: '7',
    content: { items: [{ text: 'cup' }] },
    interaction: { type: 'select_one', options: [{ key: 'a', content: 'tasse' }] },
    metadata: { difficulty: 5, skill: 'vocabulary', tags: [], explanation: '' },
  });
  // An empty list of options leaves the field out.
  expect(fromQ01(row({ options: [] })).interaction).toEqual({ type: 'select_one' });
  // -1 doubles to -2 and is raised to 1; 0 and "x" count as 1 and so give 2.
  expect([-1, 0, 'x', 1, 2].map((difficulty) => fromQ01(row({ difficulty })).metadata.difficulty)).toEqual([
    1, 2, 2, 2, 4,
  ]);
});

test('rows that can’t be converted are left out, with a warning', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(fromArray([row({}), 'x' as unknown as BankRow, row({})])).toHaveLength(2);
  // The failed row is a plain string, so the id in the warning is undefined.
  expect(warn.mock.calls).toEqual([
    ['Q01Adapter: 跳过转换失败的题目', undefined, 'Q01Adapter: raw question is required'],
  ]);
  expect(fromArray(undefined as unknown as BankRow[])).toEqual([]);
});
