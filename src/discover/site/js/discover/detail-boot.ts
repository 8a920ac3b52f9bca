/*
 * Starts the texts and redraws through window.renderDetail, looked up at each draw, so it may be
 * defined later.
 */
import { startTexts } from '@/discover/start';

startTexts({ draw: () => window.renderDetail?.() });
