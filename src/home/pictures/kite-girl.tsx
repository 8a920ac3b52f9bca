/*
 * Paints the wide 1440 by 800 scene as bare SVG children, from the sky down to the meadow. The
 * order of the elements is the depth, and the translucent bands of mist lie between hills to push
 * back whatever was painted before them. The gradients in `defs` are shared by id with the shapes
 * and with the small parts further down. The two strings, the kites and the girl come last and
 * depend on each other's coordinates, so they have to be moved together.
 */
import { Cloud, colours, Hanzi, Land } from '@/ui/at-build/brush';
import { type Point, through } from '@/ui/curves';
import { Wall } from './wall';

/**
 * Serves twice: without the heights it is the left part of the middle hill's ridge, with them it
 * is the course of the wall. Both therefore follow the same points and the wall stands on its
 * hill. Heights fall from 36 to 10, so the wall recedes to the right. `as const` keeps each row a
 * tuple of three instead of a loose number array.
 */
const wall = [
  [-20, 630, 36],
  [90, 590, 32],
  [210, 612, 28],
  [330, 560, 25],
  [450, 586, 21],
  [540, 606, 17],
  [600, 578, 15],
  [680, 600, 12],
  [760, 634, 10],
] as const;

/** A girl flies the first word of every course over the hills: room for a headline on the left. */
export function KiteGirl() {
  // The five teal bands share one ridge, lowered by 14 to 26 units a step, so each leaves a strip
  // of the one before in view. At the first point the sine is 0 and the bands lie at 652, 672,
  // 692, 712 and 732; at the second, step 4 lowers 640 to about 744. The pagoda stands at 560 and
  // is painted before the middle hill, whose nearest ridge points are at 560 and 552, so its foot
  // is hidden.
  return (
    <>
      <defs>
        <linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
          <stop offset="0" stop-color="#bfeae2" />
          <stop offset="0.45" stop-color="#eafaf4" />
          <stop offset="0.75" stop-color="#ffedcd" />
        </linearGradient>
        <radialGradient id="glow">
          <stop offset="0.3" stop-color="#ffd993" stop-opacity="0.75" />
          <stop offset="1" stop-color="#ffe9c2" stop-opacity="0" />
        </radialGradient>
        <linearGradient id="mist" x1="0" y1="0" x2="0" y2="1">
          <stop offset="0" stop-color="#fff" stop-opacity="0" />
          <stop offset="0.5" stop-color="#fff" stop-opacity="0.5" />
          <stop offset="1" stop-color="#fff" stop-opacity="0" />
        </linearGradient>
        <Shade id="far" from="#93d5ca" to="#cfeee7" />
        <Shade id="middle" from="#4fb8aa" to="#7fcfc3" />
        <Shade id="near" from={colours.deep} to={colours.deepest} />
      </defs>
      <rect width="1440" height="800" fill="url(#sky)" />
      <circle cx="820" cy="420" r="330" fill="url(#glow)" />
      <circle cx="820" cy="420" r="104" fill="#ffca6e" />
      <Cloud x={1010} y={330} size={1.5} opacity={0.75} />
      <Cloud x={620} y={372} size={1.1} opacity={0.7} />
      <Cloud x={60} y={420} size={1.3} opacity={0.6} />
      <Cloud x={1240} y={120} size={1} opacity={0.6} />

      <Land
        floor={800}
        fill="url(#far)"
        ridge={[
          [-20, 560],
          [60, 455],
          [126, 500],
          [205, 396],
          [268, 505],
          [330, 520],
          [405, 432],
          [470, 520],
          [560, 540],
          [640, 492],
          [720, 545],
          [900, 560],
          [980, 470],
          [1050, 430],
          [1120, 520],
          [1200, 540],
          [1262, 428],
          [1340, 404],
          [1460, 540],
        ]}
      />
      <Mist y={500} />
      <Pagoda x={1196} y={560} size={1} />
      <Land
        floor={800}
        fill="url(#middle)"
        ridge={[
          ...wall.map(([x, y]) => [x, y] as const),
          [860, 618],
          [960, 590],
          [1080, 560],
          [1220, 552],
          [1340, 520],
          [1460, 545],
        ]}
      />
      <Wall
        stops={wall}
        towers={[
          [96, 592, 78],
          [336, 560, 60],
          [600, 578, 38],
        ]}
      />
      <Mist y={610} />
      {[0, 1, 2, 3, 4].map((step) => (
        <Land
          key={step}
          floor={800}
          fill={step % 2 ? '#2aa79a' : colours.teal}
          ridge={[
            [-20, 652],
            [160, 640],
            [330, 676],
            [520, 664],
            [700, 680],
            [900, 636],
            [1100, 596],
            [1300, 622],
            [1460, 596],
          ].map(([x, y], i) => [x!, y! + step * (20 + 6 * Math.sin(i * 1.7))] as const)}
        />
      ))}
      <Pine x={1352} y={640} size={1.1} />
      <Pine x={1404} y={652} size={0.8} />
      <Pine x={1256} y={640} size={0.7} />
      <Land
        floor={800}
        fill="url(#near)"
        ridge={[
          [-20, 752],
          [200, 724],
          [420, 748],
          [640, 735],
          [820, 690],
          [980, 662],
          [1140, 680],
          [1300, 720],
          [1460, 712],
        ]}
      />
      <Meadow />

      <Line to={[1164, 150]} bend={[1140, 330]} />
      <Line to={[1326, 282]} bend={[1250, 410]} />
      <Kite x={1164} y={150} size={86} turn={-8} sign="你" fill={colours.indigo} shade={colours.night} />
      <Kite x={1326} y={282} size={70} turn={10} sign="好" fill={colours.amber} shade={colours.rust} />
      <Girl x={990} y={672} size={1.0} />
    </>
  );
}

