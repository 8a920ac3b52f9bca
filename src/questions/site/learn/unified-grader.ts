/*
 * Gives the engine's grader its own global name, read once, so `window.QE` must be there already.
 */
import type {} from '@/questions/components';

window.UnifiedGrader = window.QE?.grader;
