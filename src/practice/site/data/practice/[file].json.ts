import { practiceFiles } from '@/practice/at-build/files';
import { baseFiles } from '@/syllabus/at-build/base';

export const reads = baseFiles;
export default practiceFiles();
