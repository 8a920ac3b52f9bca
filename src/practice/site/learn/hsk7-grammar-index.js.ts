/*
 * Writes a script that sets the index on the window, then runs the source of `mergeIndex` on it
 * and `window.ExamData`, which an earlier script has to provide.
 */
import { hsk7Index } from '@/practice/grammar/at-build/table';
import { mergeIndex } from '@/practice/grammar/data';

export default `window.HSK7GrammarIndex = ${JSON.stringify(hsk7Index())};
(${mergeIndex})(window.HSK7GrammarIndex, window.ExamData);\n`;
