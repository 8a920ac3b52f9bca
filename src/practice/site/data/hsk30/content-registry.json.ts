/*
 * Exports the grammar registry, worked out once as the module loads.
 */
import { registry } from '@/practice/grammar/at-build/core-files';

export default registry();
