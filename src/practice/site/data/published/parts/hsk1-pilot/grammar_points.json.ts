import { publishedPoints } from '@/practice/grammar/at-build/published';
import { commonTexts, grammarTextsOf } from '@/syllabus/base';

export const reads = [...commonTexts, ...grammarTextsOf('1')];
export default publishedPoints();
