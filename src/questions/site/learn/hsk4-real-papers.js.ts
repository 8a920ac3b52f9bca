import { existsSync, readFileSync } from 'node:fs';
import { realPaper } from '@/questions/hsk4/at-build/real-paper';
import { addPapers } from '@/questions/registry';

const text = 'src/questions/written/hsk4-1.txt';
export const reads = ['src/questions/written'];

function script(): string {
  if (!existsSync(text)) return '// This paper is not written yet.\n';
  const { record, problems } = realPaper(readFileSync(text, 'utf8'));
  if (problems.length) throw Object.assign(new Error(`${text} has faults`), { problems });
  const { paper, questions } = record;
  return `(${addPapers})(${JSON.stringify({ papers: { [paper.id!]: paper }, questions })});\n`;
}

export default script();
