import { publishedPoints } from '@/practice/grammar/at-build/published';
import { commonTexts, grammarFiles } from '@/syllabus/at-build/base';

export const reads = [...commonTexts, ...grammarFiles];
export default publishedPoints();
