import { publishedSentences } from '@/practice/grammar/at-build/published';
import { grammarFiles, textsOf } from '@/syllabus/at-build/base';

export const reads = [...textsOf('1'), ...grammarFiles];
export default publishedSentences();
