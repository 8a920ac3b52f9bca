/*
 * Checks the parts of a sitting that need no page: reading the address, sharing out the time,
 * moving between questions, resuming, and trading answers and results with the server. The
 * functions for moving and timing take a sitting and return the next one, so the tests chain their
 * calls and reuse earlier states. A fake store and a stubbed `window` replace the browser.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { clock } from '@/lib/clock';
import { fakeStore } from '@/lib/device/fake-store';
import { sitting } from '@/lib/device/shared-keys';
import type { ExamPaperRecord, ExamQuestionRecord } from '@/questions/record';
import { isAvailable, isOpen, paperKeyOf } from './paper';
import { begin, closeSection, goTo, newSitting, openNextSection, type Plan, refusal, tick } from './rules';
import { type SavedSittingRecord, savedSitting } from './saved';
import { sectionTable } from './sections';
import { answerMap, serverResult } from './submission';

beforeAll(() => {
  // The fixed locale makes the French paper name in the server replies below the one that is read;
  // the translator simply gives back the key.
  vi.stubGlobal('window', { KorvaI18n: { getLocale: () => 'fr', t: (key: string) => key } });
});

/**
 * Only the keys count here, so the papers are empty. There is no plain hsk4, which is why
 * `?level=4` ends at hsk4_41001.
 */
const papers = { hsk1: {}, hsk1_full: {}, hsk4_41001: {} } as unknown as Record<string, ExamPaperRecord>;

// The two functions differ on an empty address: the key falls back to level 1, while a missing
// level doesn't count as open.
test('the address names a paper, and this edition opens those of HSK 1', () => {
  // The odd rows guard the parsing: an escaped underscore is decoded, `xpaper` isn't taken for
  // `paper`, an empty `paper` counts as none, and a broken escape gives the default key instead of
  // throwing.
  for (const [query, key, open] of [
    ['', 'hsk1', false],
    ['?kind=hsk&level=1', 'hsk1', true],
    ['?level=4', 'hsk4_41001', false],
    ['?kind=bct&level=1', 'bct_1', false],
    ['?paper=hsk1_full', 'hsk1_full', true],
    ['?x=1&paper=hsk1%5Ffull', 'hsk1_full', true],
    ['?xpaper=hsk1_full&paper=', 'hsk1', false],
    ['?paper=%E0%A4%A', 'hsk1', false],
    ['?paper=hsk10', 'hsk10', false],
  ] as const)
    expect([query, paperKeyOf(query, papers), isOpen(query)]).toEqual([query, key, open]);

  const manifest = [{ id: 'hsk1_full', disabled: true }] as never;
  // The second key exists but is disabled by the manifest, and the third has no paper. The last is
  // a name that every plain object inherits, so a simple look-up would wrongly find it.
  expect(
    ['hsk1', 'hsk1_full', 'hsk1_none', 'constructor'].map((key) => isAvailable(key, papers, manifest)),
  ).toEqual([true, false, false, false]);
});

test('each section gets its time', () => {
  const paper = (
    total: number | undefined,
    ...sections: [key: string, questions: number, minutes?: number][]
  ) =>
    ({
      total_duration_min: total,
      sections: sections.map(([key, count, minutes]) => ({
        key,
        name: key,
        minutes,
        parts: [{ part: 1, template: '', question_ids: new Array(count).fill('q') }],
      })),
    }) as unknown as ExamPaperRecord;
  // In the third row 2400 seconds are shared among seven questions: two of them give 686, and the
  // last section gets the remaining 1028 instead of a rounded 1029, so the sum holds. In the
  // fourth the last section states 20 minutes but gets the 25 that are left of 40. Without a total
  // each section gets 1800 seconds.
  for (const [given, seconds] of [
    [paper(105, ['listening', 45], ['reading', 40], ['writing', 15]), [1800, 2400, 1500]],
    [paper(40, ['listening', 20], ['reading', 20]), [1200, 1200]],
    [paper(40, ['a', 2], ['b', 2], ['c', 3]), [686, 686, 1028]],
    [paper(40, ['listening', 20, 15], ['reading', 20, 20]), [900, 1500]],
    [paper(undefined, ['listening', 3], ['reading', 3]), [1800, 1800]],
  ] as const)
    expect(sectionTable(given).map(({ duration }) => duration)).toEqual(seconds);
  // Minutes don't roll over into hours.
  expect([65, 5400].map(clock)).toEqual(['01:05', '90:00']);
});

/**
 * Both ends of a range belong to it, so each section has twenty questions. Sections and ranges go
 * together by position.
 */
const plan: Plan = {
  sections: ['listening', 'reading'].map((key) => ({ key, name: key, icon: '', duration: 1200 })),
  ranges: [
    [0, 19],
    [20, 39],
  ],
};

test('the clock runs for the section on screen, and its end closes the section', () => {
  let sitting = begin(plan, 'exam');
  // There are three locks even though this plan has two sections, and only the first starts open.
  expect(sitting.sectionLocked).toEqual([false, true, true]);
  // The first tick takes a second from section 0, the second one from section 1. The tick after
  // going back to question 3 takes another from section 0, which leaves 1198 and 1199.
  sitting = tick(goTo(tick(sitting), plan, 20));
  sitting = closeSection(tick(goTo(sitting, plan, 3)));
  expect(sitting).toEqual({
    phase: 'transition',
    mode: 'exam',
    index: 3,
    currentSection: 0,
    sectionTimeLeft: [1198, 1199],
    sectionLocked: [true, true, true],
  });
  // The next section starts at its first question, 20; after the last section there is none to
  // open.
  const next = openNextSection(sitting, plan)!;
  expect(next).toMatchObject({ phase: 'question', index: 20, currentSection: 1 });
  expect(openNextSection(next, plan)).toBeUndefined();
});

