/*
 * Paints the scenery that the card pictures share, in one set of four colours. It returns bare
 * shapes, so whatever uses it must place them inside an svg.
 */
import type { ComponentChildren } from 'preact';
import { colours, Land } from '@/ui/at-build/brush';

type Tint = { sky: string; sun: string; hill: string; ground: string };

export const tints = {
  mint: { sky: '#dff5f0', sun: '#ffd993', hill: colours.mist, ground: colours.mint },
  lilac: { sky: '#eceaff', sun: '#fff', hill: '#cfcbfb', ground: colours.lilac },
  sand: { sky: '#fff1d8', sun: '#fff', hill: '#ffdda4', ground: '#f9c169' },
};

/** The stage of a card's picture, 480 by 360: a big sun over two hills. */
export function Backdrop({ tint, children }: { tint: Tint; children: ComponentChildren }) {
  // Later shapes cover earlier ones, which puts the children in front. Both ridges run from -10 to
  // 490, beyond the 480 wide stage, so their ends don't show.
  return (
    <>
      <rect width="480" height="360" fill={tint.sky} />
      <circle cx="240" cy="150" r="120" fill={tint.sun} opacity="0.8" />
      <Land
        floor={360}
        fill={tint.hill}
        ridge={[
          [-10, 240],
          [70, 186],
          [150, 240],
          [250, 256],
          [350, 226],
          [416, 170],
          [490, 220],
        ]}
      />
      <Land
        floor={360}
        fill={tint.ground}
        ridge={[
          [-10, 262],
          [120, 246],
          [260, 252],
          [380, 242],
          [490, 260],
        ]}
      />
      {children}
    </>
  );
}
