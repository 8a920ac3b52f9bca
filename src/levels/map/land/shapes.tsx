/** What stands in the landscape. Each thing is drawn once and put wherever it is wanted, by its foot. */
import type { ComponentChildren } from 'preact';
import { legsOf, type Point, through } from '@/ui/curves';

/**
 * Drawn around its foot at 0 0, with y negative upwards. The crown, centred at -20 with radius 12,
 * reaches down to -8 and so hides the top of the trunk, which ends at -12. The highlight is
 * translucent white and therefore suits any crown colour.
 */
const round = (crown: string, fruit = false) => (
  <>
    <path d="M-1.5 0v-12h3V0z" fill="#8a6a4f" />
    <circle cy="-20" r="12" fill={crown} />
    <path d="M-8-26a12 12 0 0 1 13-5 13 13 0 0 0-13 5z" fill="#fff" opacity=".18" />
    {fruit && (
      <g fill="#f47c48">
        <circle cx="-5" cy="-22" r="2.2" />
        <circle cx="4" cy="-15" r="2.2" />
        <circle cx="4" cy="-26" r="2.2" />
      </g>
    )}
  </>
);

/**
 * The order of painting counts: the shadow lies under the walls, and the roof covers their upper
 * edge. The walls are 34 wide and the eaves 52, so the roof juts out by 9 on each side.
 */
const house = (roof: string) => (
  <>
    <ellipse cy="1" rx="24" ry="3" fill="#0f2a3a" opacity=".1" />
    <path d="M-17 0v-16h34V0z" fill="#fff6e3" />
    <path d="M-4 0v-10h8V0z" fill="#a8562a" />
    <path d="M-13-11h5v5h-5zM8-11h5v5H8z" fill="#f3c98b" />
    <path d="M-26-14q8-2 12-13h28q4 11 12 13-14 3-26 3t-26-3z" fill={roof} />
    <path d="M-14-27h28l1 3h-30z" fill="#fff" opacity=".22" />
  </>
);

/**
 * y is the foot of the storey and width is half the width of its wall. With 0 and 15 the wall runs
 * from -15 to 15, the eaves from -24 to 24, and the ridge lies at -19, which is why the pagoda
 * goes up in steps of 20. The path puts a minus sign before width, so it has to be positive.
 */
const storey = (y: number, width: number) => (
  <>
    <path d={`M${-width} ${y}v-12h${2 * width}v12z`} fill="#fff6e3" />
    <path
      d={`M${-width - 9} ${y - 11}q8-1 10-8h${2 * width - 2}q2 7 10 8-${width} 3-${width + 9} 3t-${width + 9}-3z`}
      fill="#c2570c"
    />
  </>
);

/**
 * Each key becomes the id that Put refers to, with "map-" before it. The keys are plain strings to
 * the type checker, so a misspelt name compiles and draws nothing. The cloud and the curl start at
 * their left: the base of the cloud runs from 0 to 134, which matters when one is placed.
 */
