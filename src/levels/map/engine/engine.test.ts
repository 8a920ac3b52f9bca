/*
 * Tests drawing, judging and the words said after a wrong answer, without rendering anything.
 * Drawing runs on the real villages through an injected `data`; judging uses small made-up items
 * handed straight to `kindOf` or to the engine.
 */
import { expect, test } from 'vitest';
import { levelData } from '../at-build/level-data';
import { checkedVillages } from '../at-build/village';
import type { LevelMapItemRecord } from '../level-data';
import { levelEngine } from './engine';
import type { Held } from './kind';
import { kindOf } from './kinds';

const bank = Object.fromEntries(checkedVillages().villages.map(({ v, bank }) => [v, bank]));
const engine = levelEngine({ data: () => levelData(bank) });

test('draws every question once before any comes again', () => {
  const drawn = engine.draw(0, 100);
  expect(drawn).toHaveLength(100);
  // One round of the shuffled pool must end before the next begins, so the first 64 of the 100
  // have to differ.
  expect(new Set(drawn.slice(0, 64)).size).toBe(64);
  expect(new Set(engine.draw(0, 8, ['sort']))).toEqual(new Set(bank[0]!.sort));
  // No types, a count of zero and a village without questions each give an empty list; with an
  // empty pool the drawing loop must stop at once.
  expect([engine.draw(0, 5, []), engine.draw(0, 0), engine.draw(11, 5)]).toEqual([[], [], []]);
});

const ex = { word: '', trans: '', def: '', tip: '' };
/**
 * The cast lets each case give just the fields that its judgement reads, and even a type that
 * doesn't exist.
 */
const item = (type: string, own: object) => ({ type, cat: '', ex, ...own }) as LevelMapItemRecord;
/**
 * Blanks and capitals are dropped before comparing, so " Nǚ'ÉR " meets `answer` and "nv er" meets
 * "nver" in `alt`. "nüer" fails here because the judge adds no spellings of its own; `readable` in
 * the bank does that.
 */
const written = { answer: "nǚ'ér", alt: ['nver', '女儿'], speak: '女儿', hint: '' };
const tokens = [
  { t: '我', ok: true },
  { t: '友', ok: false },
];

// The null cases matter most beside answers such as 0 and false: nothing held must not pass for
// either. The last case holds the same place as `ans` and is still wrong, as its type is unknown.
test.each<[item: LevelMapItemRecord, held: Held | null, right: boolean]>([
  [item('single', { ans: 0 }), 0, true],
  [item('read', { ans: 0 }), null, false],
  [item('multi', { ans: [0, 3] }), [3, 0], true],
  [item('multi', { ans: [0, 3] }), [0], false],
  [item('dictation', written), " Nǚ'ÉR ", true],
  [item('dictation', written), 'nv er', true],
  [item('dictation', written), '女儿', true],
  [item('dictation', written), 'nüer', false],
  [item('dictation', written), '  ', false],
  [item('sort', { answer: ['我', '爱', '你'] }), ['我爱', '你'], true],
  [item('sort', { answer: ['我', '爱', '你'] }), [], false],
  [item('findErr', { tokens, ans: 1 }), 1, true],
  [item('illSent', { valid: false }), false, true],
  [item('illSent', { valid: true }), null, false],
  [item('riddle', { ans: 0, opts: [] }), 0, false],
])('judges %j, answered %j: %s', (item, held, right) => {
  expect(kindOf(item).isRight(held, item)).toBe(right);
});

// Nothing has been rendered, so the engine holds null and judges each item wrong, which brings out
// the `wrong` text.
test('says what would have been right', () => {
  const said = (one: LevelMapItemRecord) => engine.judge(one).detail;
  expect(said(item('findErr', { tokens, ans: 1 }))).toBe('错误在「友」');
  // Place 5 lies beyond the two tokens, so the question mark stands in.
  expect(said(item('findErr', { tokens, ans: 5 }))).toBe('错误在「?」');
  expect(said(item('dictation', written))).toBe("标准答案：nǚ'ér");
  expect(said(item('riddle', {}))).toBe('未知题型');
  expect(engine.typeName('riddle')).toEqual({ key: 'riddle', name: 'riddle', icon: '📌' });
});
