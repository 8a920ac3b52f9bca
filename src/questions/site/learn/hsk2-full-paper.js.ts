import { paperScript, readPapers } from '@/questions/at-build/papers';

export { papers as guessesAt } from '@/questions/at-build/asked';
export { paperFiles as reads } from '@/questions/at-build/papers';

export default paperScript('hsk2_full', (await readPapers()).records['hsk2_full']!);
