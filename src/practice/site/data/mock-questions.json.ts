import { ownTexts } from '@/practice/at-build/files';
import { mockQuestions } from '@/practice/at-build/mock';
import { baseFiles } from '@/syllabus/at-build/base';

export const reads = [...baseFiles, ...ownTexts];
export default mockQuestions();
