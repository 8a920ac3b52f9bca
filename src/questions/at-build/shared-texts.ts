/** What is to be mended in the texts for HSK 2 and HSK 3, which are checked like papers that stand by themselves. */
import { readFileSync } from 'node:fs';
import type { Problem } from '@/syllabus/at-build/check';
import { buildPaper, type Fault } from './build-paper';
import { readPapers } from './papers';
import { explainedTexts } from './shared-papers';
import { sameJudgements } from './true-false';
import { folder } from './written';

/** Where a question begins in a formatted file, or its part. */
function lineOf(source: string, { template, question = 0 }: Fault): number {
  const lines = source.split('\n');
  const part = lines.findIndex((line) => line.startsWith(`  ${template}: [`));
  const begins = lines.flatMap((line, i) => (i > part && /^ {4}\{/.test(line) ? i : []));
  return (begins[question - 1] ?? Math.max(part, 0)) + 1;
}

/** No question stands in two texts, nor in a paper of its own. */
export async function faultsOfTexts(): Promise<Problem[]> {
  const problems: Problem[] = [];
  const asked = new Map((await readPapers()).asked);
  const fileOf = (name: string) => `${folder}/${name}.ts`;
  for (const [name, text] of explainedTexts) {
    const source = readFileSync(fileOf(name), 'utf8');
    for (const fault of buildPaper(name.replace('-', '_'), text, asked).problems)
      problems.push({ place: `${fileOf(name)}:${lineOf(source, fault)}`, problem: fault.problem });
  }
  for (const level of ['hsk2', 'hsk3']) {
    const own = explainedTexts.filter(([name]) => name.startsWith(level));
    for (const { papers, problem } of sameJudgements(Object.fromEntries(own)))
      for (const name of papers) problems.push({ place: fileOf(name), problem });
  }
  return problems;
}
