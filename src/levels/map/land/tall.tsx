/*
 * Paints the upright landscape from back to front, as later shapes in an SVG cover earlier ones.
 * Sky and far peaks come first, then the hills from the highest to the lowest, each followed by
 * what stands on it, and then the shore and the sea. The road comes after all the land, with the
 * bridges and houses on top. The figures are drawn through Put, which needs Things in the page.
 * Moving an element within this order changes what hides it.
 */
import { below, through, wave } from '@/ui/curves';
import { tall } from './places';
import { Bridge, Peak, Put, River, Road, Terraces } from './shapes';

/** The land goes on beside the map, for screens that are wider. */
const [west, east] = [-400, 800];
/**
 * Only the road follows places by itself. Houses, bridges and hills have coordinates of their own,
 * so moving a village means moving its surroundings by hand: the first bridge, from 214 1428 to
 * 170 1460, lies on the leg from 112 1510 to 278 1372. height also serves as the lower limit of
 * the hills and the sea.
 */
const { width, height, places } = tall;

/**
 * y is the level of the hill's edge, and a smaller one lies higher on the map. swing is how far
 * the edge sways, and shift differs from hill to hill so that their edges don't run alike.
 */
type HillProps = { y: number; swing?: number; shift: number; fill: string };
/**
 * Runs from west to east, well past the 390 of the map. Each hill is painted over the feet of what
 * came before: the brown peak at 526 with height 90 ends at 616, behind the hill at 596. A new
 * hill therefore belongs between its neighbours by y, before the things that stand on it.
 */
const Hill = ({ y, swing = 14, shift, fill }: HillProps) => (
  <path d={below(wave(y, swing, shift, west, east), height)} fill={fill} />
);
/**
 * Gives only the middle line; River adds the breadth. A river and its bridge are tied by nothing
 * but their numbers: the one at 1168 passes under the stone bridge, which goes from 1148 to 1184.
 * Whoever changes y has to move the bridge as well.
 */
const river = (y: number, shift: number) => through(wave(y, 13, shift, west, east));

