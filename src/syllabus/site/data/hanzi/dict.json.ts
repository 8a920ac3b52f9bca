import { dictionary } from '@/syllabus/at-build/character-files';
import { characterFiles } from '@/syllabus/base';

export const reads = characterFiles;
export default dictionary();
