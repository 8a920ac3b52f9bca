import { publishedSentences } from '@/practice/grammar/at-build/published';
import { grammarTextsOf, ownTextsOf } from '@/syllabus/base';

export const reads = [...ownTextsOf('1'), ...grammarTextsOf('1')];
export default publishedSentences();
