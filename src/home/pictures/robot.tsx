/*
 * Paints a robot and its speech bubble on a lilac backdrop. The robot's group is shifted by 200
 * sideways only, so its x values mirror around 0 while its y values remain those of the picture.
 * Parts overlap in painting order: arms under hands and body, ears and neck under the head, the
 * face on top.
 */
import { colours, Hanzi } from '@/ui/at-build/brush';
import { Backdrop, tints } from './backdrop';

/** The study helper, with an answer ready. */
export function Robot() {
  // The grey shadows retrace the right edge of the shapes under them, with radius 34 on the body
  // and 58 on the head, so a change of shape needs the same change in its shadow. The neck spans
  // 196 to 222 and bridges the gap between the head, which ends at 208, and the body, which begins
  // at 214. The ears show 14 units on each side of the head. The tip of the bubble lands at 340,
  // 170, to the right of the head.
  return (
    <Backdrop tint={tints.lilac}>
      <ellipse cx="200" cy="322" rx="120" ry="16" fill={colours.night} opacity="0.2" />
      <g transform="translate(200 0)">
        {/* body and arms */}
        <path
          d="M-66 252c-34 4-44 28-40 50"
          fill="none"
          stroke={colours.teal}
          stroke-width="22"
          stroke-linecap="round"
        />
        <path
          d="M64 252c34-6 46-28 52-54"
          fill="none"
          stroke={colours.teal}
          stroke-width="22"
          stroke-linecap="round"
        />
        <circle cx="118" cy="188" r="17" fill="#fff" />
        <circle cx="-106" cy="308" r="16" fill="#fff" />
        <path
          d="M-70 248a34 34 0 0 1 34-34h72a34 34 0 0 1 34 34v40a34 34 0 0 1-34 34h-72a34 34 0 0 1-34-34Z"
          fill="#fff"
        />
        <path d="M10 214h26a34 34 0 0 1 34 34v40a34 34 0 0 1-34 34H10c20-20 26-80 0-108Z" fill="#e3e9f5" />
        <circle cx="0" cy="266" r="21" fill={colours.teal} />
        <path
          d="M-8 266 -2 273 9 259"
          fill="none"
          stroke="#fff"
          stroke-width="5"
          stroke-linecap="round"
          stroke-linejoin="round"
        />
        {/* head */}
        <rect x="-18" y="196" width="36" height="26" fill="#c9d3e6" />
        <path d="M0 66V40" stroke="#c9d3e6" stroke-width="7" />
        <circle cx="0" cy="34" r="12" fill={colours.amber} />
        <rect x="-112" y="112" width="30" height="52" rx="14" fill={colours.teal} />
        <rect x="82" y="112" width="30" height="52" rx="14" fill={colours.teal} />
        <rect x="-98" y="62" width="196" height="146" rx="58" fill="#fff" />
        <path d="M40 62a58 58 0 0 1 58 58v30a58 58 0 0 1-58 58H6c50-24 62-102 34-146Z" fill="#e3e9f5" />
        <rect x="-74" y="88" width="148" height="94" rx="42" fill={colours.ink} />
        <path
          d="M-46 132c4-16 24-16 28 0M18 132c4-16 24-16 28 0"
          fill="none"
          stroke="#6fe6d6"
          stroke-width="8"
          stroke-linecap="round"
        />
        <path
          d="M-14 150c6 9 22 9 28 0"
          fill="none"
          stroke="#6fe6d6"
          stroke-width="6"
          stroke-linecap="round"
        />
      </g>
      {/* what it says */}
      <g transform="translate(384 96)">
        <path
          d="M-62-34a24 24 0 0 1 24-24h76a24 24 0 0 1 24 24v58a24 24 0 0 1-24 24h-50l-32 26 4-26h2a24 24 0 0 1-24-24Z"
          fill={colours.indigo}
        />
        <Hanzi sign="问" x={0} y={-6} size={84} fill="#fff" />
      </g>
    </Backdrop>
  );
}
