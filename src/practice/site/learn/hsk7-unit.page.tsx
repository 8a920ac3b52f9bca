/*
 * Renders the common drill page for level 7 and names the word folder in `reads`.
 */
import { DrillPage } from '@/practice/drills/page';

export const reads = ['src/syllabus/words'];
export default () => <DrillPage level="7" />;
