/*
 * Paints the home page's pictures and exports them as one record from file name to painted image.
 * Each row of the table gives a component, the size it is laid out at and the pixel widths wanted,
 * and each width becomes one entry.
 */
import { type FunctionComponent, h } from 'preact';
import { Books } from '@/home/pictures/books';
import { Graduation } from '@/home/pictures/graduation';
import { GreatWall } from '@/home/pictures/great-wall';
import { KiteGirl } from '@/home/pictures/kite-girl';
import { Robot } from '@/home/pictures/robot';
import { Teacher } from '@/home/pictures/teacher';
import { paint } from '@/ui/at-build/brush';

/** The pictures of the home page, each as wide as some screen shows it: a phone decodes no more than that. */
const pictures: [
  name: string,
  Picture: FunctionComponent,
  width: number,
  height: number,
  widest: number,
  ...smaller: number[],
][] = [
  ['hero-girl', KiteGirl, 1440, 800, 1440, 960],
  ['greatwall', GreatWall, 640, 400, 800, 416],
  ['books-3d', Books, 480, 360, 960, 480],
  ['graduation', Graduation, 480, 360, 960, 480],
  ['ai-robot', Robot, 480, 360, 960, 480],
  ['teacher', Teacher, 480, 360, 960, 480, 96],
];

/**
 * The first width keeps the bare name and the later ones add their own, so the last row gives
 * teacher, teacher-480 and teacher-96. The scale is the wanted width over the layout width: 960 /
 * 480 is 2, 96 / 480 is 0.2.
 */
export default Object.fromEntries(
  await Promise.all(
    pictures.flatMap(([name, Picture, width, height, ...shown]) =>
      shown.map(async (wide, i) => [
        i ? `${name}-${wide}` : name,
        await paint(width, height, h(Picture, {}), wide / width),
      ]),
    ),
  ),
);
