import { readFileSync } from 'node:fs';
import { realPaper } from '@/questions/hsk4/at-build/real-paper';
import { addPapers } from '@/questions/registry';

export { papers as guessesAt } from '@/questions/at-build/asked';

const text = 'src/questions/written/hsk4-1.txt';
export const reads = [text];

const { record, problems } = realPaper(readFileSync(text, 'utf8'));
if (problems.length) throw Object.assign(new Error(`${text} has faults`), { problems });
const { paper, questions } = record;

export default `(${addPapers})(${JSON.stringify({ papers: { [paper.id!]: paper }, questions })});\n`;
