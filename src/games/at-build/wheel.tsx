/** The flash wheel as the hub shows it, until there is a running one to take a picture of. */
import { colours, Hanzi, raster } from '@/home/pictures/brush';

const words = ['茶', '书', '水', '家', '人', '友', '饭', '车'];
/**
 * One fill for each word, as a sector takes both by the same place; a ninth word needs a ninth
 * fill.
 */
const fills = [colours.amber, '#fff', colours.mint, '#fff', colours.lilac, '#fff', colours.sand, '#fff'];
const radius = 170;

/**
 * Turns are fractions of a circle, clockwise from the top, since y grows downwards: at(0, 170) is
 * 170 above the centre, at(0.25, 170) as far to its right.
 */
const at = (turn: number, distance: number) =>
  [Math.sin(2 * Math.PI * turn) * distance, -Math.cos(2 * Math.PI * turn) * distance] as const;

const Sector = ({ place }: { place: number }) => {
  // Half a place further is the middle of the sector: the first sign stands at a sixteenth of a
  // turn.
  const [x, y] = at((place + 0.5) / words.length, radius * 0.72);
  const edges = [place, place + 1].map((edge) => at(edge / words.length, radius).join(' '));
  // The arc takes the shorter way round, which is right while a sector is less than half the
  // wheel.
  return (
    <>
      <path d={`M0 0L${edges[0]}A${radius} ${radius} 0 0 1 ${edges[1]}Z`} fill={fills[place]} />
      <Hanzi sign={words[place]!} x={x} y={y} size={58} fill={colours.ink} />
    </>
  );
};

/**
 * x and y are the middle of the face; without a sign only a dashed outline is left.
 */
const Tile = ({ sign, x, y }: { sign?: string; x: number; y: number }) => (
  <>
    {sign && <rect x={x - 48} y={y - 50} width={96} height={108} rx={18} fill="#e2cfa4" />}
    <rect
      x={x - 48}
      y={y - 54}
      width={96}
      height={108}
      rx={18}
      fill={sign ? '#fff' : 'none'}
      {...(!sign && { stroke: colours.amber, 'stroke-width': 4, 'stroke-dasharray': '10 8' })}
    />
    {sign && <Hanzi sign={sign} x={x} y={y} size={68} fill={colours.ink} />}
  </>
);

/**
 * The wheel is drawn around its own zero point, then moved and tilted; the pointer stays outside
 * that group and so upright.
 */
export const wheelPicture = (): Promise<Buffer> =>
  raster(
    640,
    400,
    <>
      <rect width={640} height={400} fill="#fdf1d6" />
      <g transform="translate(205 208) rotate(9)">
        <circle r={radius + 12} fill={colours.deep} />
        {words.map((word, place) => (
          <Sector key={word} place={place} />
        ))}
        <circle r={34} fill={colours.deep} />
      </g>
      <path d="M205 52l-17-32h34z" fill={colours.rust} />
      <Tile sign="学" x={460} y={140} />
      <Tile x={570} y={140} />
      <Tile sign="校" x={460} y={275} />
      <Tile sign="生" x={570} y={275} />
    </>,
  )
    .webp({ quality: 84 })
    .toBuffer();
