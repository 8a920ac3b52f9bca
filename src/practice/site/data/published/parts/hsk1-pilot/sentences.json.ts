import { publishedSentences } from '@/practice/grammar/at-build/published';
import { grammarTextsOf, textsOf } from '@/syllabus/at-build/base';

export const reads = [...textsOf('1'), ...grammarTextsOf('1')];
export default publishedSentences();
