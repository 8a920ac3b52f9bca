import { grammarTable } from '@/practice/grammar/at-build/table';
import { normalisedTable } from '@/practice/grammar/data';
import { baseFiles } from '@/syllabus/at-build/base';

export const reads = baseFiles;
export default `window.KorvaGrammarData = (${normalisedTable})(${JSON.stringify(grammarTable())});\n`;
