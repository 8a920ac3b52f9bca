export type Point = readonly [x: number, y: number];

/** `points('10 20, 30 40')` */
export const points = (list: string): Point[] =>
  list.split(', ').map((pair) => pair.split(' ').map(Number) as unknown as Point);

const round = (n: number) => Math.round(n * 10) / 10;

/** The curves that lead from each point to the next. */
function curvesOf(points: readonly Point[]): string[] {
  const at = (i: number) => points[Math.max(0, Math.min(points.length - 1, i))]!;
  return points.slice(1).map((end, i) => {
    const [before, start, after] = [at(i - 1), at(i), at(i + 2)];
    const first = [start[0] + (end[0] - before[0]) / 6, start[1] + (end[1] - before[1]) / 6];
    const second = [end[0] - (after[0] - start[0]) / 6, end[1] - (after[1] - start[1]) / 6];
    return `C${[...first, ...second, ...end].map(round).join(' ')}`;
  });
}

/** A smooth line through points. */
export const through = (points: readonly Point[]): string =>
  `M${points[0]!.join(' ')}${curvesOf(points).join('')}`;

/** The same line in pieces, from point to point. */
export const legsOf = (points: readonly Point[]): string[] =>
  curvesOf(points).map((curve, i) => `M${points[i]!.join(' ')}${curve}`);

/** The top of a hill that runs from `from` to `to`, in waves as high as `swing`. */
export function wave(y: number, swing: number, shift: number, from: number, to: number, step = 90): Point[] {
  const points: Point[] = [];
  for (let x = from; x <= to + step; x += step)
    points.push([
      x,
      round(y + swing * Math.sin(x / step / 1.35 + shift) + (swing / 3) * Math.sin(x / 37 + shift)),
    ]);
  return points;
}

/** Everything below a line. */
export const below = (top: readonly Point[], bottom: number): string =>
  `${through(top)}V${bottom}H${top[0]![0]}Z`;
