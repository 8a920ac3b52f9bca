/** The texts of the papers for HSK 4 and HSK 6. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { Problem } from '@/syllabus/at-build/check';
import { checkText as checkHsk4 } from '../hsk4/at-build/text-rules';
import { checkLetters } from '../hsk6/at-build/items';
import { readOwn } from '../hsk6/at-build/own';
import { checkText as checkHsk6 } from '../hsk6/at-build/text-rules';
import { type Block, readWritten } from './written';

export const textsFolder = 'src/questions/written';

const rulesOf: Record<string, typeof checkHsk6> = { hsk4: checkHsk4, hsk6: checkHsk6 };

/** Every text by its name, like `hsk4-1`, and what is to be mended in them. */
export function checkedTexts() {
  const texts = new Map<string, Block[]>();
  const problems: Problem[] = [];
  for (const file of readdirSync(textsFolder)) {
    const [, name, level = '', n] = file.match(/^((hsk\d)-(\d))\.txt$/) ?? [];
    const check = rulesOf[level];
    if (!name || !check) continue;
    const blocks = readWritten(readFileSync(`${textsFolder}/${file}`, 'utf8'));
    texts.set(name, blocks);
    check(
      blocks,
      (line, problem) => problems.push({ place: `${textsFolder}/${file}:${line}`, problem }),
      Number(n),
    );
  }
  const ownFile = `${textsFolder}/hsk6-own.txt`;
  const own = existsSync(ownFile) ? readOwn(readFileSync(ownFile, 'utf8')) : new Map();
  checkLetters({ texts, own }, (name, line, problem) => {
    problems.push({ place: `${textsFolder}/${name}.txt:${line}`, problem });
  });
  return { texts, own, problems };
}
