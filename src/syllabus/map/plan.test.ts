/*
 * Checks the cleaning that `treeOf` does and the geometry that `planOf` works out from its result,
 * without rendering anything. Small helpers build raw branches from mere counts and send them
 * through both functions in the order that drawing a map uses. The expected numbers are spelled
 * out as sums of places, rows and gaps, so a change to the layouts or to the row height has to be
 * followed here.
 */
import { describe, expect, it } from 'vitest';
import type { MindMapBranch } from './options';
import { planOf, rootText, textWidth } from './plan';
import { treeOf } from './tree';

const leaves = (count: number) => Array.from({ length: count }, () => '字');
/**
 * Each number makes one sub-branch with that many leaves. Called without numbers it gives empty
 * `children`, a base to which a case adds its own `children` or `items`.
 */
const branch = (...subs: number[]): MindMapBranch => ({
  label: 'Mots',
  color: '#000',
  children: subs.map((count) => ({ label: 'HSK 1', leaves: leaves(count) })),
});
const plan = (branches: MindMapBranch[], host = 1000, hasSense = false) =>
  planOf(treeOf(branches), host, hasSense);

it('leaves out what is empty, and gives a flat branch one sub-branch without a label', () => {
  // An empty `children` counts as none, so the first branch falls back on its `items`. The hint
  // '0' survives because it is a string that isn't empty.
  const tree = treeOf([
    { label: 'flat', color: '#111', children: [], items: ['好', ' ', { text: '你', sub: 'nǐ' }] },
    { label: 'blank', color: '#222', items: ['', '  '] },
    { label: 'hollow', color: '#333', children: [{ label: 'a', leaves: [] }] },
    { label: 'counted', color: '#444', children: [{ label: 'a', hint: '0', leaves: ['好'], more: 5 }] },
  ]);
  expect(tree.map(({ label, soft, subs }) => [label, soft, subs])).toEqual([
    ['flat', '#f4f9f8', [{ label: '', leaves: [{ text: '好' }, { text: '你', sub: 'nǐ' }], more: 0 }]],
    ['counted', '#f4f9f8', [{ label: 'a · 0', leaves: [{ text: '好' }], more: 5 }]],
  ]);
});

describe('a drawing', () => {
  // One leaf needs 36 + 80 = 116, so the least height of 420 holds; twelve need 512. The
  // thirteenth opens a second column, which brings the compact layout and adds 172 to the width.
  it.each([
    // leaves, columns, layout (by the place of its root), width, height
    [1, [1], 96, 452 + 58 + 30, 420],
    [12, [12], 96, 452 + 58 + 30, 12 * 36 + 80],
    [13, [7, 6], 78, 420 + 172 + 58 + 30, 420],
    [30, [15, 15], 78, 420 + 172 + 58 + 30, 15 * 36 + 80],
  ])('sets %i leaves in columns of %j', (count, columns, root, width, height) => {
    const made = plan([branch(count)]);
    expect(made.branches[0]!.subs[0]!.columns.map(({ leaves }) => leaves.length)).toEqual(columns);
    expect([made.at.root, made.width, made.height]).toEqual([root, width, height]);
  });

  it.each([
    ['four branches', Array.from({ length: 4 }, () => branch(1)), 1000, 78],
    ['three branches', Array.from({ length: 3 }, () => branch(1)), 1000, 96],
    ['a narrow host', [branch(1)], 740, 56],
    ['a host of unknown width', [branch(1)], 0, 96],
  ])('finds its layout: %s', (_, branches, host, root) => {
    expect(plan(branches, host).at.root).toBe(root);
  });

  it('sets everything around the middle of what belongs to it', () => {
    const { branches, height } = plan([branch(2, 1), branch(1)], 1000, true);
    // 3 rows with a gap, a gap, 1 row: 184 high, in 420 and 36 for the meaning.
    expect(height).toBe(456);
    // The stack begins at (456 - 184) / 2 = 136. The first branch is 120 high, and after a gap of
    // 28 the second has its middle half a row further down.
    expect(branches.map(({ y }) => y)).toEqual([136 + 60, 136 + 120 + 28 + 18]);
    expect(branches[0]!.subs.map(({ y }) => y)).toEqual([136 + 36, 136 + 72 + 12 + 18]);
    expect(branches[0]!.subs[0]!.columns[0]!.leaves.map(({ y }) => y)).toEqual([154, 190]);
  });

  it('keeps a row free for the number of leaves that were left out', () => {
    const more = { ...branch(), children: [{ leaves: leaves(12), more: 5 }] };
    // Twelve leaves and the free row make 468 units, which start at 40. The last leaf is centred
    // 11.5 rows below that.
    const { branches, height } = plan([more]);
    expect(height).toBe(13 * 36 + 80);
    expect(branches[0]!.subs[0]!.columns[0]!.leaves.at(-1)!.y).toBe(40 + 11.5 * 36);
  });

  it('makes room for long texts, Chinese ones wider than others', () => {
    expect([textWidth('你好', 10), textWidth('nǐhǎo', 10)]).toEqual([20.4, 30]);
    // Fifty letters at size 10 measure 300; the reserve adds 30 to that and the box itself 34.
    const made = plan([{ ...branch(), items: [{ text: '好', sub: 'x'.repeat(50) }] }]);
    expect(made.width).toBe(452 + 330 + 30);
    expect(made.branches[0]!.subs[0]!.columns[0]!.leaves[0]!.width).toBe(334);
  });
});

// The compact limit of 34 touches only roots of one or two characters. The size goes by the full
// length, before the text is cut to eight.
it.each([
  ['朋友', false, '朋友', 40],
  ['朋友', true, '朋友', 34],
  ['男朋友', false, '男朋友', 28],
  ['一二三四五', false, '一二三四五', 20],
  ['一二三四五六七八九', false, '一二三四五六七八…', 15],
])('writes the root %s (compact: %s) as %s at %i', (root, compact, text, size) => {
  expect(rootText(root, compact)).toEqual({ text, size });
});
