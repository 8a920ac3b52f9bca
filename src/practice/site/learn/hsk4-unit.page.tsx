/*
 * Renders the common drill page for level 4.
 */
import { DrillPage } from '@/practice/drills/page';

export default () => <DrillPage level="4" />;
