/*
 * Exports the finished lesson index, computed once when the module loads.
 */
import { lessonIndex } from '@/lessons/at-build/files';

export default lessonIndex();
