/*
 * Paints a rainy street and then the child over it, so the drops fall behind the figure. The child
 * is put together from single paths instead of `Person`, whose body needs something to hide its
 * lower end, while here legs and boots are in view. The shaft comes before the canopy that covers
 * its top, and the second arm comes last so that its hand closes over the shaft.
 */
import { Arm, skin, Thing } from './parts';

/**
 * One panel of the canopy for each colour, which is also its key.
 */
const stripes = ['#ef4444', '#f59e0b', '#facc15', '#34b37a', '#3b82f6', '#8b5cf6'];

/**
 * Scattered by arithmetic instead of chance, so each build draws the same rain: drop 3 is at 753 %
 * 660 = 93 and 21. Starting points up to 659 let drops right of the edge slant into the picture.
 */
const drops = Array.from({ length: 60 }, (_, i) => [(i * 251) % 660, (i * 7) % 420] as const);

/** A child walks through puddles with a colourful umbrella. */
export const Rain = () => (
  <>
    <rect width="640" height="480" fill="#b9cfdc" />
    <g fill="#e3ecf1">
      <path d="M30 96a34 34 0 0 1 12-66 52 52 0 0 1 96-8 40 40 0 0 1 56 38 20 20 0 0 1-6 36Z" />
      <path d="M436 82a30 30 0 0 1 8-58 48 48 0 0 1 88-8 38 38 0 0 1 58 34 18 18 0 0 1-4 32Z" opacity="0.8" />
    </g>
    <path d="M0 316Q120 262 260 300T640 280V480H0Z" fill="#8fbf8a" />
    <path d="M0 372H640V480H0Z" fill="#98a7b0" />
    <path d="M0 368H640V380H0Z" fill="#c9d3d9" />
    {/* bush */}
    <g fill="#2f8f4e">
      <circle cx="494" cy="330" r="46" />
      <circle cx="552" cy="306" r="58" />
      <circle cx="612" cy="334" r="50" />
      <rect x="450" y="330" width="190" height="44" rx="18" />
    </g>
    <g fill="#46ad66">
      <circle cx="536" cy="292" r="26" />
      <circle cx="598" cy="322" r="24" />
      <circle cx="484" cy="322" r="20" />
    </g>
    {/* puddles */}
    <ellipse cx="276" cy="440" rx="164" ry="25" fill="#d6ebf7" />
    <ellipse cx="276" cy="437" rx="120" ry="15" fill="#eef8fd" />
    <ellipse cx="560" cy="428" rx="64" ry="12" fill="#d6ebf7" />
    <g stroke="#5d8fb3" stroke-width="4" stroke-linecap="round" opacity="0.7">
      {drops.map(([x, y]) => (
        <path key={`${x} ${y}`} d={`M${x} ${y}l-7 20`} />
      ))}
    </g>

    {/* legs and boots, one step ahead */}
    <path d="M258 344 228 402M304 344 328 400" stroke={skin} stroke-width="26" stroke-linecap="round" />
    <path d="M212 384h32l-2 38h22q10 0 8 16h-64Z" fill="#dc2f2f" transform="rotate(10 232 410)" />
    <path d="M312 382h32v38h22q10 2 8 16h-62Z" fill="#dc2f2f" />
    <path d="M210 384h34M311 384h34" stroke="#a81e1e" stroke-width="6" stroke-linecap="round" />
    <path d="M238 300H326L332 362H286L281 340 274 362H228Z" fill="#2f6fd1" />
    <path d="M236 228Q281 214 326 228L330 312H232Z" fill="#fbc92c" />
    <Arm clothes="#fbc92c" width={28} d="M242 244Q214 280 208 292" hand={[204, 298]} />
    <path d="M266 204H298V226Q282 240 266 226Z" fill="#f4c6ad" />
    <Thing name="boy-light" x={282} y={166} size={104} />

    {/* umbrella */}
    <path
      d="M352 62V278q0 16-14 16t-14-14"
      fill="none"
      stroke="#6b4a32"
      stroke-width="8"
      stroke-linecap="round"
    />
    {stripes.map((colour, i) => {
      // Panels are 62 wide, so six of them run from 160 to 532, around the shaft.
      const x = 160 + i * 62;
      // Draws the sides together at the tip: 160 becomes 337.6 and 532 becomes 352.48, both at
      // height 38. Neighbours work out their common side alike, with the bend at 251.52 for x =
      // 222, so no gap opens between them.
      const top = (at: number) => `${345 + (at - 345) * 0.04} 38`;
      return (
        <path
          key={colour}
          fill={colour}
          d={`M${x} 128Q${x + 31} 104 ${x + 62} 128Q${x + 62 + (345 - x - 62) * 0.24} 56 ${top(x + 62)}L${top(x)}Q${x + (345 - x) * 0.24} 56 ${x} 128Z`}
        />
      );
    })}
    <path d="M346 40V24" stroke="#6b4a32" stroke-width="8" stroke-linecap="round" />
    <Arm clothes="#fbc92c" width={28} d="M318 244Q346 262 350 240" hand={[352, 230]} />
  </>
);
