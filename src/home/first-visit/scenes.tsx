/*
 * Draws two tour pictures as SVG scenes and turns a scene into WebP bytes. Small shapes (card,
 * text line, picture, word, tick) are placed by plain numbers on a shared canvas of 1280 by 800.
 * What stands inside a card is measured from the corner of that card, everything else from the
 * corner of the canvas. Later shapes cover earlier ones, so the order of the elements is the order
 * of the layers.
 */
import target from 'icon:fluent-emoji-flat/bullseye';
import boy from 'icon:fluent-emoji-flat/man-light';
import robot from 'icon:fluent-emoji-flat/robot';
import girl from 'icon:fluent-emoji-flat/woman-medium-dark';
import teacher from 'icon:fluent-emoji-flat/woman-teacher-medium-light';
import type { ComponentChildren } from 'preact';
import { Cloud, colours, Hanzi, Land, raster } from '@/ui/at-build/brush';
import { type Point, through } from '@/ui/curves';

/*
 * Pictures of the tour for screens that are still to come, with no word that would need a translation. `build/screens.ts`
 * takes the others from the running app.
 */

const width = 1280;
/**
 * The wizard's image element declares the same 1280 by 800, so a new size or proportion has to be
 * changed there as well.
 */
const height = 800;

/**
 * `x` and `y` give the top left corner. Children are placed relative to that corner.
 */
type Box = {
  x: number;
  y: number;
  w: number;
  h: number;
  fill?: string;
  r?: number;
  children?: ComponentChildren;
};

/**
 * The shadow is the same rectangle 10 units lower, drawn first so that only its bottom edge shows.
 * The group shifts the origin: in a card at x 70, a child at x 90 lands at 160 on the canvas.
 * Nothing is clipped, so children have to fit within `w` and `h` by their own numbers.
 */
const Card = ({ x, y, w, h, fill = '#fff', r = 28, children }: Box) => (
  <g transform={`translate(${x} ${y})`}>
    <rect y={10} width={w} height={h} rx={r} fill={colours.deepest} opacity={0.1} />
    <rect width={w} height={h} rx={r} fill={fill} />
    {children}
  </g>
);

/** A line of text too small to read. */
const Line = ({ x, y, w, fill = '#c9d9d6', h = 14 }: Omit<Box, 'h'> & { h?: number }) => (
  <rect x={x} y={y} width={w} height={h} rx={h / 2} fill={fill} />
);

/**
 * Here `x` and `y` are the centre, unlike in `Card`: size 100 at (90, 120) covers 40 to 140 across
 * and 70 to 170 down. The view box takes the icon's own size, so icons of different sizes all
 * scale to `size`.
 */
const Picture = ({ of, x, y, size }: { of: typeof robot; x: number; y: number; size: number }) => (
  <svg
    x={x - size / 2}
    y={y - size / 2}
    width={size}
    height={size}
    viewBox={`0 0 ${of.size} ${of.size}`}
    // The markup comes from the installed picture set.
    dangerouslySetInnerHTML={{ __html: of.body }}
  />
);

/**
 * Spreads the signs evenly around `x`, one step being 1.04 times the size. Two signs of size 74
 * around 255 are 76.96 apart and get x 216.52 and 293.48. The middle is found with `text.length`,
 * which counts UTF-16 units, so it is right for signs that take one unit each.
 */
const Word = ({
  text,
  x,
  y,
  size,
  fill = colours.ink,
}: {
  text: string;
  x: number;
  y: number;
  size: number;
  fill?: string;
}) => (
  <>
    {[...text].map((sign, i) => (
      <Hanzi
        key={i}
        sign={sign}
        x={x + (i - (text.length - 1) / 2) * size * 1.04}
        y={y}
        size={size}
        fill={fill}
      />
    ))}
  </>
);

/**
 * The path is drawn around the origin, so the translation sets its place and the scale grows it
 * from there. The stroke scales too: at size 0.8 its width of 7 becomes 5.6.
 */
const Tick = ({ x, y, size = 1 }: { x: number; y: number; size?: number }) => (
  <path
    d="M-14 1-4 11 15-10"
    transform={`translate(${x} ${y}) scale(${size})`}
    fill="none"
    stroke="#fff"
    stroke-width={7}
    stroke-linecap="round"
    stroke-linejoin="round"
  />
);

