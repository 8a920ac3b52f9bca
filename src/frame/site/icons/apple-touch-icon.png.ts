import { readFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';

export const reads = ['src/frame/site/icons/icon.svg'];
export default new Resvg(readFileSync(reads[0]!), { fitTo: { mode: 'width', value: 180 } }).render().asPng();
