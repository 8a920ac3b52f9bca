/*
 * Draws a stack of three books with a pencil beside it, in a simple slanted projection. Points are
 * given in room coordinates and `at` turns them into picture coordinates, so a book is placed by
 * its corner and size. Nothing sorts by depth: what is nearer has to be drawn later.
 */
import { colours, Hanzi } from '@/ui/at-build/brush';
import { Backdrop, tints } from './backdrop';

/**
 * x runs to the lower right of the picture, y to the lower left and z straight up. `wide`, `deep`
 * and `high` extend the box from its corner along these axes.
 */
type Box = { x: number; y: number; z: number; wide: number; deep: number; high: number };

/** A point of the room on the picture, seen from above at an angle. */
const at = (x: number, y: number, z: number) => `${(x - y) * 0.87},${(x + y) * 0.45 - z}`;

/** A book lying flat: cover above and below, the pages between. */
function Book({ x, y, z, wide, deep, high, cover, spine }: Box & { cover: string; spine: string }) {
  const [x2, y2] = [x + wide, y + deep];
  // The right-hand face, where x is greatest, between two heights above the book's underside.
  const side = (bottom: number, top: number, fill: string) => (
    <path
      d={`M${at(x2, y, z + bottom)}L${at(x2, y2, z + bottom)}L${at(x2, y2, z + top)}L${at(x2, y, z + top)}Z`}
      fill={fill}
    />
  );
  const front = (bottom: number, top: number, fill: string) => (
    <path
      d={`M${at(x, y2, z + bottom)}L${at(x2, y2, z + bottom)}L${at(x2, y2, z + top)}L${at(x, y2, z + top)}Z`}
      fill={fill}
    />
  );
  // The pages are laid over a full face in the spine colour, leaving 5 at top and bottom as cover
  // edges. In a book 34 high they reach from 5 to 29, and the lines sit at 11.9 and 20.4.
  return (
    <g stroke-linejoin="round">
      {side(0, high, spine)}
      {side(5, high - 5, '#f3e3c4')}
      {[0.35, 0.6].map((line) => (
        <path
          key={line}
          d={`M${at(x2, y, z + high * line)}L${at(x2, y2 - 2, z + high * line)}`}
          stroke="#dcc596"
          stroke-width="1.5"
        />
      ))}
      {front(0, high, spine)}
      <path
        d={`M${at(x + 16, y2, z + high * 0.5)}L${at(x + wide * 0.5, y2, z + high * 0.5)}`}
        stroke="#fff"
        stroke-width="4"
        stroke-linecap="round"
        opacity="0.65"
      />
      <path
        d={`M${at(x, y, z + high)}L${at(x2, y, z + high)}L${at(x2, y2, z + high)}L${at(x, y2, z + high)}Z`}
        fill={cover}
      />
    </g>
  );
}

export function Books() {
  // Each z is the sum of the heights below: 34, then 34 + 30 = 64. The top lies at 64 + 34 = 98,
  // hence the -98 in the matrix, which otherwise repeats the factors of `at`.
  return (
    <Backdrop tint={tints.mint}>
      <g transform="translate(236 218) scale(0.94)">
        <ellipse cx="4" cy="62" rx="178" ry="44" fill={colours.deepest} opacity="0.22" />
        <Book x={-94} y={-74} z={0} wide={190} deep={150} high={34} cover="#6d66f0" spine={colours.indigo} />
        <Book x={-78} y={-80} z={34} wide={164} deep={146} high={30} cover="#ffb93f" spine={colours.amber} />
        <Book x={-88} y={-68} z={64} wide={170} deep={134} high={34} cover="#1fb3a4" spine={colours.deep} />
        {/* written on the upper cover */}
        <g transform="matrix(0.87 0.45 -0.87 0.45 0 -98)">
          <rect
            x="-72"
            y="-52"
            width="138"
            height="102"
            rx="6"
            fill="none"
            stroke="#fff"
            stroke-width="3"
            opacity="0.5"
          />
          <Hanzi sign="学" x={-3} y={-1} size={92} fill="#fff" />
        </g>
        <g transform="translate(112 -86) rotate(24)">
          <path d="M-9-70H9V40L0 62-9 40Z" fill={colours.amber} />
          <path d="M0-70H9V40L0 62Z" fill="#d97f06" />
          <path d="M-9 40H9L0 62Z" fill="#f8e3bd" />
          <path d="M-3.600 53H3.600L0 62Z" fill={colours.ink} />
          <path d="M-9-70v-12a9 9 0 0 1 18 0v12Z" fill="#f58ea0" />
          <path d="M-9-70H9v9H-9Z" fill="#cfdcd9" />
        </g>
      </g>
    </Backdrop>
  );
}
