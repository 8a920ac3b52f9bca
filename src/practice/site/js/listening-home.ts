/*
 * Starts the listening hub as soon as the script runs.
 */
import { startHub } from '@/practice/listening/hub/screen';

startHub();
