import { grammarTable } from '@/practice/grammar/at-build/table';
import { normalisedTable } from '@/practice/grammar/data';
import { commonTexts, grammarFiles } from '@/syllabus/base';

export const reads = [...commonTexts, ...grammarFiles];
export default `window.KorvaGrammarData = (${normalisedTable})(${JSON.stringify(grammarTable())});\n`;