const things: Record<string, ComponentChildren> = {
  tree: round('#54a86a'),
  orange: round('#5fb585', true),
  blossom: (
    <>
      <path d="M-1.5 0l1-14-6-5 1-1 6 4 5-6 1 1-4 8 1 13z" fill="#7a5a49" />
      <g fill="#f6b8c6">
        <circle cx="-8" cy="-22" r="7" />
        <circle cx="3" cy="-27" r="8" />
        <circle cx="9" cy="-18" r="6" />
      </g>
      <g fill="#fff" opacity=".55">
        <circle cx="-9" cy="-24" r="2" />
        <circle cx="4" cy="-30" r="2.4" />
      </g>
    </>
  ),
  pine: (
    <>
      <path d="M0-38l9 14H4l8 12H3V0h-6v-12h-9l8-12h-5z" fill="#4f9488" />
      <path d="M0-38l9 14H4l8 12H0z" fill="#fff" opacity=".14" />
    </>
  ),
  bamboo: (
    <g stroke-linecap="round" fill="none">
      <path d="M0 0V-66M10 0V-50M-10 0V-44" stroke="#3f9158" stroke-width="3.4" stroke-dasharray="12 2" />
      <path
        d="M0-62l13-7M0-48l-13-7M10-46l12-5M10-32l11-3M-10-40l-11-5M-10-26l-10-1M0-30l9-5"
        stroke="#6cbb7c"
        stroke-width="4"
      />
    </g>
  ),
  redHouse: house('#c2570c'),
  greenHouse: house('#0f766e'),
  pagoda: (
    <>
      {storey(0, 15)}
      {storey(-20, 12)}
      {storey(-40, 9)}
      {storey(-60, 6)}
      <path d="M0-79v-12" stroke="#c2570c" stroke-width="2.5" stroke-linecap="round" />
    </>
  ),
  pavilion: (
    <>
      <path d="M-16 0v-16M16 0v-16M-6 0v-16M6 0v-16" stroke="#b5402a" stroke-width="2.6" />
      <path d="M-20 0h40v3h-40z" fill="#f3e2c4" />
      <path d="M-27-13q10-3 15-15h24q5 12 15 15-14 3-27 3t-27-3z" fill="#0f766e" />
      <circle cy="-30" r="2.6" fill="#f2b705" />
    </>
  ),
  cloud: (
    <path d="M0 0a14 14 0 0 1 0-28h22a26 26 0 0 1 48-14 20 20 0 0 1 34 14h30a14 14 0 0 1 0 28Z" fill="#fff" />
  ),
  /** A curl of mist as painters draw it. */
  curl: (
    <path
      d="M0 0h70M12-9h44a9 9 0 1 0-9-9M20 9h64a8 8 0 1 1-8 8"
      fill="none"
      stroke="#fff"
      stroke-linecap="round"
      stroke-width="4"
    />
  ),
  crane: (
    <>
      <path d="M0 0q10-14 28-12-12 4-16 13 12 0 20 8-14-3-24 0-9 3-20-1Q-6 6 0 0z" fill="#fff" />
      <path d="M28-12q-8 0-14 5l3 3q4-6 11-8zM32 9q-7-5-14-7l-2 3q8 1 16 4z" fill="#33485a" />
      <path d="M-12 8l-13 4" stroke="#33485a" stroke-width="1.6" stroke-linecap="round" />
      <circle cx="-11" cy="7.4" r="1.9" fill="#d8442f" />
    </>
  ),
  junk: (
    <>
      <path d="M-30-6h58q-3 12-14 13h-31Q-27 6-30-6z" fill="#8a4b2d" />
      <path d="M-30-6h58l-1 4h-55z" fill="#b5683f" />
      <path d="M-2-6v-50" stroke="#5d3a28" stroke-width="2.4" />
      <path d="M0-54q22 6 24 42H0zM-4-46q-17 8-18 34h18z" fill="#e2683c" />
      <path
        d="M0-43l17 2M0-32l22 2M0-21l24 1M-4-36l-12 2M-4-26l-16 1"
        stroke="#fbe3c8"
        stroke-width="1.4"
        opacity=".8"
      />
    </>
  ),
  raft: (
    <>
      <path d="M-24 0q24 5 48 0l3-3q-27 4-54 0z" fill="#b98a4d" />
      <path d="M-2-3v-13h5v13z" fill="#34617c" />
      <path d="M-9-15h19L.5-22z" fill="#e0b25c" />
      <path d="M11 6V-24" stroke="#8a6a4f" stroke-width="1.6" />
    </>
  ),
  mine: (
    <>
      <path d="M-15 0v-13a15 15 0 0 1 30 0V0z" fill="#6b5a4d" />
      <path d="M-10 0v-12a10 10 0 0 1 20 0V0z" fill="#33291f" />
      <path d="M-17 0v-15h4V0zM13 0v-15h4V0zM-19-18h38v4h-38z" fill="#b98a4d" />
      <circle cy="-9" r="3" fill="#ffd37a" />
      <path d="M16 0h22l-3-9H19z" fill="#8d99a3" />
      <circle cx="21" cy="1" r="3" fill="#44525c" />
      <circle cx="33" cy="1" r="3" fill="#44525c" />
    </>
  ),
  lantern: (
    <>
      <path d="M0 0v-30" stroke="#8a6a4f" stroke-width="2" />
      <path d="M0-30h10v4" fill="none" stroke="#8a6a4f" stroke-width="2" />
      <ellipse cx="10" cy="-20" rx="5.5" ry="6.5" fill="#e0442c" />
      <path d="M10-13v5M7-27h6M7-13.5h6" stroke="#f2b705" stroke-width="1.8" />
    </>
  ),
};

/** All things, to be put into the page once. */
export const Things = () => (
  <svg width="0" height="0" class="map-things" aria-hidden="true">
    {Object.entries(things).map(([name, drawing]) => (
      <g key={name} id={`map-${name}`}>
        {drawing}
      </g>
    ))}
  </svg>
);

type PutProps = {
  the: string;
  /** Where its feet stand and, if it isn't of the usual size, how large it is: "30 500, 54 512 1.1". */
  at: string;
  opacity?: number;
};

/**
 * Places are parted by a comma and one space; without the space, two places would be read as one.
 * A place is also its key, so it should occur once in a list.
 */
export const Put = ({ the, at, opacity }: PutProps) => (
  <>
    {at.split(', ').map((place) => {
      // "54 512 1.1" gives translate(54 512) scale(1.1), and "222 500" leaves size undefined and
      // gets no scale. The scale acts first, around the foot; the other way round it would move
      // the place too, from 54 to 59.4.
      const [x, y, size] = place.split(' ');
      // The drawing is found by its id, so Things has to be in the same page.
      return (
        <use
          key={place}
          href={`#map-${the}`}
          transform={`translate(${x} ${y})${size ? ` scale(${size})` : ''}`}
          opacity={opacity}
        />
      );
    })}
  </>
);

/**
 * x and y are the summit; height goes down from there and width is measured at the foot.
 */
type PeakProps = {
  x: number;
  y: number;
  width: number;
  height: number;
  rock: string;
  shade: string;
  snow?: boolean;
};

