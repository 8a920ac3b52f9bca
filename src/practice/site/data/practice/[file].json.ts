import { courseFolder } from '@/lessons/at-build/course';
import { practiceFiles } from '@/practice/at-build/files';
import { baseFiles } from '@/syllabus/at-build/base';

export const reads = [
  ...baseFiles,
  courseFolder,
  ...['dialogues', 'idioms', 'pictures'].map((name) => `src/practice/${name}.txt`),
];
export default practiceFiles();
