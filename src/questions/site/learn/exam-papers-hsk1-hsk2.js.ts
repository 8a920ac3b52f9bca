/*
 * Makes a script that builds the registry on the page from four papers. The source text of
 * `createRegistry` is written into it and called there with the papers as JSON, so that function
 * may use nothing from outside its own body.
 */
import { readPapers } from '@/questions/at-build/papers';
import { createRegistry } from '@/questions/registry';

export { papers as guessesAt } from '@/questions/at-build/asked';

const { hsk1, hsk1_listening, hsk1_reading, hsk2 } = (await readPapers()).records;
export default `window.ExamPapersV2 = (${createRegistry})(${JSON.stringify({ hsk1, hsk1_listening, hsk1_reading, hsk2 })});\n`;
