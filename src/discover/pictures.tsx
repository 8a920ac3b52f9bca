import { settings } from '@/lib/settings';

/** Where the pictures lie, seen from any page of Discover. */
export const folder = `${settings.hostingOrigin || '..'}/images/discover/`;

const part = (drawing: string, x: number, y: number, width: number) =>
  `${drawing}.svg#svgView(viewBox(${x},${y},${width},${(width * 2) / 3}))`;

/** Whatever a screen can show of China, by its name. Sights are parts of the picture of their city. */
const pictures = {
  beijing: 'beijing.svg',
  shanghai: 'shanghai.svg',
  guangzhou: 'guangzhou.svg',
  shenzhen: 'shenzhen.svg',
  wuhan: 'wuhan.svg',
  jingzhou: 'jingzhou.svg',
  fields: 'fields.svg',
  campus: 'campus.svg',
  gorge: 'gorge.svg',
  silk: 'silk.svg',
  templeOfHeaven: part('beijing', 460, 140, 480),
  cantonTower: part('guangzhou', 420, 90, 480),
  yellowCraneTower: part('wuhan', 600, 190, 420),
  cityWall: part('jingzhou', 576, 214, 480),
  pagoda: part('jingzhou', 100, 270, 390),
  harvest: part('fields', 330, 330, 690),
  river: part('gorge', 345, 320, 660),
  library: part('campus', 240, 240, 720),
};
export type PictureName = keyof typeof pictures;

export const addressOf = (name: PictureName): string => folder + pictures[name];

/** A picture of 3 by 2 for cards and banners. It is decoration: the words beside it say what it shows. */
export const Picture = ({ of, eager }: { of: PictureName; eager?: boolean }) => (
  <img
    src={addressOf(of)}
    width={600}
    height={400}
    alt=""
    loading={eager ? undefined : 'lazy'}
    decoding="async"
  />
);
