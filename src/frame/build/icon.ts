import { readFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';

export const source = 'src/frame/site/icons/icon.svg';

/** The app's icon as a picture. Phones that cut their own corners need it to fill its square. */
export function icon(size: number, { filled = false } = {}): Uint8Array {
  const background = filled ? '#0d9488' : undefined;
  return new Resvg(readFileSync(source), { fitTo: { mode: 'width', value: size }, background })
    .render()
    .asPng();
}
