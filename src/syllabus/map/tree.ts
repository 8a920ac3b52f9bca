/** What a map shows once everything empty has been left out. */
import type { MindMapBranch, MindMapLeaf } from './options';

export type Leaf = { text: string; sub?: string; href?: string };
export type SubBranch = { label: string; leaves: Leaf[]; more: number };
export type Branch = Pick<MindMapBranch, 'label' | 'ic' | 'color' | 'hint'> & {
  soft: string;
  subs: SubBranch[];
};

/**
 * Strings become objects first, so one filter serves both forms. A kept text isn't trimmed.
 */
const leavesOf = (leaves: MindMapLeaf[] = []): Leaf[] =>
  leaves.map((leaf) => (typeof leaf === 'string' ? { text: leaf } : leaf)).filter(({ text }) => text?.trim());

/**
 * Empty things are dropped from the inside out: leaves, sub-branches, then branches. `planOf`
 * depends on it, as `perColumn` would divide by zero columns for a sub-branch without leaves;
 * `more` alone doesn't keep one.
 */
export function treeOf(branches: MindMapBranch[] = []): Branch[] {
  return branches
    .map(({ children, items, soft = '#f4f9f8', ...branch }) => ({
      ...branch,
      soft,
      subs: (children?.length ? children : [{ leaves: items ?? [] }])
        .map(({ label, hint, leaves, more = 0 }) => ({
          label: label ? [label, hint].filter(Boolean).join(' · ') : '',
          leaves: leavesOf(leaves),
          more,
        }))
        .filter((sub) => sub.leaves.length),
    }))
    .filter(({ subs }) => subs.length);
}
