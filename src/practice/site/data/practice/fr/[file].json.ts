/*
 * Exports the practice files made for 'fr', with the practice texts as `reads`.
 */
import { practiceFiles, practiceTexts } from '@/practice/at-build/files';

export const reads = practiceTexts;
export default practiceFiles('fr');