/**
 * The fixed start is the girl's raised hand: she stands at 990, 672 and her hand is at 71, -244
 * from there, which gives 1061, 428. Moving or scaling her means changing it here. `to` has to be
 * the centre of a kite, drawn afterwards to cover the end of the string. A point turns into text
 * as `1164,150`, which a path accepts.
 */
const Line = ({ to, bend }: { to: Point; bend: Point }) => (
  <path d={`M1061 428Q${bend} ${to}`} fill="none" stroke={colours.ink} stroke-width="2" opacity="0.5" />
);

/**
 * Everything is drawn around 0, 0 and then moved and turned as one, so the tail swings with the
 * kite. The tail comes first and the diamond hides its top. Only the diamond and the sign grow
 * with `size`; the tail adds fixed lengths, at 86 running from 86 down to 212. The thick stroke in
 * the fill colour rounds the corners and adds 5 units all round.
 */
function Kite({ x, y, size: s, turn, sign, fill, shade }: KiteProps) {
  return (
    <g transform={`translate(${x} ${y}) rotate(${turn})`}>
      <path
        d={through([
          [0, s],
          [-14, s + 30],
          [12, s + 62],
          [-10, s + 96],
          [10, s + 126],
        ])}
        fill="none"
        stroke={shade}
        stroke-width="4"
        stroke-linecap="round"
      />
      {[38, 74, 108].map((at, i) => (
        <path
          key={at}
          transform={`translate(${i % 2 ? 6 : -6} ${s + at}) rotate(${i % 2 ? -20 : 20})`}
          d="M0 0-15-9v18ZM0 0l15-9v18Z"
          fill={fill}
        />
      ))}
      <path
        d={`M0 ${-s}L${s * 0.86} 0 0 ${s} ${-s * 0.86} 0Z`}
        fill={fill}
        stroke={fill}
        stroke-width="10"
        stroke-linejoin="round"
      />
      <path d={`M0 ${-s}L${s * 0.86} 0 0 ${s}Z`} fill={shade} opacity="0.16" />
      <path d={`M0 ${-s}V${s}M${-s * 0.86} 0H${s * 0.86}`} stroke="#fff" stroke-width="2" opacity="0.35" />
      <Hanzi sign={sign} x={0} y={0} size={s * 1.02} fill="#fff" />
    </g>
  );
}

