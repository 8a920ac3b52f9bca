/*
 * Exports what `drawScenes` resolves to, awaited while the module loads.
 */
import { drawScenes } from '@/assistant/scenes';

export default await drawScenes();
