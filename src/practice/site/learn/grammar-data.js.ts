/*
 * Writes a script as text: the source of `normalisedTable`, called in the browser on the table as
 * JSON, so that function must not lean on imports or outer names.
 */
import { grammarTable } from '@/practice/grammar/at-build/table';
import { normalisedTable } from '@/practice/grammar/data';

export default `window.KorvaGrammarData = (${normalisedTable})(${JSON.stringify(grammarTable())});\n`;