test('each way to a question has its own rule', () => {
  const first = begin(plan, 'exam');
  const second = goTo(first, plan, 20);
  // Both have all locks shut, but here the first section has also run out of time, which bars
  // every way back. In `ended` it still has time, so only the list refuses.
  const overtime = { ...second, sectionTimeLeft: [0, 1200], sectionLocked: [true, true, true] };
  const ended = { ...second, sectionLocked: [true, true, true] };
  // Undefined means that the move is allowed. Going from the first section to question 20 is free
  // as a step, but the card and the list each refuse it with a reason of their own; in practice
  // only the list does.
  for (const [sitting, index, step, card, list] of [
    [first, 5, undefined, undefined, undefined],
    [first, 20, undefined, 'finishEarlier', 'finishThis'],
    [second, 5, undefined, undefined, undefined],
    [ended, 5, undefined, undefined, 'noWayBack'],
    [overtime, 5, 'noWayBack', 'noWayBack', 'noWayBack'],
    [begin(plan, 'practice'), 20, undefined, undefined, 'finishThis'],
  ] as const)
    expect((['step', 'card', 'list'] as const).map((way) => refusal(sitting, plan, index, way))).toEqual([
      step,
      card,
      list,
    ]);
});

test('an interrupted sitting goes on where it stood', () => {
  // Question 30 lies in the range 20 to 39, so the record agrees with its section 1.
  const saved: SavedSittingRecord = {
    paperKey: 'hsk1',
    savedAt: 9,
    startTime: 3,
    index: 30,
    answers: new Array(40).fill(null),
    currentSection: 1,
    sectionTimeLeft: [0, 700],
    sectionLocked: [true, true, true],
  };
  const { index, currentSection, sectionTimeLeft, sectionLocked } = saved;
  expect(begin(plan, 'exam', saved)).toMatchObject({ index, currentSection, sectionTimeLeft, sectionLocked });
  // The section follows from the question, and the locks of a practice don't fit an exam.
  expect(begin(plan, 'exam', { ...saved, currentSection: 0, sectionLocked: [false, false] })).toMatchObject({
    currentSection: 1,
    sectionLocked: [false, true, true],
  });

  const store = fakeStore({ [sitting('hsk1')]: saved });
  // The record has forty answers and so fits a paper of forty questions. For 39 it gives
  // undefined, and afterwards the store is empty.
  expect(savedSitting(store, 'hsk1', 40)).toEqual(saved);
  expect(savedSitting(store, 'hsk1', 39)).toBeUndefined();
  expect(store.length).toBe(0);

  // Whatever else stands in the record, its answers are kept.
  const damaged = fakeStore({
    [sitting('hsk1')]: {
      ...saved,
      index: 'x',
      currentSection: 7,
      sectionTimeLeft: 'no',
      sectionLocked: null,
    },
  });
  // Each unusable field falls back to its value in a new sitting, so the result differs from one
  // only in the phase.
  expect(begin(plan, 'exam', savedSitting(damaged, 'hsk1', 40))).toEqual({
    ...newSitting(plan),
    phase: 'question',
  });
});

test('answers travel as they are, but true and false by their letters', () => {
  const question = (id: string, mode: string) => ({ id, scoring: { mode } }) as ExamQuestionRecord;
  const modes = ['true_false', 'true_false', 'single_choice', 'ordered_match', 'single_choice', ''];
  const questions = modes.map((mode, i) => question(`q${i}`, mode));
  // The empty text at q4 counts as no answer and is left out, while false at q5 is an answer and
  // is kept. A and B turn into T and F only for true_false, so q2 keeps its A.
  expect(answerMap(questions, ['A', 'B', 'A', { L1: 'R2' }, '', false])).toEqual({
    q0: 'T',
    q1: 'F',
    q2: 'A',
    q3: { L1: 'R2' },
    q5: false,
  });
});

test('the result of the server counts, whatever the device found', () => {
  const session = { paperKey: 'hsk1', total: 40, startTime: 0 };
  const local = {
    pct: 90,
    passed: true,
    sections: { Écoute: { correct: 1, total: 2 } },
    wrongs: [],
  } as never;
  const reply = (result: object) => ({
    result_id: '9',
    result,
    paper: { paper_meta: { name: { fr: 'HSK 1' } } },
  });
  // Values sent as texts are converted: "true" passes and "3" becomes 3. The 83.4 is rounded and
  // wins over the local 90, and the total comes from the session.
  expect(
    serverResult(
      reply({ pct: 83.4, passed: 'true', sections: { listening: { correct: '3', total: 4 } } }),
      session,
      local,
    ),
  ).toMatchObject({
    paper: 'HSK 1',
    pct: 83,
    passed: true,
    total: 40,
    sections: { listening: { correct: 3, total: 4 } },
    serverId: '9',
  });
  // A missing percentage and missing sections are taken from the device, but a `passed` of 1
  // doesn't count as true, and the local pass doesn't replace it.
  expect(serverResult(reply({ passed: 1 }), session, local)).toMatchObject({
    pct: 90,
    passed: false,
    sections: { Écoute: { correct: 1, total: 2 } },
  });
  // With neither a grade nor a local result, the paper is named by its key in capitals and the
  // figures are 0.
  expect(serverResult({ result_id: 1 }, session, undefined)).toMatchObject({
    paper: 'HSK1',
    durationSec: 0,
    pct: 0,
  });
});
