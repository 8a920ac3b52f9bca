import { itemTexts, ownTexts } from '@/practice/at-build/files';
import { mockQuestions } from '@/practice/at-build/mock';

export const reads = [...itemTexts('1'), ...ownTexts];
export default mockQuestions();
