/*
 * Paints the landscape for the wide map with the same shapes as the tall one, again from back to
 * front: sky, peaks, slopes with what grows on them, shore and sea, then the road with bridges and
 * houses over it. Here the way runs from left to right, so the slopes and the shore follow
 * hand-set points where a level wave wouldn't do. Its gradients have ids of their own, because ids
 * count for the whole page and the tall land may be in it too.
 */
import { below, points, through, wave } from '@/ui/curves';
import { wide } from './places';
import { Bridge, Peak, Put, River, Road, Terraces } from './shapes';

/**
 * Sky and view box follow these sizes and the road follows places, but the rest is set by hand. If
 * the first village left 88 640, the red house at 150 622 would stay behind.
 */
const { width, height, places } = wide;

/**
 * As on the tall map, y is the level of the edge, and shift sets the hills apart from each other.
 */
type HillProps = { y: number; swing?: number; shift: number; fill: string };
/**
 * Goes 60 past the map on both sides, from -60 to 1340, so that no end of the edge comes into
 * view. Hills cover what was painted before them, so a thing placed on a slope has to come after
 * it.
 */
const Hill = ({ y, swing = 14, shift, fill }: HillProps) => (
  <path d={below(wave(y, swing, shift, -60, width + 60, 120), height)} fill={fill} />
);

/** The land rises towards the mountains. */
const rise = points('560 620, 700 566, 840 520, 960 478, 1080 430, 1180 420, 1300 440');

/** The same way as on the tall map, from the sea on the left to the summit on the right. */
export const WideLand = () => (
  <svg class="land land-wide" viewBox={`0 0 ${width} ${height}`} aria-hidden="true">
    <defs>
      <linearGradient id="wideSky" x1="0" y1="0" x2="0" y2="1">
        <stop offset="0" stop-color="#b9daf7" />
        <stop offset=".7" stop-color="#fff2d8" />
      </linearGradient>
      <linearGradient id="wideSea" x1="0" y1="0" x2="0" y2="1">
        <stop offset="0" stop-color="#9bdcea" />
        <stop offset="1" stop-color="#55b4d2" />
      </linearGradient>
    </defs>
    <rect width={width} height={height} fill="url(#wideSky)" />
    <circle cx="700" cy="170" r="82" fill="#fff" opacity=".35" />
    <circle cx="700" cy="170" r="58" fill="#ffd58a" />
    <Put the="cloud" at="440 130, 560 260 0.8" opacity={0.75} />
    <Put the="crane" at="560 96, 612 70 0.75, 500 74 0.6" />

    <Peak x={560} y={440} width={420} height={170} rock="#d3e4ea" shade="#c2d8e2" snow />
    <Peak x={800} y={350} width={460} height={260} rock="#c0d9e7" shade="#abcade" snow />
    <Peak x={1250} y={250} width={420} height={340} rock="#b3cfe2" shade="#9dc0d8" snow />
    <Peak x={1084} y={226} width={520} height={400} rock="#a5c6de" shade="#8db4d1" snow />
    <Put the="cloud" at="890 330 1.9, 1120 316 1.4" opacity={0.95} />
    <Put the="cloud" at="1052 246 1.9" opacity={0.97} />
    <Put the="curl" at="850 210 1.1, 1168 108 0.9, 330 200 0.9" opacity={0.9} />
    <Put the="pagoda" at="1234 206" />
    <Put the="pavilion" at="930 292 0.9" />

    <Hill y={574} swing={12} shift={2} fill="#cde6da" />
    <path d={below(rise, height)} fill="#c3e0d2" />
    <Put the="pine" at="1040 448, 1062 440 1.2, 1178 424 1.1, 1204 428 1.35, 1232 434, 920 496" />
    <Peak x={1064} y={470} width={190} height={110} rock="#c9b39c" shade="#b59d85" />
    <path
      d={below(points('760 640, 860 600, 960 566, 1080 540, 1200 530, 1320 540'), height)}
      fill="#bfe0b8"
    />
    <Put the="mine" at="1064 560 1.05" />
    <Put the="lantern" at="1022 560 0.9" />
    <Hill y={606} swing={9} shift={0.6} fill="#b9dfb0" />
    <Put the="bamboo" at="300 624, 322 634 1.15, 404 630 1.05, 426 640 1.2, 448 628, 282 640 1.1" />
    <Put
      the="orange"
      at="960 650 1.1, 990 636, 1016 654 1.15, 1046 640, 1078 656 1.1, 1110 642, 1144 660 1.15"
    />
    <Terraces x={796} y={640} width={170} steps={6} />
    <River d={through(points('560 800, 586 740, 548 690, 566 640, 690 604'))} width={30} />
    <Put the="raft" at="568 716 0.9" />
    <River d={through(points('300 800, 282 720, 306 670, 290 612'))} width={20} />
    <Put the="blossom" at="690 668 1.2, 716 680" />
    <Hill y={690} swing={9} shift={3.2} fill="#a9d99b" />
    <Put the="orange" at="880 706 1.2, 912 716 1.1, 944 704" />
    <Put the="tree" at="1010 712 1.3, 1044 722 1.1, 1180 708 1.4, 1214 720 1.1, 460 712 1.2" />

    <path
      d={below(points('-80 640, 0 652, 70 680, 150 704, 240 722, 340 752, 420 790'), 900)}
      fill="#f6e3b4"
    />
    <path
      d={below(points('-80 668, 0 680, 70 704, 150 728, 240 748, 320 790'), 900)}
      fill="#fff"
      opacity=".8"
    />
    <path d={below(points('-80 674, 0 686, 70 710, 150 734, 240 754, 320 796'), 900)} fill="url(#wideSea)" />
    <Put the="junk" at="36 754 0.7" />

    <Road places={places} />
    <Bridge from={[278, 598]} to={[306, 614]} />
    <Bridge from={[556, 584]} to={[584, 602]} stone />
    <Put the="redHouse" at="150 622 0.95, 430 590 0.9, 806 512 0.85, 930 552 0.9" />
    <Put the="greenHouse" at="284 548 0.9, 560 534 0.85, 700 622 0.9, 1060 396 0.8" />
  </svg>
);
