/*
 * Checks how papers join a registry and how its questions are handed to an engine. Small made-up
 * papers stand in for real ones, and each question's title names the paper it came from, which
 * shows whose copy was kept. `addPaper` works on the global `window`, so that is replaced before
 * each use.
 */
import { expect, test, vi } from 'vitest';
import type { ExamQuestionRecord, PaperFileRecord } from './record';
import { addPaper, createRegistry } from './registry';

const paper = (id: string, ...questions: string[]): PaperFileRecord => ({
  paper: { id, sections: [] },
  questions: Object.fromEntries(
    questions.map((q) => [q, { id: q, title: { en: id } } as ExamQuestionRecord]),
  ),
});

test('later papers join the same registry, and the question stored last wins', () => {
  const registry = createRegistry({ hsk2: paper('hsk2', 'a', 'b') });
  vi.stubGlobal('window', { ExamPapersV2: registry });
  addPaper('hsk2_full', paper('hsk2_full', 'b', 'c'));
  expect(registry.getPaper!('hsk2_full')?.id).toBe('hsk2_full');
  expect(registry.getPaper!('')).toBeNull();
  // Every plain object inherits this name, so a bare lookup would find a function instead of null.
  expect(registry.getPaper!('constructor')).toBeNull();
  // `b` keeps its first place but holds the later copy.
  expect(Object.values(registry.questions).map((q) => q.title.en)).toEqual([
    'hsk2',
    'hsk2_full',
    'hsk2_full',
  ]);

  vi.stubGlobal('window', {});
  addPaper('hsk1_10901', paper('hsk1_10901', 'd'));
  expect(Object.keys(window.ExamPapersV2!)).toEqual(['papers', 'questions', 'questionsByPaper']);
});

test('questions that the engine refuses are named, the others registered', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const accepted: string[] = [];
  const engine = {
    registerQuestion({ id }: ExamQuestionRecord) {
      if (id.startsWith('old')) throw new Error('unknown form');
      accepted.push(id);
    },
  };
  const old = ['old1', 'old2', 'old3', 'old4', 'old5'];
  createRegistry({ hsk1: paper('hsk1', 'a', ...old) }).registerInto!(engine);
  createRegistry({ hsk1: paper('hsk1', ...old, 'old6', 'b') }).registerInto!(engine);
  const told = 'legacy-schema question(s) (not in QE): old1, old2, old3, old4, old5';
  // Five refused ids are all named; a sixth is counted but shown only as dots.
  expect(warn.mock.calls.flat()).toEqual([
    `ExamPapersV2.registerInto: skipped 5 ${told}`,
    `ExamPapersV2.registerInto: skipped 6 ${told} ...`,
  ]);
  expect(accepted).toEqual(['a', 'b']);
  expect(() => createRegistry({}).registerInto!({} as typeof engine)).toThrow(
    'ExamPapersV2.registerInto: engine.registerQuestion required',
  );
});
