/*
 * Checks the rules of guided reading: cutting texts, opening stages, moving on, reviewing, keeping
 * scores and choosing the next control. Most tests describe a state to guide() as lists of best
 * scores, call a rule on it and compare the partial change that comes back; the rule leaves the
 * guide itself alone, so a following state is written out by hand. The figures rest on a pass mark
 * that lets 70 through and stops 69, so moving READ_PASS means moving them too.
 */
import { expect, test } from 'vitest';
import type { GuideScore } from '../../progress';
import type { Guide, ReadingItem } from '../contract';
import { controls, nextControl } from './controls';
import {
  canStage,
  firstOpen,
  freshGuide,
  globalGuideScore,
  graded,
  guidePhrases,
  guideWholeItem,
  journalEntry,
  moved,
  purgeReviewPass,
  selfRated,
  stagePassed,
  startReview,
  unjudged,
} from './rules';
import { scenesOf, sceneUnits } from './units';

const unit = (text: string): ReadingItem => ({ text, py: '', fr: '', speaker: '', role: 0 });
const texts = (items: ReadingItem[]) => items.map(({ text }) => text);

/** Three lines of one phrase each, with the best scores so far by stage. */
function guide(
  bests: Partial<Record<Guide['stage'], (number | undefined)[]>>,
  more: Partial<Guide> = {},
): Guide {
  // Each block is a single sentence, so phrases and blocks have the same three indices.
  const blocks = ['你好！', '我叫小月。', '再见！'].map(unit);
  // An undefined entry makes no record at all, which differs from a score of 0. The keys must have
  // the form that guideKey builds, such as "phrase:2".
  const scores = Object.fromEntries(
    Object.entries(bests).flatMap(([stage, all]) =>
      all.flatMap((pct, i) => (pct === undefined ? [] : [[`${stage}:${i}`, { pct }]])),
    ),
  );
  const whole = guideWholeItem(blocks, false);
  // The extras come last and replace whole fields: passing scores there drops those made from the
  // lists. The index is set because a fresh guide starts at -1, where there is no item.
  return {
    ...freshGuide(),
    mode: 'read',
    scope: 'texte',
    idx: 0,
    blocks,
    phrases: guidePhrases(blocks),
    whole,
    scores,
    ...more,
  };
}

test('a text is cut into phrases at the ends of its sentences alone', () => {
  const cut = (text: string) => texts(guidePhrases([unit(text)]));
  expect(cut('今天很好！我们走吧。你呢？')).toEqual(['今天很好！', '我们走吧。', '你呢？']);
  expect(cut('好，走吧。')).toEqual(['好，走吧。']);
  // A second end mark in a row can't begin a phrase, so it is dropped.
  expect(cut('好！？走。')).toEqual(['好！', '走。']);
  // With nothing but end marks the pattern finds no match, and the result is an empty list.
  expect(cut('！？')).toEqual([]);
  expect(guideWholeItem([unit('好。'), unit('走。')], true)).toMatchObject({
    text: '好。 走。',
    speaker: 'Chanson',
    songT: 0,
  });
});

test('scenes come in the order of their keys, and speakers in that of their first words', () => {
  const scene = (...speakers: (string | undefined)[]) => ({
    turns: speakers.map((speaker) => ({ speaker, zh: '好' })),
  });
  // The keys are given in reverse, so that keeping the order of insertion would fail.
  const scenes = scenesOf({ s2: scene('大明', undefined), s1: scene('旁白', '小月', '大明 ') });
  // Numbering goes on from 3, as it does after three paragraphs of a story, so the five turns
  // become read-line-3 to read-line-7.
  const units = sceneUnits(scenes, 3, () => '').flat();
  expect(units.map(({ el, role }) => `${el} ${role}`)).toEqual([
    'read-line-3 0',
    'read-line-4 1',
    'read-line-5 1',
    'read-line-6 2',
    'read-line-7 0',
  ]);
  // A dialogue that holds its turns directly, without keyed scenes, counts as one scene.
  expect(scenesOf(scene('大明'))).toHaveLength(1);
});

test('each stage opens the next, and what is passed stays open', () => {
  const open = (one: Guide) =>
    (['phrase', 'block', 'whole'] as const).filter((stage) => canStage(one, stage)).length;
  expect(open(guide({}))).toBe(1);
  expect(open(guide({ phrase: [70, 85, 69] }))).toBe(1);
  expect(open(guide({ phrase: [70, 85, 90] }))).toBe(2);
  // Passed blocks stay open although no phrase was ever scored, and they open the whole text in
  // turn.
  expect(open(guide({ block: [70, 70, 70] }))).toBe(3);
  // A stage without items isn't passed; otherwise an empty guide would open everything.
  expect(stagePassed({ ...freshGuide() }, 'phrase')).toBe(false);
  expect(firstOpen(guide({ phrase: [70, 85, 40] }), 'phrase')).toBe(2);
  expect(globalGuideScore(guide({ block: [60, 90] }))).toBeUndefined();
  // The unscored third block is left out: 60 and 90 average 75, and with 86 for the whole that
  // gives 80.5, rounded to 81.
  expect(globalGuideScore(guide({ block: [60, 90], whole: [86] }))).toBe(81);
});

