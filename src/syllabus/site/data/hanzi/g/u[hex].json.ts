/*
 * Exports the result of `strokes`, made once on loading.
 */
import { strokes } from '@/syllabus/at-build/character-files';

export default strokes();
