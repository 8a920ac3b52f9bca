import { characterFiles } from '@/syllabus/at-build/base';
import { dictionary } from '@/syllabus/at-build/character-files';

export const reads = characterFiles;
export default dictionary();
