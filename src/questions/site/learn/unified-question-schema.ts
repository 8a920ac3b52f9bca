/*
 * Gives the engine's schema its own global name, taken from `window.QE` as it is at that moment.
 */
import type {} from '@/questions/components';

window.UnifiedQuestionSchema = window.QE?.schema;
