/*
 * Paints a 640 by 400 landscape as bare SVG children, so the caller has to supply the `svg`
 * element around them. Nothing here carries a depth value: what comes later covers what came
 * before, which makes the order of the elements the distance. Sky, sun and clouds come first, then
 * two pale hills, the far wall, a darker hill, the near wall and the darkest hill in front.
 */
import { Cloud, colours, Land } from '@/ui/at-build/brush';
import { Wall } from './wall';

export function GreatWall() {
  // Keep each wall directly before the hill that hides its foot. The far wall runs from right to
  // left and grows from 13 to 24; its last stop at 300, 252 meets the teal ridge at 300, 250 and
  // so slips behind it.
  return (
    <>
      <defs>
        <linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
          <stop offset="0" stop-color="#c4ece5" />
          <stop offset="0.8" stop-color="#fff0d4" />
        </linearGradient>
      </defs>
      <rect width="640" height="400" fill="url(#sky)" />
      <circle cx="456" cy="128" r="62" fill="#ffca6e" />
      <Cloud x={60} y={110} size={0.9} />
      <Cloud x={470} y={160} size={0.8} />
      <Land
        floor={400}
        fill={colours.mist}
        ridge={[
          [-10, 240],
          [60, 176],
          [120, 226],
          [190, 232],
          [420, 236],
          [520, 180],
          [590, 226],
          [650, 190],
        ]}
      />
      <Land
        floor={400}
        fill={colours.mint}
        ridge={[
          [-10, 250],
          [90, 262],
          [200, 216],
          [320, 252],
          [440, 224],
          [540, 262],
          [650, 236],
        ]}
      />
      <Wall
        stops={[
          [660, 234, 13],
          [540, 262, 15],
          [440, 226, 18],
          [300, 252, 24],
        ]}
        towers={[[446, 228, 40]]}
      />
      <Land
        floor={400}
        fill={colours.teal}
        ridge={[
          [-10, 330],
          [120, 300],
          [300, 250],
          [420, 270],
          [540, 312],
          [650, 296],
        ]}
      />
      <Wall
        stops={[
          [-20, 350, 56],
          [110, 322, 50],
          [300, 276, 42],
          [400, 290, 36],
          [520, 330, 32],
          [670, 330, 28],
        ]}
        towers={[[286, 286, 128]]}
      />
      <Land
        floor={400}
        fill={colours.deep}
        ridge={[
          [-10, 350],
          [110, 322],
          [236, 284],
          [330, 280],
          [410, 294],
          [520, 332],
          [650, 334],
        ]}
      />
    </>
  );
}
