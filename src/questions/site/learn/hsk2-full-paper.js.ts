/*
 * Makes the script for the single paper `hsk2_full`; its record must exist, as `!` checks nothing
 * at run time.
 */
import { readPapers } from '@/questions/at-build/papers';
import { paperScript } from '@/questions/at-build/registry-script';

export { papers as guessesAt } from '@/questions/at-build/asked';

export default paperScript('hsk2_full', (await readPapers()).records['hsk2_full']!);
