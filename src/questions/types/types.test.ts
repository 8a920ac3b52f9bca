/*
 * Runs the cases of each type through the page's grader and through `exam_judgement` in a database
 * in memory, and expects the same verdict from both. Each case becomes one question, and its
 * answers then go to both sides; true, false and null stand for right, wrong and left to a person.
 * The tests share one database, opened before them and closed after.
 */
import { readdirSync } from 'node:fs';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Database, openDatabase } from '../../../backend/database';
import { serverKey } from '../at-build/server-key';
import { fakeQuestion } from '../fake-question';
import { grade, rightAnswer } from '../grader';
import type { ExamSectionRecord, RawAnswer } from '../record';
import { sentAnswer } from '../sent';
import { unify } from '../unified';
import { types } from '.';
import type { Case } from './cases';

let db: Database;
beforeAll(async () => {
  db = await openDatabase('memory');
});
afterAll(() => db.close());

/**
 * The files beside the folders, this one among them, aren't types.
 */
const folders = readdirSync(import.meta.dirname, { withFileTypes: true }).filter((entry) =>
  entry.isDirectory(),
);

const section: ExamSectionRecord = { key: 'reading', name: {}, parts: [] };

test('every type has its folder', () => expect(folders).toHaveLength(Object.keys(types).length));

test.each(folders.map(({ name }) => name))('%s: page and server judge alike', async (folder) => {
  const cases: Case[] = (await import(`./${folder}/cases.ts`)).default;
  // What remains besides the answers describes the question itself.
  for (const { right, wrong, pending = [], reads, ...layers } of cases) {
    const question = fakeQuestion(layers);
    const unified = unify(question, 'hsk', '', 'en');
    const { rule } = serverKey(question, section, 'hsk1');
    // The mode must lead back to its folder: select_one becomes select-one. Only the first
    // underscore is replaced, so a mode with two wouldn't match.
    expect([unified.responseMode.replace('_', '-'), rightAnswer(unified)]).toEqual([folder, reads]);

    const judged = async (answer: RawAnswer) => {
      const { correct, pending } = grade(unified, answer);
      const [row] = await db.query<{ correct: boolean | null }>('select exam_judgement($1, $2) as correct', [
        rule && JSON.stringify(rule),
        JSON.stringify(sentAnswer(question, answer)),
      ]);
      // The page has a flag for pending and the server gives null; both become null here.
      return { answer, page: pending ? null : correct, server: row!.correct };
    };
    // An answer that is empty in any of these shapes is wrong for every type, even where a person
    // marks the rest.
    const all: [RawAnswer[], boolean | null][] = [
      [right, true],
      [[...wrong, undefined, null, '', [], {}], false],
      [pending, null],
    ];
    // The answer stands on both sides of the comparison, so that a failure shows which one it was.
    for (const [answers, verdict] of all)
      for (const answer of answers)
        expect(await judged(answer)).toEqual({ answer, page: verdict, server: verdict });
  }
});
