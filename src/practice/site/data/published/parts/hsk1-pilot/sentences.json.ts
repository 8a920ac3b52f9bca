import { publishedSentences } from '@/practice/grammar/at-build/published';
import { baseFiles } from '@/syllabus/at-build/base';

export const reads = baseFiles;
export default publishedSentences();
