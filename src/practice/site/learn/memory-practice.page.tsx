/*
 * Renders the common practice page as `memory-practice` and names the word folder in `reads`.
 */
import { PracticePage } from '@/practice/page';

export const reads = ['src/syllabus/words'];
export default () => <PracticePage name="memory-practice" />;
