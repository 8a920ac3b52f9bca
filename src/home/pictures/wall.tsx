/*
 * Draws a wall from a handful of stops. The stops are first turned into a dense smooth line, and
 * that one line then gives the face, the battlements and the pale course along the stones. Towers
 * are placed by their own coordinates and do not follow the line.
 */
import { colours } from '@/ui/at-build/brush';

/**
 * Foot of the wall or of a tower, with the height measured upwards from it, thus towards smaller
 * y.
 */
type Stop = readonly [x: number, y: number, height: number];

/**
 * A Catmull-Rom curve, which passes through the stops. Each leg gives 14 points from its start up
 * to 13/14 of the way, so the final stop itself is not reached: 4 stops make 42 points. A wall
 * that has to touch the edge needs its last stop beyond it. Fewer than two stops give an empty
 * line.
 */
const sampled = (stops: readonly Stop[], steps = 14): Stop[] =>
  stops.slice(1).flatMap((to, i) => {
    const from = stops[i]!;
    // The curve needs a neighbour on both sides; at either end the stop itself stands in.
    const before = stops[i - 1] ?? from;
    const after = stops[i + 2] ?? to;
    return Array.from({ length: steps }, (_, n) => {
      const t = n / steps;
      // Blends x, y and height alike, so the wall also grows and shrinks smoothly. At `t` 0 only
      // `from` is left.
      const mix = (k: 0 | 1 | 2) =>
        0.5 *
        (2 * from[k] +
          (to[k] - before[k]) * t +
          (2 * before[k] - 5 * from[k] + 4 * to[k] - after[k]) * t * t +
          (3 * from[k] - before[k] - 3 * to[k] + after[k]) * t ** 3);
      return [mix(0), mix(1), mix(2)] as const;
    });
  });

/** The Great Wall along its stops; the height of a stop makes it near or far. */
export function Wall({ stops, towers }: { stops: readonly Stop[]; towers: readonly Stop[] }) {
  const line = sampled(stops);
  // Along the top, then back along the foot, which closes the outline without crossing. The foot
  // sinks 2 units into the ground.
  const face = [...line.map(([x, y, h]) => [x, y - h]), ...line.toReversed().map(([x, y]) => [x, y + 2])];
  const battlements: Stop[] = [];
  let walked = 0;
  line.slice(1).forEach(([x, y, h], i) => {
    // `slice(1)` shifts the index by one, so `line[i]` is the point before this one.
    walked += Math.hypot(x - line[i]![0], y - line[i]![1]);
    // The spacing follows the height, which keeps the perspective: about 31 units at height 50, 8
    // at height 13.
    if (walked < h * 0.62) return;
    walked = 0;
    battlements.push([x, y, h]);
  });
  // Battlements reach from 0.8 to 1.3 of the height and come before the face, which hides all but
  // the part above 1.
  return (
    <g>
      {battlements.map(([x, y, h]) => (
        <rect
          key={x + y}
          x={x - h * 0.17}
          y={y - h * 1.3}
          width={h * 0.34}
          height={h * 0.5}
          fill={colours.sand}
        />
      ))}
      <polygon points={face.join(' ')} fill={colours.sand} />
      <polyline
        points={line.map(([x, y, h]) => [x, y - h * 0.78]).join(' ')}
        fill="none"
        stroke="#d9ae6b"
        stroke-width="2"
        opacity="0.7"
      />
      {towers.map(([x, y, h]) => (
        <Tower key={x} x={x} y={y} h={h} />
      ))}
    </g>
  );
}

function Tower({ x, y, h }: { x: number; y: number; h: number }) {
  const w = h * 0.86;
  // Seven equal slots, of which 0, 2, 4 and 6 carry a tooth. Drawn 1.16 times as wide, they fill
  // exactly the overhanging cap: at height 128 a tooth is about 18 wide and the row about 128.
  const tooth = w / 7;
  return (
    <g transform={`translate(${x} ${y})`}>
      <rect x={-w / 2} y={-h} width={w} height={h + 3} fill={colours.sand} />
      <rect x={w * 0.14} y={-h} width={w * 0.36} height={h + 3} fill="#e4bd7c" />
      <rect x={-w * 0.58} y={-h * 1.08} width={w * 1.16} height={h * 0.14} fill="#fbeccb" />
      {[0, 2, 4, 6].map((i) => (
        <rect
          key={i}
          x={-w * 0.58 + i * tooth * 1.16}
          y={-h * 1.22}
          width={tooth * 1.16}
          height={h * 0.16}
          fill="#fbeccb"
        />
      ))}
      {[-0.26, 0.26].map((at) => (
        <path
          key={at}
          transform={`translate(${at * w} ${-h * 0.42})`}
          d={`M${-w * 0.1} ${h * 0.16}v${-h * 0.18}a${w * 0.1} ${w * 0.1} 0 0 1 ${w * 0.2} 0v${h * 0.18}Z`}
          fill="#8a5a2b"
        />
      ))}
    </g>
  );
}
