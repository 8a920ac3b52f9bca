/*
 * Gives the engine's adapter its own global name; the engine's script must have run before, or the
 * name stays undefined.
 */
import type {} from '@/questions/components';

window.QuestionAdapter = window.QE?.adapter;
