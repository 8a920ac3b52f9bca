import { quickScripts } from '@/practice/at-build/quick';
import { baseFiles } from '@/syllabus/at-build/base';

export const reads = baseFiles;
export default quickScripts();
