import { paperScript, readPapers } from '@/questions/at-build/papers';

export { paperFiles as reads } from '@/questions/at-build/papers';

const paper = (await readPapers()).records['hsk2_full'];
export default paper ? paperScript('hsk2_full', paper) : '// This paper is not written yet.\n';
