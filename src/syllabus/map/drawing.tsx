/** The map as a drawing: the root on the left, its branches to the right of it. */
import { Fragment } from 'preact';
import type { MindMapOptions } from './options';
import {
  type Layout,
  type Plan,
  type PlannedBranch,
  type PlannedLeaf,
  type PlannedSub,
  rootText,
} from './plan';

const ink = '#0f2a3a';
const softInk = '#55697a';
const brush = "KaiTi, STKaiti, 'Noto Serif CJK SC', serif";

/**
 * Curve joins a pair with a space straight into the path data, so the order has to stay x, then y.
 */
type Point = [x: number, y: number];

/** A curve that leaves to the right and arrives from the left. */
const Curve = ({
  from,
  to,
  out,
  into,
  ...line
}: { from: Point; to: Point; out: number; into: Point } & Line) => (
  <path
    d={`M${from.join(' ')} C${from[0] + out} ${from[1]} ${into.join(' ')} ${to.join(' ')}`}
    fill="none"
    {...line}
  />
);
/**
 * Curve spreads these onto its `path` as they are, which is why the names keep the hyphens of SVG
 * attributes.
 */
type Line = { stroke: string; 'stroke-width': number; opacity: number };

/**
 * `x` and `y` are the centre, while a `rect` is placed by its corner, so half of each side is
 * taken off. The corner radius is half the height, which makes the ends half circles: a pill 34
 * high gets a radius of 17.
 */
const Pill = ({
  x,
  y,
  width,
  height,
  ...look
}: { x: number; y: number; width: number; height: number } & Look) => (
  <rect x={x - width / 2} y={y - height / 2} width={width} height={height} rx={height / 2} {...look} />
);
type Look = { class?: string; fill: string; stroke: string; 'stroke-width': number };

/**
 * Everything hangs on the centre of the disc at `at.root` and `y`. With a `sub` the baseline of
 * the root rises from `y + 9` to `y + 4`, to leave room for the small line at `y + 26`. Label and
 * meaning stand below the disc, at distances counted from its radius, so they follow it in each
 * layout. A meaning of 26 characters stays whole; one of 27 is cut to 25 and an ellipsis.
 */
function Root({ root, sub, rootLabel, sense, at, y, compact, disc }: RootProps) {
  const { text, size } = rootText(root, compact);
  return (
    <>
      <circle cx={at.root} cy={y} r={at.radius + 10} fill="none" stroke="#0d9488" opacity={0.18} />
      <circle
        class="ch-raised"
        cx={at.root}
        cy={y}
        r={at.radius}
        fill={`url(#${disc})`}
        stroke="#fff"
        stroke-width={3}
      />
      <text
        x={at.root}
        y={y + (sub ? 4 : 9)}
        font-size={size}
        font-weight={800}
        font-family={brush}
        fill="#fff"
        text-anchor="middle"
        lang="zh-CN"
      >
        {text}
      </text>
      {sub && (
        <text x={at.root} y={y + 26} font-size={10} fill="#fff" text-anchor="middle">
          {sub}
        </text>
      )}
      {rootLabel && (
        <text
          x={at.root}
          y={y + at.radius + 24}
          font-size={9.5}
          letter-spacing="0.14em"
          fill={softInk}
          text-anchor="middle"
        >
          {rootLabel.toUpperCase()}
        </text>
      )}
      {sense && (
        <text x={at.root} y={y + at.radius + 42} font-size={10.5} fill={ink} text-anchor="middle">
          {sense.length > 26 ? `${sense.slice(0, 25)}…` : sense}
        </text>
      )}
    </>
  );
}
/**
 * `y` is the middle of the drawing, and `disc` is the id of the gradient without its `#`.
 */
type RootProps = Pick<MindMapOptions, 'root' | 'sub' | 'rootLabel' | 'sense'> &
  Pick<Plan, 'at' | 'compact'> & { y: number; disc: string };

/**
 * `x` is the left edge of the box but `y` its vertical middle, as `planSub` sets them, so only the
 * height is halved. A second line lifts the first from 4.5 below the middle to 2 above it, which
 * fits the 34 units that the plan gives such a leaf in place of 28.
 */
function LeafBox({ leaf, color, soft }: { leaf: PlannedLeaf; color: string; soft: string }) {
  const { x, y, width, height, text, sub, href } = leaf;
  const content = (
    <>
      <rect
        class="ch-raised"
        x={x}
        y={y - height / 2}
        width={width}
        height={height}
        rx={13}
        fill={soft}
        stroke={color}
        stroke-width={1.1}
        stroke-opacity={0.35}
      />
      <text x={x + 13} y={y + (sub ? -2 : 4.5)} font-size={12} font-weight={600} fill={ink}>
        {text}
      </text>
      {sub && (
        <text x={x + 13} y={y + 11.5} font-size={10} fill={softInk}>
          {sub}
        </text>
      )}
    </>
  );
  // The link wraps box and text together, so the whole leaf can be clicked. An absent or empty
  // `href` leaves the content bare.
  return href ? <a href={href}>{content}</a> : content;
}

/**
 * With a label, a curve runs from the right edge of the branch to the label's pill, and a straight
 * line goes on from there to the first bracket. Without one, the straight line starts at the
 * branch itself. For a branch made from `items` it is level with the pill, since its one
 * sub-branch and the branch have the same middle.
 */
