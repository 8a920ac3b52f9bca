import { type FunctionComponent, h } from 'preact';
import { Books } from '@/home/pictures/books';
import { Graduation } from '@/home/pictures/graduation';
import { GreatWall } from '@/home/pictures/great-wall';
import { KiteGirl } from '@/home/pictures/kite-girl';
import { Robot } from '@/home/pictures/robot';
import { Teacher } from '@/home/pictures/teacher';
import { paint } from '@/ui/at-build/brush';

/** The pictures of the home page again, for screens that show them smaller: a phone decodes no more than it shows. */
const smaller: [name: string, Picture: FunctionComponent, width: number, height: number, shown: number][] = [
  ['hero-girl', KiteGirl, 1440, 800, 960],
  ['greatwall', GreatWall, 640, 400, 416],
  ['books-3d', Books, 480, 360, 480],
  ['graduation', Graduation, 480, 360, 480],
  ['ai-robot', Robot, 480, 360, 480],
  ['teacher', Teacher, 480, 360, 480],
  ['teacher', Teacher, 480, 360, 96],
];

export default Object.fromEntries(
  await Promise.all(
    smaller.map(async ([name, Picture, width, height, shown]) => [
      `${name}-${shown}`,
      await paint(width, height, h(Picture, {}), shown / width),
    ]),
  ),
);
