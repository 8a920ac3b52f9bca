/*
 * Exports the published sentences, worked out once as the module loads.
 */
import { publishedSentences } from '@/practice/grammar/at-build/published';

export default publishedSentences();
