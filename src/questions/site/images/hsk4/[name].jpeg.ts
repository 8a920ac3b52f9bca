import { readFileSync } from 'node:fs';
import { drawPicture } from '@/questions/at-build/pictures';
import { readWritten } from '@/questions/at-build/written';
import type { PictureName } from '@/questions/pictures';

export const reads = ['src/questions/written'];

/** Questions 96 to 100, the last block of the text, have one each. */
const asked = readWritten(readFileSync('src/questions/written/hsk4-1.txt', 'utf8')).at(-1)!.questions;
const files = asked.map(
  async ({ fields }, i) => [`41001_pic${i + 1}`, await drawPicture(fields[1] as PictureName)] as const,
);

export default Object.fromEntries(await Promise.all(files));
