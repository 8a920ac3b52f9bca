/*
 * Exports the mock questions, worked out once as the module loads.
 */
import { mockQuestions } from '@/practice/at-build/mock';

export default mockQuestions();
