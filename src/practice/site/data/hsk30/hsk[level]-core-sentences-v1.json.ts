import { coreSentences } from '@/practice/grammar/at-build/core-files';
import { baseFiles } from '@/syllabus/at-build/base';

export const reads = baseFiles;
export default coreSentences();