/**
 * Listed in walking order, from left to right. The index decides the look in `Path`: 0 and 1 are
 * done and get a tick, 2 is under way and gets a halo, and later ones stay white.
 */
const stations: [sign: string, ...Point][] = [
  ['你', 170, 610],
  ['好', 400, 480],
  ['家', 640, 580],
  ['水', 860, 420],
  ['学', 1100, 270],
];

/**
 * `Path` strokes this curve twice: in full as a wide white road, then as a thin amber line clipped
 * at x 640. That is the x of the third station, so moving that station means changing the clip
 * width too.
 */
const road = through(stations.map(([, x, y]) => [x, y]));

/** The learning path: two stations done, one under way. */
export const Path = () => (
  <>
    <rect width={width} height={height} fill="#dff4ef" />
    <circle cx={1000} cy={190} r={110} fill={colours.sand} />
    <Cloud x={180} y={210} size={1.6} />
    <Cloud x={620} y={150} size={1.2} />
    <Land
      ridge={[
        [0, 420],
        [250, 300],
        [520, 430],
        [800, 270],
        [1040, 380],
        [1280, 290],
      ]}
      floor={height}
      fill="#b9e4dc"
    />
    <Land
      ridge={[
        [0, 560],
        [300, 440],
        [620, 540],
        [960, 380],
        [1280, 480],
      ]}
      floor={height}
      fill="#8fd3c8"
    />
    <Land
      ridge={[
        [0, 740],
        [420, 660],
        [860, 710],
        [1280, 620],
      ]}
      floor={height}
      fill={colours.teal}
    />
    <path d={road} fill="none" stroke="#fff" stroke-width={34} stroke-linecap="round" />
    <clipPath id="walked">
      <rect width={640} height={height} />
    </clipPath>
    <path d={road} fill="none" stroke={colours.amber} stroke-width={12} clip-path="url(#walked)" />
    {stations.map(([sign, x, y], i) => (
      <g key={sign}>
        {i === 2 && <circle cx={x} cy={y} r={102} fill={colours.amber} opacity={0.3} />}
        <circle cx={x} cy={y + 8} r={78} fill={colours.deepest} opacity={0.15} />
        <circle cx={x} cy={y} r={78} fill={i < 2 ? colours.deep : i === 2 ? colours.amber : '#fff'} />
        <Hanzi sign={sign} x={x} y={y} size={92} fill={i > 2 ? '#7b9197' : '#fff'} />
        {i < 2 && (
          <>
            <circle cx={x + 58} cy={y - 56} r={28} fill={colours.amber} stroke="#fff" stroke-width={6} />
            <Tick x={x + 58} y={y - 56} size={0.8} />
          </>
        )}
      </g>
    ))}
  </>
);

/** The tutor answers, and a teacher is there. */
export const Teachers = () => (
  <>
    <rect width={width} height={height} fill="#e3f3f0" />
    <Card x={70} y={60} w={640} h={680}>
      <Picture of={robot} x={90} y={120} size={100} />
      <rect x={160} y={60} width={410} height={180} rx={30} fill="#eeefff" />
      <Word text="你想喝什么" x={365} y={125} size={70} />
      <Line x={195} y={190} w={220} fill={colours.lilac} />
      <rect x={190} y={290} width={400} height={120} rx={30} fill={colours.deep} />
      <Word text="我想喝茶" x={390} y={350} size={78} fill="#fff" />
      <Picture of={robot} x={90} y={520} size={100} />
      <rect x={160} y={460} width={320} height={120} rx={30} fill="#eeefff" />
      <Word text="很好" x={255} y={520} size={74} />
      <Picture of={target} x={400} y={520} size={70} />
    </Card>
    <Card x={760} y={60} w={450} h={420} fill={colours.sand}>
      <Picture of={teacher} x={225} y={220} size={320} />
    </Card>
    {[girl, boy].map((of, i) => (
      <Card key={i} x={760 + i * 235} y={520} w={215} h={220} fill={i ? '#d9dcff' : '#c9ece5'}>
        <Picture of={of} x={107} y={112} size={150} />
      </Card>
    ))}
  </>
);

/**
 * The scene is called as a plain function, not mounted as a component, so it gets no props and
 * cannot use hooks.
 */
export const draw = (Scene: () => ComponentChildren): Promise<Buffer> =>
  raster(width, height, Scene()).webp({ quality: 84 }).toBuffer();
