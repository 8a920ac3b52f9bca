import { paperScript, readPapers } from '@/questions/build/papers';

export const reads = ['src/questions/papers'];

const paper = (await readPapers()).records['hsk1_full'];
export default paper ? paperScript('hsk1_full', paper) : '// This paper is not written yet.\n';
