/*
 * Exports the result of `dictionary`, made once on loading.
 */
import { dictionary } from '@/syllabus/at-build/character-files';

export default dictionary();