test('only what is passed leads on', () => {
  expect(moved(guide({ phrase: [60] }), 1)).toBe('unpassed');
  expect(moved(guide({ phrase: [70] }), 1)).toEqual({ idx: 1 });
  // Going back needs no pass; there is just nothing before the first item.
  expect(moved(guide({}), -1)).toBeUndefined();
  expect(moved(guide({ phrase: [70, 70, 70] }, { idx: 2 }), 1)).toBeUndefined();
});

test('a review goes through the weak items until all are passed', () => {
  const weak = guide({ phrase: [40, 60, 55] });
  expect(startReview(weak)).toEqual({ idx: 0, review: { order: [0, 1, 2], pos: 0 } });
  const at = { idx: 1, review: { order: [0, 1, 2], pos: 1 } };
  expect(purgeReviewPass({ ...weak, ...at })).toBeUndefined();
  // Item 1 leaves the order and position 1 now holds item 2, so the learner moves on without a
  // step.
  expect(purgeReviewPass(guide({ phrase: [40, 90, 55] }, at))).toEqual({
    idx: 2,
    review: { order: [0, 2], pos: 1 },
  });
  const last = { idx: 2, review: { order: [0, 2], pos: 1 } };
  // The passed item was the last in the order, so the position is drawn back from 1 to 0 and the
  // review returns to item 0.
  expect(purgeReviewPass(guide({ phrase: [40, 90, 80] }, last))).toEqual({
    idx: 0,
    review: { order: [0], pos: 0 },
  });
  const only = { idx: 0, review: { order: [0], pos: 0 } };
  expect(purgeReviewPass(guide({ phrase: [90] }, only))).toEqual({ review: undefined });
});

test('a best score outlasts worse attempts and every trouble with the microphone', () => {
  let record: GuideScore = graded(undefined, '你好吗', '你好吗', 1);
  record = graded(record, '你好吗', '你', 2);
  expect(record).toMatchObject({ pct: 100, last: 33, tries: 2 });
  record = unjudged(record, 'error');
  expect(record).toMatchObject({ pct: 100, status: 'error', tries: 2 });
  record = unjudged(record, 'recorded');
  // A recording counts as a try, the microphone error before it didn't. The self-rating that
  // follows judges this same try and so adds none.
  expect(record.tries).toBe(3);
  record = selfRated(record, 40, 3);
  expect(record).toMatchObject({ pct: 100, last: 40, self: true, tries: 3 });
  // Falls through to the marks only when the status is gone, so one check covers both.
  expect(record.status ?? record.marks).toBeUndefined();
  // Two graded attempts and one self-rating; unjudged adds nothing to the history.
  expect(record.history).toHaveLength(3);
  const journal = {
    at: 5,
    scores: { 'block:0': record, 'block:1': { pct: 60 }, 'block:2': { status: 'error' as const } },
  };
  expect([0, 1, 2, 3].map((i) => journalEntry(journal, i).state)).toEqual(['done', 'weak', 'tried', 'new']);
});

test('one thing to do comes after the other', () => {
  const heard = new Set(['phrase:0', 'block:0']);
  const next = (bests: Parameters<typeof guide>[0], more: Partial<Guide>) => {
    const now = guide(bests, { heard, ...more });
    const does = nextControl(now);
    // Whatever is proposed must also be usable: no control for it may be off or waiting.
    expect(
      controls(now).find((control) => control.does === does && (control.off || control.waits)),
    ).toBeUndefined();
    return does;
  };
  expect(next({}, { phase: 'discover' })).toBe('play');
  expect(next({}, { phase: 'listen' })).toBe('to-recall');
  expect(next({}, { phase: 'recall' })).toBe('to-repeat');
  expect(next({}, { phase: 'repeat' })).toBe('mic');
  // An earlier try lets the learner speak straight after listening, without recalling again.
  expect(next({ phrase: [40] }, { phase: 'listen' })).toBe('mic');
  expect(next({}, { phase: 'repeat', scores: { 'phrase:0': { status: 'error' } } })).toBe('self-rate');
  expect(next({ phrase: [90] }, { phase: 'validate' })).toBe('next');
  expect(next({ phrase: [90, 90, 90] }, { phase: 'validate', idx: 2 })).toBe('stage-next');
  expect(next({ whole: [90] }, { phase: 'validate', stage: 'whole' })).toBe('finish');
  const memory = { mode: 'mem', stage: 'block' } as const;
  expect(next({}, { ...memory, phase: 'listen' })).toBe('self-rate');
  expect(next({ block: [40] }, { ...memory, phase: 'repeat' })).toBe('play');
  expect(next({ block: [90] }, { ...memory, phase: 'validate' })).toBe('mem-next');
});
