/*
 * Exports the result of `frenchDictionary`, made once on loading.
 */
import { frenchDictionary } from '@/syllabus/at-build/character-files';

export default frenchDictionary();
