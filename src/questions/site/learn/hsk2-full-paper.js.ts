import { paperScript, readPapers } from '@/questions/at-build/papers';

export { paperFiles as reads } from '@/questions/at-build/papers';

export default paperScript('hsk2_full', (await readPapers()).records['hsk2_full']!);
