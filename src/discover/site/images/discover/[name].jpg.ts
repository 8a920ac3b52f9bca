import { h } from 'preact';
import { drawings } from '@/discover/at-build/pictures/drawings';
import { type Cut, photographs } from '@/discover/pictures';
import { raster } from '@/ui/at-build/brush';

/** 900 by 600, in 40 kB at most. */
function photograph([drawing, x = 0, y = 0, width = 1200]: Cut): Promise<Buffer> {
  const part = h('g', { transform: `translate(${-x} ${-y})` }, h(drawings[drawing].Scene, {}));
  return raster(width, (width * 2) / 3, part, 900 / width)
    .flatten({ background: '#fff' })
    .jpeg({ quality: 70, mozjpeg: true })
    .toBuffer();
}

const made = Object.entries(photographs).map(async ([name, cut]) => [name, await photograph(cut)] as const);
export default Object.fromEntries(await Promise.all(made));
