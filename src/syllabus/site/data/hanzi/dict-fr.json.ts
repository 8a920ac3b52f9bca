import { characterFiles } from '@/syllabus/at-build/base';
import { frenchDictionary } from '@/syllabus/at-build/character-files';

export const reads = characterFiles;
export default frenchDictionary();
