import { courseFolder } from '@/lessons/at-build/course';
import { lessonIndex } from '@/lessons/at-build/files';

export const reads = [courseFolder];
export default lessonIndex();
