/*
 * Starts the page texts with the default options.
 */
import { startTexts } from '@/discover/start';

startTexts();
