/*
 * Publishes the word rain, which the path script reads as it loads.
 */
import { wordRain } from '../../rain';

window.KorvaPluie = wordRain();
