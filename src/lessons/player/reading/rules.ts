/** Reading aloud and learning by heart, item by item: what is passed, what comes next, and what is kept of it. */
import type { GuideJournal, GuideScore } from '../../progress';
import type { Guide, ReadingItem } from '../contract';
import { READ_PASS } from '../rules';
import { guideMarks, guideScore } from './said';

export type Stage = Guide['stage'];
export const stages: readonly Stage[] = ['phrase', 'block', 'whole'];

export const freshGuide = (): Guide => ({
  mode: undefined,
  scope: undefined,
  stage: 'phrase',
  phase: 'discover',
  idx: -1,
  hint: 0,
  flip: 'zh',
  slow: false,
  scores: {},
  blocks: [],
  phrases: [],
  whole: undefined,
  review: undefined,
  heard: new Set(),
  recs: new Map(),
  recording: false,
});

// What there is to read.

export const guidePhrases = (blocks: ReadingItem[]): ReadingItem[] =>
  blocks.flatMap((block) =>
    (block.text.match(/[^。！？!?；;]+[。！？!?；;]?/g) ?? [])
      .map((phrase) => phrase.trim())
      .filter(Boolean)
      .map((text) => ({ ...block, text, file: undefined, btn: undefined })),
  );

export function guideWholeItem(blocks: ReadingItem[], isSong: boolean): ReadingItem {
  const all = (part: 'text' | 'py' | 'fr') =>
    blocks
      .map((block) => block[part])
      .filter(Boolean)
      .join(' ');
  const who = isSong ? { speaker: 'Chanson', songT: 0 } : { speaker: '旁白' };
  return { text: all('text'), py: all('py'), fr: all('fr'), role: 0, ...who };
}

function stageItems({ phrases, blocks, whole }: Guide, stage: Stage): ReadingItem[] {
  if (stage === 'whole') return whole ? [whole] : [];
  return stage === 'phrase' ? phrases : blocks;
}
export const guideItems = (guide: Guide): ReadingItem[] => stageItems(guide, guide.stage);
export const guideItem = (guide: Guide): ReadingItem | undefined => guideItems(guide)[guide.idx];
export const guideKey = ({ stage, idx }: Guide): string => `${stage}:${idx}`;
export const guideRecord = (guide: Guide): GuideScore | undefined => guide.scores[guideKey(guide)];

// What is passed.

export const isPass = (pct: number | undefined): boolean => pct !== undefined && pct >= READ_PASS;
const bests = (guide: Guide, stage: Stage) =>
  stageItems(guide, stage).map((_, i) => guide.scores[`${stage}:${i}`]?.pct);

export const currentPassed = (guide: Guide): boolean => isPass(guideRecord(guide)?.pct);

export function stagePassed(guide: Guide, stage: Stage): boolean {
  const all = bests(guide, stage);
  return all.length > 0 && all.every(isPass);
}

export const guideNextStage = (stage: Stage): Stage | undefined => stages[stages.indexOf(stage) + 1];

/** Each stage opens the next one. What is passed stays open, whichever way it was passed. */
export function canStage(guide: Guide, stage: Stage): boolean {
  const before = stages[stages.indexOf(stage) - 1];
  return !before || stagePassed(guide, before) || stagePassed(guide, stage);
}

function stageAverage(guide: Guide, stage: Stage): number | undefined {
  const scored = bests(guide, stage).filter((pct) => pct !== undefined);
  return scored.length ? Math.round(scored.reduce((sum, pct) => sum + pct, 0) / scored.length) : undefined;
}

/** Half the blocks, half the whole text. */
export function globalGuideScore(guide: Guide): number | undefined {
  const [blocks, whole] = [stageAverage(guide, 'block'), stageAverage(guide, 'whole')];
  return blocks === undefined || whole === undefined ? undefined : Math.round((blocks + whole) / 2);
}

export const weakIndices = (guide: Guide, stage: Stage): number[] =>
  bests(guide, stage).flatMap((pct, i) => (pct === undefined || isPass(pct) ? [] : [i]));