/** Up from the sea: bridges, bamboo, rice, orchards, the mine, snow, and what lies above the clouds. */
export const TallLand = () => (
  <svg class="land land-tall" viewBox={`0 0 ${width} ${height}`} aria-hidden="true">
    <defs>
      <linearGradient id="tallSky" x1="0" y1="0" x2="0" y2="1">
        <stop offset="0" stop-color="#bcdcf8" />
        <stop offset=".2" stop-color="#e6f3fb" />
        <stop offset=".32" stop-color="#fff3dc" />
      </linearGradient>
      <linearGradient id="tallSea" x1="0" y1="0" x2="0" y2="1">
        <stop offset="0" stop-color="#9bdcea" />
        <stop offset="1" stop-color="#4fb0cf" />
      </linearGradient>
      <linearGradient id="mist" x1="0" y1="0" x2="0" y2="1">
        <stop offset="0" stop-color="#fff" stop-opacity="0" />
        <stop offset="1" stop-color="#fff" stop-opacity=".75" />
      </linearGradient>
    </defs>
    <rect x={west} width={east - west} height={height} fill="url(#tallSky)" />
    <circle cx="312" cy="96" r="58" fill="#fff" opacity=".35" />
    <circle cx="312" cy="96" r="40" fill="#ffd58a" />

    <Peak x={-110} y={330} width={330} height={250} rock="#c3dbe9" shade="#aecbde" snow />
    <Peak x={500} y={300} width={360} height={280} rock="#c3dbe9" shade="#aecbde" snow />
    <Peak x={262} y={292} width={330} height={270} rock="#a7c8df" shade="#8fb6d2" snow />
    <Peak x={74} y={372} width={260} height={190} rock="#b7d3e3" shade="#a1c3d8" snow />
    <rect x={west} y="430" width={east - west} height="90" fill="url(#mist)" />

    <Put the="cloud" at="-60 236 1.7, 196 214 1.15" opacity={0.75} />
    <Put the="cloud" at="176 326 1.5, -260 300 1.6, 470 250 1.7" opacity={0.96} />
    <Put the="cloud" at="58 202 1.5" opacity={0.96} />
    <Put the="curl" at="16 262 0.8, 300 356 0.7, 420 150 0.9, -180 190 0.9" opacity={0.9} />
    <Put the="pagoda" at="232 174 0.78" />
    <Put the="pavilion" at="330 294 0.72" />
    <Put the="crane" at="52 84 0.8, 92 58 0.6, 340 186 0.62" />

    <Hill y={486} shift={1.2} fill="#d6e9e6" />
    <Put
      the="pine"
      at="30 500 0.9, 54 512 1.1, 196 492 0.8, 222 500, 352 496 0.9, -60 500 1.1, 460 498 1.1, 490 506 0.9"
    />
    <Peak x={212} y={526} width={150} height={90} rock="#c9b39c" shade="#b59d85" />
    <Peak x={352} y={540} width={130} height={80} rock="#bba58f" shade="#a68f79" />
    <Hill y={596} shift={3} fill="#cbe5d2" />
    <Put the="mine" at="196 616 1.05" />
    <Put the="lantern" at="160 628 0.85" />

    <Hill y={704} swing={12} shift={0.4} fill="#c4e2ba" />
    <Put
      the="orange"
      at="30 664 1.05, 54 680 1.1, 196 668 1.05, 222 684 1.1, 248 668, 212 722 1.15, 242 728, 24 740 1.1, 330 700 1.05, 358 712 1.1, -70 690 1.2, -40 706, 440 700 1.2"
    />

    <Hill y={776} shift={2.2} fill="#d3e6a9" />
    <Terraces x={92} y={868} width={170} steps={6} />
    <Terraces x={356} y={882} width={150} steps={5} />
    <Terraces x={-110} y={880} width={170} steps={6} />
    <Terraces x={520} y={872} width={170} steps={6} />

    <Hill y={904} shift={4.4} fill="#addbb8" />
    <River d={river(1026, 0.6)} width={46} />
    <Put the="raft" at="268 1018 0.95" />
    <Put the="blossom" at="28 968 1.1, 196 958, 336 962 1.15, 362 974 0.9, 470 962 1.2" />
    <Hill y={1056} shift={1.6} fill="#9fd4ad" />

    <River d={river(1168, 3.4)} width={24} />
    <Put the="tree" at="40 1118, 66 1128 1.2, 348 1152, -50 1130 1.2, 450 1140 1.1" />
    <Hill y={1196} shift={5.2} fill="#a4d8a5" />
    <Put
      the="bamboo"
      at="22 1262 1.05, 48 1278 1.15, 196 1248, 222 1264 1.15, 250 1250 1.05, 330 1262 1.1, 358 1276 1.2, 24 1326 1.1, 196 1318 1.05, -30 1290 1.2, -70 1270 1.1, 430 1270 1.2, 470 1284 1.1"
    />

    <Hill y={1336} shift={0.8} fill="#b1dc98" />
    <River d={river(1442, 2.2)} width={26} />
    <Put the="tree" at="34 1400 1.1, 62 1410 1.25, 350 1416 1.1, -60 1400 1.2, 460 1410 1.2" />
    <Hill y={1472} swing={10} shift={4} fill="#c3e295" />

    {/* The shore: sand, foam, and the sea on which a junk comes in. */}
    <path d={below(wave(1592, 9, 1, west, east), height)} fill="#f6e3b4" />
    <path d={below(wave(1624, 8, 2.4, west, east), height)} fill="#fff" opacity=".8" />
    <path d={below(wave(1630, 8, 2.4, west, east), height)} fill="url(#tallSea)" />
    <Put the="junk" at="304 1668 1.15, 40 1650 0.55, 560 1690 0.9, -180 1676 0.9" />
    <g fill="none" stroke="#fff" stroke-linecap="round" stroke-opacity=".55" stroke-width="2.4">
      {[1662, 1690, 1716, 1750, 1790, 1826].map((y, i) => (
        <path
          key={y}
          d={through(wave(y, 3, i * 2, west, east, 44))}
          stroke-dasharray={`${34 + i * 6} ${70 + i * 14}`}
          stroke-dashoffset={i * 37}
        />
      ))}
    </g>

    <Road places={places} />
    <Bridge from={[214, 1428]} to={[170, 1460]} />
    <Bridge from={[222, 1148]} to={[178, 1184]} stone />
    <Put
      the="redHouse"
      at="186 1502 0.95, 202 1222 0.9, 214 1364 0.75, 188 948 0.9, 204 812 0.75, 186 672 0.8"
    />
    <Put
      the="greenHouse"
      at="216 1514 0.78, 196 1352 0.92, 346 1080 0.8, 352 806 0.9, 214 534 0.85, 196 398 0.8"
    />
  </svg>
);
