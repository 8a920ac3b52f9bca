import { itemTexts, ownTexts } from '@/practice/at-build/files';
import { mockQuestions } from '@/practice/at-build/mock';
import { textsOf } from '@/syllabus/at-build/base';

export const reads = [...textsOf('1'), ...itemTexts, ...ownTexts];
export default mockQuestions();
