/*
 * Starts `loadPaper` as soon as the script runs on the page.
 */
import { loadPaper } from '@/questions/paper-loader';

loadPaper();
