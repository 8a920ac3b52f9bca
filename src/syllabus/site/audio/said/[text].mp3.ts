/*
 * Exports what `recordings` returns, called once as the module loads.
 */
import { recordings } from '@/syllabus/at-build/recordings';

export default recordings();
