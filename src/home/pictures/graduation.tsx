/*
 * Draws a graduation cap over a sealed certificate, with scraps of coloured paper around them. The
 * certificate and the cap are groups drawn about their own origin, then moved and tilted into
 * place, so either can be shifted through its transform alone.
 */
import { colours, Hanzi } from '@/ui/at-build/brush';
import { through } from '@/ui/curves';
import { Backdrop, tints } from './backdrop';

/** The cap of those who passed, on their certificate with its red seal. */
export function Graduation() {
  // Each entry gives centre x, centre y, turn in degrees and colour. The x also serves as the list
  // key, so no two pieces may share one. `as const` keeps the entries as tuples, so that numbers
  // and colours stay apart when unpacked.
  const pieces = [
    [70, 70, 20, colours.teal],
    [112, 128, -30, colours.indigo],
    [396, 60, 40, colours.indigo],
    [424, 136, 10, colours.teal],
    [60, 168, 70, colours.amber],
    [352, 34, -15, colours.amber],
    [150, 40, 55, colours.rust],
  ] as const;
  // The order sets the depth: paper scraps, shadow, certificate, cap. The tassel hangs from the
  // end of its cord at x = 112: its top spans 105 to 119 and the knot 103 to 121, both centred
  // there, so the three must move together.
  return (
    <Backdrop tint={tints.sand}>
      {pieces.map(([x, y, turn, fill]) => (
        <rect
          key={x}
          x="-7"
          y="-4"
          width="14"
          height="8"
          rx="2"
          fill={fill}
          transform={`translate(${x} ${y}) rotate(${turn})`}
        />
      ))}
      <ellipse cx="240" cy="312" rx="170" ry="20" fill={colours.rust} opacity="0.22" />
      {/* certificate */}
      <g transform="translate(240 236) rotate(-5)">
        <rect x="-146" y="-74" width="292" height="148" rx="10" fill="#fffdf7" />
        <rect
          x="-134"
          y="-62"
          width="268"
          height="124"
          rx="6"
          fill="none"
          stroke={colours.sand}
          stroke-width="4"
        />
        <path d="M-112 16H4M-112 36h84" stroke="#d8e4e1" stroke-width="8" stroke-linecap="round" />
        <g transform="translate(92 22) rotate(6)">
          <rect x="-27" y="-27" width="54" height="54" rx="7" fill="#d6453d" />
          <Hanzi sign="通" x={0} y={-0.5} size={44} fill="#fff" />
        </g>
      </g>
      {/* cap */}
      <g transform="translate(226 120) rotate(-5)">
        <path d="M-62 8v54c26 24 98 24 124 0V8L0 36Z" fill={colours.night} />
        <path d="M0 36 62 8v54C48 74 24 80 0 80Z" fill="#221f63" />
        <path
          d="M0-54 134-2 0 52-134-2Z"
          fill={colours.indigo}
          stroke={colours.indigo}
          stroke-width="6"
          stroke-linejoin="round"
        />
        <path d="M0-54-134-2 0 4Z" fill="#fff" opacity="0.1" />
        <path
          d={through([
            [0, -2],
            [60, 6],
            [104, 18],
            [112, 66],
          ])}
          fill="none"
          stroke={colours.amber}
          stroke-width="5"
          stroke-linecap="round"
        />
        <circle cx="0" cy="-2" r="7" fill={colours.amber} />
        <path d="M105 62h14l6 38c-8 5-18 5-26 0Z" fill={colours.amber} />
        <rect x="103" y="58" width="18" height="9" rx="4" fill="#d97f06" />
      </g>
    </Backdrop>
  );
}
