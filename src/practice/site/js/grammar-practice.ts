/*
 * Starts the grammar fill-in screen as soon as the script runs.
 */
import { startFillIn } from '@/practice/grammar/fill-in/screen';

startFillIn();