type KiteProps = {
  x: number;
  y: number;
  /**
   * Half the height of the diamond, from its centre to the top; half the width is 0.86 of it.
   */
  size: number;
  /**
   * Degrees around the centre, clockwise when positive.
   */
  turn: number;
  sign: string;
  fill: string;
  /**
   * Colours the tail at full strength and darkens the right half of the diamond at 0.16.
   */
  shade: string;
};

/** Seen from behind, on tiptoe, the wind in her hair. Her feet stand at x, y. */
function Girl({ x, y, size }: { x: number; y: number; size: number }) {
  const hair = '#1d2b45';
  return (
    <g transform={`translate(${x} ${y}) scale(${size})`}>
      <ellipse cx="4" cy="4" rx="62" ry="8" fill={colours.deepest} opacity="0.5" />
      {/* trousers and shoes */}
      <path d="M-26-118-34-8h24l12-84 14 82h24L34-118Z" fill={colours.night} />
      <path
        d="M-38-8c0-6 28-6 30 0l2 9h-38c-2-4 2-8 6-9ZM14-10c2-6 26-6 28-1 8 2 12 6 11 10H14Z"
        fill={colours.cream}
      />
      {/* far arm */}
      <path
        d="M-24-206C-44-190-56-168-52-146"
        fill="none"
        stroke="#e08a0b"
        stroke-width="20"
        stroke-linecap="round"
      />
      <circle cx="-51" cy="-138" r="9" fill={colours.skin} />
      {/* jacket, its hem in the wind */}
      <path
        d="M-30-212c10-10 50-10 60 0 8 30 14 70 26 108-16 8-24-2-38 4s-38 8-58-2c2-40 2-80 10-110Z"
        fill={colours.amber}
      />
      <path
        d="M30-212c8 30 14 70 26 108-12 6-20 1-29 1 4-34 2-80-11-115 6 1 11 3 14 6Z"
        fill={colours.rust}
        opacity="0.35"
      />
      {/* backpack */}
      <rect x="-27" y="-204" width="50" height="68" rx="16" fill={colours.deep} />
      <path d="M-27-186a16 16 0 0 1 16-18H7a16 16 0 0 1 16 18c-12 12-38 12-50 0Z" fill={colours.teal} />
      <rect x="-16" y="-166" width="28" height="20" rx="6" fill={colours.deepest} opacity="0.6" />
      {/* raised arm with the line */}
      <path
        d="M24-202C44-208 54-222 66-238"
        fill="none"
        stroke={colours.amber}
        stroke-width="20"
        stroke-linecap="round"
      />
      <circle cx="71" cy="-244" r="9.5" fill={colours.skin} />
      {/* neck, cheek, hair with its tail */}
      <path d="M-9-226h20v18c-6 6-14 6-20 0Z" fill="#dba67e" />
      <circle cx="6" cy="-250" r="27" fill={colours.skin} />
      <path
        d="M14-276c-28-10-50 8-46 36 1 14 8 24 20 26 14 3 24-4 26-18 2-10 6-12 12-16 4-10 0-22-12-28Z"
        fill={hair}
      />
      <path d="M-20-268c-26-6-40 10-40 32 0 20-2 32-14 42 22 2 38-10 40-32 1-14 4-24 16-30Z" fill={hair} />
      <circle cx="-22" cy="-262" r="6.5" fill={colours.teal} />
    </g>
  );
}

/**
 * Blends from top to bottom of the shape it fills and reaches `to` at 60 %; below that the last
 * colour simply goes on. The `id` has to match the `url(#…)` of a hill.
 */
const Shade = ({ id, from, to }: { id: string; from: string; to: string }) => (
  <linearGradient id={id} x1="0" y1="0" x2="0" y2="1">
    <stop offset="0" stop-color={from} />
    <stop offset="0.6" stop-color={to} />
  </linearGradient>
);

/**
 * `y` is the middle of the band, so 500 covers 440 to 560. The gradient is clear at both edges and
 * densest halfway, which leaves no visible border.
 */
