/*
 * Gives the engine's renderer its own global name; it has to run after the script that sets
 * `window.QE`.
 */
import type {} from '@/questions/components';

window.UnifiedQRenderer = window.QE?.renderer;
