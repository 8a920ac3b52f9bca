/*
 * Exports the practice files of the default call, with `reads` joining base files, course folder
 * and own texts in one list.
 */
import { courseFolder } from '@/lessons/at-build/course';
import { ownTexts, practiceFiles } from '@/practice/at-build/files';
import { baseFiles } from '@/syllabus/at-build/base';

export const reads = [...baseFiles, courseFolder, ...ownTexts];
export default practiceFiles();
