/*
 * Exports the result of `syllabus`, made once on loading.
 */
import { syllabus } from '@/syllabus/at-build/syllabus-file';

export default syllabus();
