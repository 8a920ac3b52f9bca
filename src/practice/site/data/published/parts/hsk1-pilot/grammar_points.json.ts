/*
 * Exports the published grammar points, worked out once as the module loads.
 */
import { publishedPoints } from '@/practice/grammar/at-build/published';

export default publishedPoints();
