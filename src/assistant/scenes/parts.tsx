/** What the scenes are put together from: symbols of the installed set, and bodies for its faces. */
import type { ComponentChildren } from 'preact';
import { drawing } from '../../../build/pictures.ts';

let symbols = 0;

type ThingProps = { name: string; x: number; y: number; size: number; flip?: boolean; turn?: number };

/** A symbol with its middle at x, y. */
export function Thing({ name, x, y, size, flip, turn = 0 }: ThingProps) {
  // Symbols bring ids of their own, and two of them may use the same.
  const own = `s${++symbols}`;
  const body = drawing(`fluent-emoji-flat/${name}`).body.replace(/(id="|url\(#|href="#)/g, `$1${own}`);
  const scale = size / 32;
  return (
    <g
      transform={`translate(${x} ${y}) rotate(${turn}) scale(${flip ? -scale : scale} ${scale}) translate(-16 -16)`}
      dangerouslySetInnerHTML={{ __html: body }}
    />
  );
}

export const skin = '#ffd7c2';
const shade = '#f4c6ad';

type PersonProps = {
  face: string;
  /** The middle of the chin. */
  x: number;
  y: number;
  size: number;
  clothes: string;
  flip?: boolean;
  /** What stands between the body and the head, such as a collar. */
  children?: ComponentChildren;
};

/** Head and shoulders; the body goes on down to where something hides it. */
export function Person({ face, x, y, size, clothes, flip, children }: PersonProps) {
  const w = size * 0.62;
  return (
    <>
      <g transform={`translate(${x} ${y})`}>
        <path
          fill={clothes}
          d={`M${-w} ${size * 1.5}V${size * 0.5}Q${-w} ${size * 0.16} ${-w * 0.4} ${size * 0.1}H${w * 0.4}Q${w} ${size * 0.16} ${w} ${size * 0.5}V${size * 1.5}Z`}
        />
        <path
          fill={shade}
          d={`M${-size * 0.15} ${-size * 0.12}H${size * 0.15}V${size * 0.1}Q0 ${size * 0.3} ${-size * 0.15} ${size * 0.1}Z`}
        />
        {children}
      </g>
      <Thing name={face} x={x} y={y - size * 0.42} size={size} flip={flip} />
    </>
  );
}

type ArmProps = { d: string; clothes: string; width: number; hand: readonly [x: number, y: number] };

/** An arm along a path, with the hand at its end. */
export const Arm = ({ d, clothes, width, hand: [x, y] }: ArmProps) => (
  <>
    <path
      d={d}
      fill="none"
      stroke={clothes}
      stroke-width={width}
      stroke-linecap="round"
      stroke-linejoin="round"
    />
    <circle cx={x} cy={y} r={width * 0.52} fill={skin} />
  </>
);
