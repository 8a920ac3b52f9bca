/*
 * Starts the texts with persist set; drawing does nothing until window.KorvaReco exists.
 */
import { startTexts } from '@/discover/start';

startTexts({ draw: () => window.KorvaReco?.render(), persist: true });
