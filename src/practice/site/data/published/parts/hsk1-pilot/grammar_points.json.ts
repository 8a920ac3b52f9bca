import { publishedPoints } from '@/practice/grammar/at-build/published';
import { commonTexts, grammarTextsOf } from '@/syllabus/at-build/base';

export const reads = [...commonTexts, ...grammarTextsOf('1')];
export default publishedPoints();
