import { syllabus } from '@/syllabus/at-build/syllabus-file';
import { baseFiles } from '@/syllabus/base';

export const reads = baseFiles;
export default syllabus();