/** A mountain by its summit, lit from the left. */
export function Peak({ x, y, width, height, rock, shade, snow }: PeakProps) {
  // A summit at 212 526 with width 150 and height 90 stands from 137 to 287 at 616.
  const [left, right, foot] = [x - width / 2, x + width / 2, y + height];
  // Takes the way down first and the way sideways second, as shares of height and width, but
  // writes x before y. For the same peak, at(0.06, 0.035) is "217 531".
  const at = (share: number, part: number) =>
    `${Math.round(x + part * width)} ${Math.round(y + share * height)}`;
  // Shade and snow lie over the rock, in this order. The rounded tip is written out in both rock
  // and snow, so a change to one has to be made in the other, or the cap no longer fits.
  return (
    <>
      <path
        d={`M${left} ${foot}L${at(0.06, -0.035)}Q${x} ${y - 4} ${at(0.06, 0.035)}L${right} ${foot}Z`}
        fill={rock}
      />
      <path
        d={`M${x} ${y}Q${at(0.01, 0.02)} ${at(0.06, 0.035)}L${right} ${foot}H${x + width * 0.1}L${at(0.62, 0.04)} ${at(0.4, 0.09)} ${at(0.2, 0)}Z`}
        fill={shade}
      />
      {snow && (
        <path
          d={`M${at(0.36, -0.18)}L${at(0.06, -0.035)}Q${x} ${y - 4} ${at(0.06, 0.035)}L${at(0.38, 0.19)} ${at(0.3, 0.11)} ${at(0.42, 0.05)} ${at(0.3, -0.01)} ${at(0.44, -0.07)} ${at(0.31, -0.12)}Z`}
          fill="#fff"
        />
      )}
    </>
  );
}

type RiverProps = { d: string; width: number };

/**
 * One line stroked three times, widest first. The pale bank shows 2.5 on each side of the water,
 * and the dashes are glints. Without fill="none" the bends would be filled as areas.
 */
export const River = ({ d, width }: RiverProps) => (
  <g fill="none" stroke-linecap="round">
    <path d={d} stroke="#7fc4dc" stroke-width={width + 5} opacity=".55" />
    <path d={d} stroke="#a4dbec" stroke-width={width} />
    <path d={d} stroke="#fff" stroke-opacity=".65" stroke-width="2" stroke-dasharray="16 24" />
  </g>
);

/** Rice on steps of water that follow the slope. */
export const Terraces = ({ x, y, width, steps }: { x: number; y: number; width: number; steps: number }) => (
  <g fill="none" stroke-linecap="round">
    {Array.from({ length: steps }, (_, i) => {
      // Steps get shorter upwards: with width 170 and 6 steps, half goes from 85 to 42.5. No steps
      // draw nothing.
      const half = (width / 2) * (1 - (0.6 * i) / steps);
      // Each step lies 13 above the one before. The control point is 18 up, so the middle of the
      // curve rises by 9.
      const d = `M${Math.round(x - half)} ${y - i * 13}q${Math.round(half)}-18 ${Math.round(2 * half)} 0`;
      return (
        <g key={i}>
          <path d={d} stroke="#e9c25a" stroke-width="9" />
          <path d={d} stroke="#c8e6ee" stroke-width="3.4" transform="translate(0 1)" />
        </g>
      );
    })}
  </g>
);

/** The way from village to village. */
export const Road = ({ places, d = through(places) }: { places: readonly Point[]; d?: string }) => (
  <g fill="none" stroke-linecap="round">
    <path d={d} stroke="#0f2a3a" stroke-opacity=".07" stroke-width="22" transform="translate(0 3)" />
    <path d={d} stroke="#fff" stroke-opacity=".7" stroke-width="22" />
    <path d={d} stroke="#fff1d0" stroke-width="15" />
    <path d={d} stroke="#dfae62" stroke-width="2.6" stroke-dasharray="1 10" />
    {legsOf(places).map((leg) => (
      <path key={leg} class="leg" d={leg} stroke="#f0a830" stroke-width="7" />
    ))}
  </g>
);

type BridgeProps = { from: readonly [number, number]; to: readonly [number, number]; stone?: boolean };

/** Carries the road over a river, seen from above. */
export function Bridge({ from, to, stone }: BridgeProps) {
  // A bridge is a thick straight line, so it takes its angle from its two ends and needs no
  // rotation.
  const d = `M${from.join(' ')}L${to.join(' ')}`;
  // The widths 27 and 20 leave a rim of 3.5 on each side, and 27 also hides the road, whose border
  // is 22 wide. The dashes run across the line and look like planks or joints.
  return (
    <g fill="none">
      <path d={d} stroke={stone ? '#8d9aa3' : '#7a4f30'} stroke-width="27" />
      <path d={d} stroke={stone ? '#d9dfe2' : '#c48b58'} stroke-width="20" />
      <path
        d={d}
        stroke={stone ? '#c1cad0' : '#a87143'}
        stroke-width="20"
        stroke-dasharray={stone ? '1.4 9' : '1.6 5'}
      />
    </g>
  );
}