const Mist = ({ y }: { y: number }) => <rect y={y - 60} width="1440" height="120" fill="url(#mist)" />;

/**
 * The foot of the trunk is at 0, 0, so scaling grows the tree upwards from `x`, `y`: at 1.1 it is
 * about 114 units high. The second path repeats the right side of the crown as a shadow, and both
 * outlines have to change together.
 */
function Pine({ x, y, size }: { x: number; y: number; size: number }) {
  return (
    <g transform={`translate(${x} ${y}) scale(${size})`}>
      <path d="M-3 0v-30h6V0Z" fill="#6b4a2b" />
      <path
        d="M0-104c8 18 16 28 24 34-6 2-8 2-12 1 6 12 12 18 22 24-8 3-12 3-18 2 4 10 10 16 18 21-22 8-46 8-68 0 8-5 14-11 18-21-6 1-10 1-18-2 10-6 16-12 22-24-4 1-6 1-12-1 8-6 16-16 24-34Z"
        fill={colours.deep}
      />
      <path
        d="M0-104c8 18 16 28 24 34-6 2-8 2-12 1 6 12 12 18 22 24-8 3-12 3-18 2 4 10 10 16 18 21-12 4-22 6-34 6Z"
        fill={colours.deepest}
        opacity="0.5"
      />
    </g>
  );
}

/** A pagoda on a far hill. */
function Pagoda({ x, y, size }: { x: number; y: number; size: number }) {
  return (
    <g transform={`translate(${x} ${y}) scale(${size})`} fill="#4aa598">
      {[0, 1, 2, 3, 4].map((floor) => {
        // Half the width of a roof before its eaves, which reach 9 further. It shrinks from 27 on
        // the ground floor to 12.6 on the fifth.
        const w = 27 - floor * 3.6;
        // Floors rise by 25 while a roof peaks at 27 and a wall reaches 2 below its floor, so
        // neighbours overlap and show no gap. The fifth roof peaks at -127, just above the foot of
        // the spire at -124.
        const top = -floor * 25;
        return (
          <g key={floor} transform={`translate(0 ${top})`}>
            <rect x={-w * 0.62} y="-18" width={w * 1.24} height="20" opacity="0.75" />
            <path
              d={`M${-w - 9}-15C${-w} -17 ${-w * 0.6} -20 ${-w * 0.5}-27H${w * 0.5}C${w * 0.6}-20 ${w} -17 ${w + 9}-15L${w}-12H${-w}Z`}
            />
          </g>
        );
      })}
      <path d="M-2-124 0-152 2-124Z" />
    </g>
  );
}

function Meadow() {
  // Scatter without `Math.random`, so the meadow comes out the same on every render. The remainder
  // keeps its sign in JavaScript, hence the result lies between -1 and 1 and shifts a spot either
  // way; for `i` 0 it is 0.
  const scattered = (i: number, by: number) => (Math.sin(i * by) * 43758.5) % 1;
  // Spots are 43 apart, up to 30 to either side, and stay between 736 and 788 in height. The index
  // travels along because it later decides between grass and flower.
  const spots = Array.from(
    { length: 34 },
    (_, i) => [i * 43 + 30 * scattered(i, 12.9), 762 + 26 * scattered(i, 78.2), i] as const,
  );
  // Each fourth spot is a flower, the others are tufts of two blades. Of 34 spots that makes 9
  // flowers, white where the index divides by 8, and 25 tufts, which are joined into a single path
  // as they share one stroke.
  return (
    <>
      <path
        d={spots.map(([x, y, i]) => (i % 4 ? `M${x} ${y}q0-12 6-19M${x} ${y}q1-10-5-14` : '')).join('')}
        fill="none"
        stroke="#2f9c8f"
        stroke-width="3"
        stroke-linecap="round"
      />
      {spots.map(
        ([x, y, i]) =>
          i % 4 === 0 && <circle key={i} cx={x} cy={y} r="4.5" fill={i % 8 ? '#ffd58a' : '#fff'} />,
      )}
    </>
  );
}
