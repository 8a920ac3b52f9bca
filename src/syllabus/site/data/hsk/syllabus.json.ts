import { baseFiles } from '@/syllabus/at-build/base';
import { syllabus } from '@/syllabus/at-build/syllabus-file';

export const reads = baseFiles;
export default syllabus();
