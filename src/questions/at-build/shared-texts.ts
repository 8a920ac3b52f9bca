/** The texts that the papers for HSK 2 and HSK 3 are made from, checked like papers that stand by themselves. */
import { readdirSync, readFileSync } from 'node:fs';
import type { Problem } from '@/syllabus/at-build/check';
import type { PaperParts } from '../paper-format';
import { buildPaper, type Fault } from './build-paper';
import { readPapers } from './papers';
import { sameJudgements } from './true-false';

const folder = 'src/questions/written';

/** Where a question begins in a formatted file, or its part. */
function lineOf(source: string, { template, question = 0 }: Fault): number {
  const lines = source.split('\n');
  const part = lines.findIndex((line) => line.startsWith(`  ${template}: [`));
  const begins = lines.flatMap((line, i) => (i > part && /^ {4}\{/.test(line) ? i : []));
  return (begins[question - 1] ?? Math.max(part, 0)) + 1;
}

/** The texts by their names, like `hsk2-1`, and what is to be mended in them. No question stands in two, nor in a paper. */
export async function sharedTexts() {
  const texts: Record<string, PaperParts> = {};
  const problems: Problem[] = [];
  const asked = new Map((await readPapers()).asked);
  const names = readdirSync(folder).flatMap((file) => file.match(/^(.*)\.ts$/)?.[1] ?? []);
  for (const name of names.sort()) {
    const file = `${folder}/${name}.ts`;
    const source = readFileSync(file, 'utf8');
    const { default: text } = (await import(`../written/${name}.ts`)) as { default: PaperParts };
    texts[name] = text;
    for (const fault of buildPaper(name.replace('-', '_'), text, asked).problems)
      problems.push({ place: `${file}:${lineOf(source, fault)}`, problem: fault.problem });
  }
  for (const level of ['hsk2', 'hsk3']) {
    const own = Object.entries(texts).filter(([name]) => name.startsWith(level));
    for (const { papers, problem } of sameJudgements(Object.fromEntries(own)))
      for (const name of papers) problems.push({ place: `${folder}/${name}.ts`, problem });
  }
  return { texts, problems };
}
