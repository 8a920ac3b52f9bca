/*
 * Makes the script for the single paper `hsk1_full`, followed by a line that reports to the
 * console once the paper's own code has run.
 */
import { readPapers } from '@/questions/at-build/papers';
import { paperScript } from '@/questions/at-build/registry-script';

export { papers as guessesAt } from '@/questions/at-build/asked';

const loaded = "console.log('[HSK1 Full Paper] Loaded 40 questions (20 listening + 20 reading)');\n";
export default paperScript('hsk1_full', (await readPapers()).records['hsk1_full']!) + loaded;
