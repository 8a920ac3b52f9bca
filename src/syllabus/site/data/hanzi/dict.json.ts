import { baseFiles } from '@/syllabus/at-build/base';
import { dictionary } from '@/syllabus/at-build/character-files';

export const reads = baseFiles;
export default dictionary();
