/** Where everything stands in the drawing of a map, in units that are pixels at its natural size. */
import type { Branch, Leaf, SubBranch } from './tree';

const row = 36;
const gaps = { subs: 12, branches: 28 };
const column = { leaves: 12, most: 2 };

/** The centres of root, branches and sub-branches, where the leaves begin, and how far apart their columns are. */
const layouts = {
  standard: { root: 96, radius: 46, branch: 246, sub: 366, leaves: 452, column: 186 },
  compact: { root: 78, radius: 40, branch: 218, sub: 336, leaves: 420, column: 172 },
  narrow: { root: 56, radius: 34, branch: 186, sub: 292, leaves: 362, column: 150 },
};
export type Layout = (typeof layouts)['standard'];

/** Below this width of its host a map becomes a list, below the second one it is drawn as tight as it gets. */
export const listBelow = 720;
const narrowBelow = 760;

/** How wide a text will be; Chinese characters are as wide as they are high. */
export function textWidth(text: string, size: number): number {
  const wide = text.replace(/[^\u2e81-\uffff]/g, '').length;
  return (1.02 * wide + 0.6 * (text.length - wide)) * size;
}

export type PlannedLeaf = Leaf & { x: number; y: number; width: number; height: number };
export type PlannedSub = Omit<SubBranch, 'leaves'> & {
  y: number;
  width: number;
  /** Each column of leaves has a bracket before it. */
  columns: { bracket: number; leaves: PlannedLeaf[] }[];
};
export type PlannedBranch = Omit<Branch, 'subs'> & {
  name: string;
  y: number;
  width: number;
  subs: PlannedSub[];
};
export type Plan = { width: number; height: number; at: Layout; compact: boolean; branches: PlannedBranch[] };

const sum = (numbers: number[]) => numbers.reduce((a, b) => a + b, 0);
const stacked = (heights: number[], gap: number) => sum(heights) + gap * (heights.length - 1);

const columnsOf = ({ leaves }: SubBranch) => Math.min(column.most, Math.ceil(leaves.length / column.leaves));
const perColumn = (sub: SubBranch) => Math.ceil(sub.leaves.length / columnsOf(sub));
const rowsOf = (sub: SubBranch) => perColumn(sub) + (sub.more > 0 ? 1 : 0);
const heightOf = ({ subs }: Branch) =>
  stacked(
    subs.map((sub) => rowsOf(sub) * row),
    gaps.subs,
  );

/** What the widest leaf needs beside the place where the last column begins. */
const reserve = ({ text, sub = '' }: Leaf) =>
  Math.max(58, textWidth(text, 12) + 26, sub ? textWidth(sub, 10) + 30 : 0);

function planSub(sub: SubBranch, top: number, at: Layout): PlannedSub {
  const middle = top + (rowsOf(sub) * row) / 2;
  const first = middle - ((rowsOf(sub) - 1) * row) / 2;
  const length = perColumn(sub);
  return {
    ...sub,
    y: middle,
    width: Math.max(76, textWidth(sub.label, 11) + 26),
    columns: Array.from({ length: columnsOf(sub) }, (_, i) => ({
      bracket: at.leaves - (sub.label ? 16 : 22) + i * at.column,
      leaves: sub.leaves.slice(i * length, (i + 1) * length).map((leaf, k) => ({
        ...leaf,
        x: at.leaves + i * at.column,
        y: first + k * row,
        width: Math.max(112, textWidth(leaf.text, 12) + 28, leaf.sub ? textWidth(leaf.sub, 10) + 34 : 0),
        height: leaf.sub ? 34 : 28,
      })),
    })),
  };
}

function planBranch(branch: Branch, top: number, at: Layout): PlannedBranch {
  const name = branch.ic ? `${branch.ic} ${branch.label}` : branch.label;
  let y = top;
  return {
    ...branch,
    name,
    y: top + heightOf(branch) / 2,
    width: Math.max(96, textWidth(name, 13) + 34),
    subs: branch.subs.map((sub) => {
      const planned = planSub(sub, y, at);
      y += rowsOf(sub) * row + gaps.subs;
      return planned;
    }),
  };
}

/** `host` is the width there is, 0 when it isn't known. */
export function planOf(branches: Branch[], host: number, hasSense = false): Plan {
  const subs = branches.flatMap((branch) => branch.subs);
  const wide = subs.some((sub) => columnsOf(sub) > 1);
  const narrow = host > 0 && host < narrowBelow;
  const compact = narrow || wide || branches.length >= 4;
  const at = layouts[narrow ? 'narrow' : compact ? 'compact' : 'standard'];

  const total = stacked(branches.map(heightOf), gaps.branches);
  const height = Math.max(420, total + 80) + (hasSense ? 36 : 0);
  const widest = Math.max(...subs.flatMap(({ leaves }) => leaves.map(reserve)));
  let top = (height - total) / 2;
  return {
    width: Math.round(at.leaves + (wide ? at.column : 0) + widest + 30),
    height,
    at,
    compact,
    branches: branches.map((branch) => {
      const planned = planBranch(branch, top, at);
      top += heightOf(branch) + gaps.branches;
      return planned;
    }),
  };
}

/** How the root is written in its disc. */
export function rootText(root: string, compact: boolean): { text: string; size: number } {
  const size = root.length <= 2 ? 40 : root.length <= 3 ? 28 : root.length <= 6 ? 20 : 15;
  return {
    text: root.length > 8 ? `${root.slice(0, 8)}…` : root,
    size: compact ? Math.min(34, size) : size,
  };
}
