import { settings } from '@/lib/settings';
import type { DrawingName } from './at-build/pictures/drawings';

/** A drawing, or the part of it that begins at x, y and is two thirds as high as it is wide. */
export type Cut = readonly [drawing: DrawingName, x?: number, y?: number, width?: number];

/** Whatever a screen can show of China, by its name. Sights are parts of the picture of their city. */
export const pictures = {
  beijing: ['beijing'],
  shanghai: ['shanghai'],
  guangzhou: ['guangzhou'],
  shenzhen: ['shenzhen'],
  wuhan: ['wuhan'],
  jingzhou: ['jingzhou'],
  fields: ['fields'],
  campus: ['campus'],
  gorge: ['gorge'],
  silk: ['silk'],
  papers: ['papers'],
  harbour: ['harbour'],
  railway: ['railway'],
  race: ['race'],
  fair: ['fair'],
  lake: ['lake'],
  park: ['park'],
  energy: ['energy'],
  terraces: ['terraces'],
  workshop: ['workshop'],
  templeOfHeaven: ['beijing', 460, 140, 480],
  cantonTower: ['guangzhou', 420, 90, 480],
  yellowCraneTower: ['wuhan', 600, 190, 420],
  cityWall: ['jingzhou', 576, 214, 480],
  pagoda: ['jingzhou', 100, 270, 390],
  harvest: ['fields', 330, 330, 690],
  river: ['gorge', 345, 320, 660],
  library: ['campus', 240, 240, 720],
  students: ['campus', 400, 440, 540],
  readers: ['papers', 300, 370, 600],
  ship: ['harbour', 90, 350, 660],
  containers: ['harbour', 160, 470, 330],
  crane: ['harbour', 690, 280, 510],
} satisfies Record<string, Cut>;

/** The same, served as small photographs are: the native app and the recommendations ask for them by these names. */
export const photographs = {
  'agriculture-machinery': ['fields'],
  'community-banner': ['lake'],
  'competition-banner': ['race'],
  'discover-agritech': ['energy'],
  'discover-scholarship': ['campus', 240, 240, 720],
  'discover-shanghai': ['shanghai'],
  'edu-banner': ['campus'],
  'event-banner': ['fair'],
  'health-banner': ['park'],
  'hero-bg': ['energy'],
  'hero-from-ref': ['campus', 420, 470, 495],
  'news-banner': ['papers'],
  'rec-3gorges': ['gorge'],
  'rec-agri': ['terraces'],
  'yangtze-three-gorges': ['gorge', 345, 320, 660],
} satisfies Record<string, Cut>;

export type PhotographName = keyof typeof photographs;
export type PictureName = keyof typeof pictures | keyof typeof photographs;

export const cutOf = (name: PictureName): Cut => ({ ...pictures, ...photographs })[name];

/** Where the pictures lie, seen from any page of Discover. */
export const folder = `${settings.hostingOrigin || '..'}/images/discover/`;

export function pictureAddress(name: PictureName): string {
  if (name in photographs) return `${folder}${name}.jpg`;
  const [drawing, x, y, width] = cutOf(name);
  const view = width ? `#svgView(viewBox(${x},${y},${width},${(width * 2) / 3}))` : '';
  return `${folder}${drawing}.svg${view}`;
}

/** A picture of 3 by 2 for cards and banners. It is decoration: the words beside it say what it shows, and come first. */
export const Picture = ({ of }: { of: PictureName }) => (
  <img src={pictureAddress(of)} width={600} height={400} alt="" loading="lazy" decoding="async" />
);
