/*
 * Paints a classroom board of 480 by 360 with one character on each side, and the teacher over its
 * middle. Her group is shifted to x 240, so her own x values count from the axis of the face and
 * paired features mirror around 0. The hair is split in two: one part lies behind shoulders and
 * face, the fringe comes last and covers the forehead.
 */
import { colours, Hanzi } from '@/ui/at-build/brush';

/** A teacher at her board. The face stands in the middle: a round crop shows it as a portrait. */
export function Teacher() {
  // Also the colour of eyes and brows, so the whole face follows a change here.
  const hair = '#26304d';
  // The hair covers 152 to 328 at its widest. The chalk lines under the characters end at 136 and
  // start again at 346, so they remain visible on both sides of her; wider hair or a shifted group
  // would run into them.
  return (
    <>
      <rect width="480" height="360" fill="#dff5f0" />
      <rect x="24" y="26" width="432" height="250" rx="14" fill="#e0a95a" />
      <rect x="36" y="38" width="408" height="226" rx="8" fill={colours.deep} />
      <path d="M36 160 250 38H130L36 92Z" fill="#fff" opacity="0.05" />
      <Hanzi sign="你" x={98} y={126} size={92} fill="#eafaf4" />
      <Hanzi sign="好" x={384} y={126} size={92} fill="#eafaf4" />
      <path
        d="M62 196h74M346 196h74"
        stroke="#eafaf4"
        stroke-width="5"
        stroke-linecap="round"
        opacity="0.45"
      />
      <g transform="translate(240 0)">
        {/* hair behind */}
        <path
          d="M-74 150c-6-76 34-104 74-104s80 28 74 104c-2 34 4 62 14 82-56 22-120 22-176 0 10-20 16-48 14-82Z"
          fill={hair}
        />
        {/* shoulders */}
        <path d="M-134 360c0-70 40-98 92-108h84c52 10 92 38 92 108Z" fill={colours.amber} />
        <path d="M-42 252 0 316l42-64-20-8h-44Z" fill="#fff" />
        <path d="M-44 250-62 286l26 4 36 70 36-70 26-4-18-36L0 330Z" fill="#e08a0b" />
        {/* neck and face */}
        <path d="M-24 200h48v48c-10 22-38 22-48 0Z" fill="#dba67e" />
        <path d="M-54 136c0-44 24-62 54-62s54 18 54 62c0 48-24 84-54 84s-54-36-54-84Z" fill={colours.skin} />
        <ellipse cx="-34" cy="172" rx="11" ry="7" fill="#ee8f7d" opacity="0.5" />
        <ellipse cx="34" cy="172" rx="11" ry="7" fill="#ee8f7d" opacity="0.5" />
        <path
          d="M-30 148c3-8 15-8 18 0M12 148c3-8 15-8 18 0"
          fill="none"
          stroke={hair}
          stroke-width="5"
          stroke-linecap="round"
        />
        <path
          d="M-34 126c6-6 16-6 22-2M12 124c6-4 16-4 22 2"
          fill="none"
          stroke={hair}
          stroke-width="4"
          stroke-linecap="round"
        />
        <path
          d="M-16 184c8 14 24 14 32 0Z"
          fill="#fff"
          stroke="#b4553f"
          stroke-width="4"
          stroke-linejoin="round"
        />
        <path d="M0 152c4 8 5 12-2 14" fill="none" stroke="#cf9068" stroke-width="4" stroke-linecap="round" />
        {/* fringe */}
        <path
          d="M-62 146c-6-56 24-84 62-84s68 28 62 84c-14-10-22-28-26-48-24 16-58 18-82 12-2 14-8 26-16 36Z"
          fill={hair}
        />
      </g>
    </>
  );
}
