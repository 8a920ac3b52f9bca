/** The texts of the papers for HSK 4 to HSK 6. */
import { basename } from 'node:path';
import type { Problem } from '@/syllabus/at-build/check';
import { filesBelow, textOf } from '../../../build/reads.ts';
import { checkText as checkHsk4 } from '../hsk4/at-build/text-rules';
import { plan as planOfHsk5 } from '../hsk5/at-build/plan';
import { checkLetters, type Source } from '../hsk6/at-build/items';
import { readOwn } from '../hsk6/at-build/own';
import { checkText as checkHsk6 } from '../hsk6/at-build/text-rules';
import { checkPlain } from './kinds';
import { folder, readWritten } from './written';

const rulesOf: Record<string, typeof checkHsk6> = {
  hsk4: checkHsk4,
  hsk5: (blocks, tell) => checkPlain(blocks, planOfHsk5, 5, tell),
  hsk6: checkHsk6,
};

type Tell = (file: string, line: number, problem: string) => void;

/** A paper takes blocks from several texts, so no question may stand in two, nor an answer to what one hears in HSK 6. */
function checkRepeats(texts: Source['texts'], tell: Tell): void {
  const seen = new Map<string, string>();
  for (const [file, blocks] of texts)
    for (const [i, { questions }] of blocks.entries())
      for (const { text, fields, line } of questions)
        for (const key of file.startsWith('hsk6') && i < 3
          ? fields.slice(-4)
          : [[text, ...fields].join(' | ')]) {
          const first = seen.get(key);
          if (first) tell(file, line, `“${key}” stands in ${first}, too`);
          else seen.set(key, `${file}.txt:${line}`);
        }
}

/** The texts by their names, like `hsk4-1`, those of one level or all, and what is to be mended in them. */
export function checkedTexts(asked = 'hsk') {
  const texts: Source['texts'] = new Map();
  const problems: Problem[] = [];
  const tell: Tell = (file, line, problem) => {
    problems.push({ place: `${folder}/${file}.txt:${line}`, problem });
  };
  const read = (file: string) => readWritten(textOf(`${folder}/${file}.txt`));
  const files = filesBelow(folder).map((file) => basename(file, '.txt'));
  for (const file of files.filter((file) => file.startsWith(asked)).sort()) {
    const [, level = '', n] = file.match(/^(hsk\d)-(\d)$/) ?? [];
    const check = rulesOf[level];
    if (!check) continue;
    texts.set(file, read(file));
    check(texts.get(file)!, (line, problem) => tell(file, line, problem), Number(n));
  }
  checkRepeats(texts, tell);
  const own: Source['own'] = files.includes('hsk6-own') ? readOwn(read('hsk6-own')) : new Map();
  checkLetters({ texts, own }, tell);
  return { texts, own, problems };
}

/** The texts for the papers of a level. The site has no paper with a fault. */
export function soundTexts(level: string): Source {
  const { problems, ...source } = checkedTexts(level);
  if (problems.length)
    throw Object.assign(new Error(`the texts for ${level} have faults`), {
      problems: problems.map(({ place, problem }) => `${place}: ${problem}`),
    });
  return source;
}
