/*
 * Gives the engine's question types their own global name, which is undefined unless `window.QE`
 * is set first.
 */
import type {} from '@/questions/components';

window.QuestionTypes = window.QE?.types;