function SubBranch({ sub, branch, at }: { sub: PlannedSub; branch: PlannedBranch; at: Layout }) {
  const { color, soft } = branch;
  const branchEnd = at.branch + branch.width / 2;
  // Both assertions rest on `treeOf`, which drops sub-branches without leaves, and on `perColumn`,
  // which leaves something for the last column: 13 leaves become 7 and 6. The count of leaves left
  // out goes below this last leaf, where `rowsOf` has kept a row free.
  const last = sub.columns.at(-1)!;
  const lowest = last.leaves.at(-1)!;
  return (
    <>
      {sub.label && (
        <>
          <Curve
            from={[branchEnd, branch.y]}
            to={[at.sub - sub.width / 2, sub.y]}
            out={34}
            into={[at.sub - 40, sub.y]}
            stroke={color}
            stroke-width={2}
            opacity={0.6}
          />
          <Pill
            x={at.sub}
            y={sub.y}
            width={sub.width}
            height={30}
            fill="#fff"
            stroke={color}
            stroke-width={1.4}
          />
          <text x={at.sub} y={sub.y + 3.6} font-size={11} font-weight={700} fill={color} text-anchor="middle">
            {sub.label}
          </text>
        </>
      )}
      <path
        d={`M${sub.label ? at.sub + sub.width / 2 : branchEnd} ${sub.y} H${sub.columns[0]!.bracket}`}
        stroke={color}
        stroke-width={1.6}
        opacity={0.5}
      />
      {sub.columns.map(({ bracket, leaves }) => (
        <Fragment key={bracket}>
          <path
            d={`M${bracket} ${leaves[0]!.y} V${leaves.at(-1)!.y}`}
            stroke={color}
            stroke-width={1.5}
            opacity={0.45}
          />
          {leaves.map(({ y }) => (
            <path key={y} d={`M${bracket} ${y} h14`} stroke={color} stroke-width={1.2} opacity={0.45} />
          ))}
        </Fragment>
      ))}
      {sub.columns.flatMap(({ leaves }) =>
        leaves.map((leaf) => <LeafBox key={`${leaf.x} ${leaf.y}`} leaf={leaf} color={color} soft={soft} />),
      )}
      {sub.more > 0 && (
        <text x={lowest.x + 6} y={lowest.y + lowest.height / 2 + 20} font-size={10.5} fill={softInk}>
          + {sub.more}
        </text>
      )}
    </>
  );
}

/**
 * The curve runs from the right edge of the root's disc to the left edge of the pill. SVG paints
 * in document order, so the disc of the hint has to follow the pill whose upper right corner it
 * overlaps. Sub-branches get the whole branch because they need its colours, its middle and its
 * width.
 */
function Branch({ branch, at, rootY }: { branch: PlannedBranch; at: Layout; rootY: number }) {
  const { color, soft, width, y, hint, subs } = branch;
  return (
    <>
      <Curve
        from={[at.root + at.radius, rootY]}
        to={[at.branch - width / 2, y]}
        out={40}
        into={[at.branch - 60, y]}
        stroke={color}
        stroke-width={3}
        opacity={0.85}
      />
      <Pill
        class="ch-raised"
        x={at.branch}
        y={y}
        width={width}
        height={34}
        fill={soft}
        stroke={color}
        stroke-width={1.8}
      />
      <text x={at.branch} y={y + 4} font-size={12} font-weight={800} fill={color} text-anchor="middle">
        {branch.name}
      </text>
      {hint && (
        <>
          <circle cx={at.branch + width / 2 - 3} cy={y - 14} r={9.5} fill={color} />
          <text
            x={at.branch + width / 2 - 3}
            y={y - 10.6}
            font-size={9.5}
            font-weight={800}
            fill="#fff"
            text-anchor="middle"
          >
            {hint}
          </text>
        </>
      )}
      {subs.map((sub) => (
        <SubBranch key={sub.y} sub={sub} branch={branch} at={at} />
      ))}
    </>
  );
}

type Props = {
  /**
   * Only the texts of the root and the `aria` label are read from here; the branches drawn are
   * those of the plan.
   */
  options: MindMapOptions;
  /**
   * It has to be planned with `hasSense` matching `options.sense`, because the 36 units for that
   * line are added there.
   */
  plan: Plan;
  /** It scrolls in its host in place of shrinking. */
  keepsSize: boolean;
  /** Tells the drawings of a page apart. */
  name: string;
};

/**
 * All places are in units of the plan, and the `viewBox` scales them to the size the element gets.
 * Without `keepsSize` the drawing grows to 1.4 times its natural width at most, so a plan of 540
 * stops at 756 pixels. Root and curves share `height / 2`, the middle around which `planOf` also
 * stacks the branches.
 */
export function Drawing({ options, plan, keepsSize, name }: Props) {
  const { width, height, at, branches, compact } = plan;
  // Ids count for the whole document and `url(#…)` looks the gradient up by its id, so the name of
  // the drawing is part of it.
  const disc = `ch-disc-${name}`;
  return (
    <svg
      class="ch-svg"
      viewBox={`0 0 ${width} ${height}`}
      role="img"
      aria-label={options.aria}
      style={keepsSize ? { width: `${width}px`, maxWidth: 'none' } : { maxWidth: `${width * 1.4}px` }}
    >
      <defs>
        <radialGradient id={disc} cx="35%" cy="30%" r="85%">
          <stop offset="0" stop-color="#0f766e" />
          <stop offset="1" stop-color="#4f46e5" />
        </radialGradient>
      </defs>
      <Root {...options} at={at} y={height / 2} compact={compact} disc={disc} />
      {branches.map((branch) => (
        <Branch key={branch.y} branch={branch} at={at} rootY={height / 2} />
      ))}
    </svg>
  );
}
