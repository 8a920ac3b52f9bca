import { courseFolder } from '@/lessons/at-build/course';
import { lessonFiles } from '@/lessons/at-build/files';
import { baseFiles } from '@/syllabus/at-build/base';

export const reads = [courseFolder, ...baseFiles];
export default lessonFiles();
