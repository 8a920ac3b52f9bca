import { baseFiles } from '@/syllabus/at-build/base';
import { frenchDictionary } from '@/syllabus/at-build/character-files';

export const reads = baseFiles;
export default frenchDictionary();
