/** The mind map of a point: the forms and examples of its category, their levels, and the points beside it. */
import { number, say } from '../language';
import { levelLabel } from '../levels';
import { pointHref } from '../links';
import type { MindMapBranch, MindMapLeaf, MindMapOptions, MindMapSubBranch } from '../map/options';
import { examplesOf, type Found, labelOf, type Point } from './rules';

const teal = { color: '#0d9488', soft: '#e9fbf7' };
const cyan = { color: '#0891b2', soft: '#e6f7fb' };
const indigo = { color: '#4f46e5', soft: '#eeefff' };
const amber = { color: '#d97706', soft: '#fdf6e7' };
const grey = { color: '#94a3b8', soft: '#f1f5f9' };

/**
 * The most leaves a sub-branch of examples or of a level gets; 26 fill two columns of 13 in the
 * drawing.
 */
const shown = 26;

/**
 * Groups come in the order in which their keys first appear, and points keep their order within
 * them. `keyOf` is called twice for a point, so it has to give the same key both times.
 */
function groupBy(points: Point[], keyOf: (point: Point) => string): [key: string, points: Point[]][] {
  const groups = new Map<string, Point[]>();
  for (const point of points) groups.set(keyOf(point), [...(groups.get(keyOf(point)) ?? []), point]);
  return [...groups];
}

const linkTo = ({ lv, i }: Point) => pointHref(lv, i);

/** Each different example once, linked to the point that has it first. */
function exampleLeaves(points: Point[]): MindMapLeaf[] {
  // The first point to have an example keeps it, so the order of `points` decides where the link
  // leads.
  const found = new Map<string, Point>();
  for (const point of points)
    for (const example of examplesOf(point)) if (!found.has(example)) found.set(example, point);
  return [...found].map(([text, point]) => ({ text, href: linkTo(point) }));
}

/**
 * A name with 缀 and either 前 or 后 is shown as a sum: 前缀 gives "前缀—" + root = word, while 后缀 has
 * its dash in front. Any other point is set beside its level and its category, provided that its
 * text yields an example.
 */
function pictureOf(point: Point): MindMapOptions['picture'] {
  const { name, cat, lv } = point;
  const title = say('syllabus.common.mapPicTitle');
  const [example] = examplesOf(point);
  if (/[前后]/.test(name) && name.includes('缀')) {
    const isPrefix = name.includes('前');
    return {
      title,
      aria: `${title} · ${name}`,
      caption:
        say(isPrefix ? 'syllabus.point.mapPicCap' : 'syllabus.point.mapPicCapEnd') +
        (example ? `  ${example}` : ''),
      blocks: [
        { text: isPrefix ? `${name}—` : `—${name}`, ...teal, op: '+' },
        { text: say('syllabus.point.mapPicRoot'), ...grey, op: '=' },
        { text: say('syllabus.point.mapPicWord'), ...indigo },
      ],
    };
  }
  if (!example) return undefined;
  return {
    title,
    aria: `${title} · ${labelOf(point)}`,
    caption: say('syllabus.point.mapPicCapGeneric'),
    blocks: [
      { text: labelOf(point), ...teal },
      { text: levelLabel(lv), ...indigo },
      { text: cat || '—', ...amber },
    ],
  };
}

export function pointMap({ point, sameCat, before, after }: Found): MindMapOptions {
  // `collect` leaves the point itself out of `sameCat`, so adding it here counts it once. Standing
  // last, it gets the link of an example only if no other point has it.
  const all = [...sameCat, point];
  // Levels are compared as strings, which puts '7-9' after '2'. The keys of groups are distinct,
  // so a tie can't occur.
  const levels = groupBy(all, ({ lv }) => lv).sort(([a], [b]) => (a < b ? -1 : 1));
  // The largest form comes first, and forms of equal size stay in order of appearance because the
  // sort is stable. Points with neither name nor item share one group.
  const forms = groupBy(all, ({ name, item }) => name || item || say('syllabus.point.mapRoot')).sort(
    ([, a], [, b]) => b.length - a.length,
  );
  const branch = (label: string, look: typeof teal, count: number, children: MindMapSubBranch[]) => ({
    label,
    ...look,
    hint: number(count),
    children,
  });
  // The first and the last of all points lack a neighbour on one side; the empty list then adds
  // nothing to the spread below.
  const neighbour = (label: string, of: Point | undefined): MindMapSubBranch[] =>
    of ? [{ label, leaves: [{ text: `${labelOf(of)} · ${levelLabel(of.lv)}`, href: linkTo(of) }] }] : [];
  const neighbours = [
    ...neighbour(say('syllabus.point.mapBefore'), before),
    ...neighbour(say('syllabus.point.mapHere'), point),
    ...neighbour(say('syllabus.point.mapAfter'), after),
  ];
  // Four branches are enough for `planOf` to choose a compact layout. If no point has an example,
  // the second has only empty sub-branches and `treeOf` drops it.
  const branches: MindMapBranch[] = [
    branch(
      say('syllabus.point.mapFam'),
      teal,
      forms.length,
      forms.map(([label, points]) => ({
        label,
        hint: number(points.length),
        leaves: [...new Set(points.map(({ lv }) => lv))].sort().map(levelLabel),
      })),
    ),
    branch(
      say('syllabus.point.mapEx'),
      cyan,
      all.flatMap(examplesOf).length,
      forms.map(([label, points]) => {
        const leaves = exampleLeaves(points);
        // The count is taken before the cut: of 40 examples 26 are shown, and the hint still says
        // 40.
        return { label, hint: number(leaves.length), leaves: leaves.slice(0, shown) };
      }),
    ),
    branch(
      say('syllabus.point.mapLv'),
      indigo,
      levels.length,
      levels.map(([lv, points]) => ({
        label: levelLabel(lv),
        hint: number(points.length),
        leaves: points.slice(0, shown).map((one) => ({ text: labelOf(one), href: linkTo(one) })),
      })),
    ),
    branch(say('syllabus.point.mapNeigh'), amber, neighbours.length, neighbours),
  ];
  return {
    root: labelOf(point),
    sub: point.item,
    rootLabel: say('syllabus.point.mapRoot'),
    aria: `${say('syllabus.common.hMap')} · ${labelOf(point)}`,
    branches,
    picture: pictureOf(point),
  };
}
