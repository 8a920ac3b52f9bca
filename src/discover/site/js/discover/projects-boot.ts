/*
 * Starts the texts with persist set and redraws projects once window.renderProjects is defined.
 */
import { startTexts } from '@/discover/start';

startTexts({ draw: () => window.renderProjects?.(), persist: true });
