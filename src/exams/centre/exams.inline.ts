/*
 * Draws the exam list as soon as the script runs.
 */
import { showPapers } from './screen';

showPapers();