/** The first item that is still to pass, else the first one. */
export const firstOpen = (guide: Guide, stage: Stage): number =>
  Math.max(
    0,
    bests(guide, stage).findIndex((pct) => !isPass(pct)),
  );

// Whether the learner may speak.

export const guideHeard = (guide: Guide): boolean => guide.heard.has(guideKey(guide));

/** Who has tried an item before needn't recall it again after each time of listening. */
export const guideProduceReady = (guide: Guide): boolean =>
  guide.phase === 'repeat' || guide.phase === 'validate' || !!guideRecord(guide);

// Moving on.

/** The item's place among those that the learner goes through: the whole stage, or those under review. */
export const place = (guide: Guide): { at: number; of: number } =>
  guide.review
    ? { at: guide.review.pos, of: guide.review.order.length }
    : { at: guide.idx, of: guideItems(guide).length };

/** Where a step leads; "unpassed" when the item must be passed first, nothing when there is nothing there. */
export function moved(guide: Guide, direction: 1 | -1): Partial<Guide> | 'unpassed' | undefined {
  const { at, of } = place(guide);
  const next = at + direction;
  if (next < 0 || next >= of) return undefined;
  if (direction > 0 && !currentPassed(guide)) return 'unpassed';
  const { review } = guide;
  return review ? { idx: review.order[next]!, review: { ...review, pos: next } } : { idx: next };
}

export function startReview(guide: Guide): Partial<Guide> | undefined {
  const order = weakIndices(guide, guide.stage);
  return order.length ? { idx: order[0]!, review: { order, pos: 0 } } : undefined;
}

/** What becomes of a review once its item is passed; nothing while it isn't. */
export function purgeReviewPass(guide: Guide): Partial<Guide> | undefined {
  const { review, idx } = guide;
  if (!review?.order.includes(idx) || !currentPassed(guide)) return undefined;
  const order = review.order.filter((one) => one !== idx);
  if (!order.length) return { review: undefined };
  const pos = Math.min(review.order.indexOf(idx), order.length - 1);
  return { idx: order[pos]!, review: { order, pos } };
}

// What is kept of an attempt. A best score stays, whatever comes after it.

const better = (before: number | undefined, now: number) => Math.max(before ?? 0, now);

/** An attempt that a recogniser has heard. */
export function graded(before: GuideScore = {}, expected: string, said: string, at = Date.now()): GuideScore {
  const pct = guideScore(expected, said);
  const tries = (before.tries ?? 0) + 1;
  const history = [...(before.history ?? []), { pct, at }];
  if (pct === undefined) return { ...before, status: 'no-asr', said, tries, history };
  return {
    pct: better(before.pct, pct),
    last: pct,
    said,
    marks: guideMarks(expected, said),
    tries,
    history,
  };
}

/** How well the learner thinks it went. */
export function selfRated(before: GuideScore = {}, value: number, at = Date.now()): GuideScore {
  const { pct, said = '', tries, history = [] } = before;
  return {
    pct: better(pct, value),
    last: value,
    said,
    tries,
    self: true,
    history: [...history, { pct: value, at }],
  };
}

/** An attempt that nobody could judge. */
export const unjudged = (before: GuideScore = {}, status: NonNullable<GuideScore['status']>): GuideScore => ({
  ...before,
  status,
  tries: (before.tries ?? 0) + (status === 'recorded' ? 1 : 0),
});

// The journal.

export type JournalEntry = GuideScore & { state: 'new' | 'tried' | 'done' | 'weak'; at?: number };

export function journalEntry(journal: GuideJournal | undefined, index: number): JournalEntry {
  const record = journal?.scores[`block:${index}`];
  if (!journal || !record) return { state: 'new' };
  const state = record.pct === undefined ? 'tried' : isPass(record.pct) ? 'done' : 'weak';
  return { ...record, state, at: journal.at };
}
