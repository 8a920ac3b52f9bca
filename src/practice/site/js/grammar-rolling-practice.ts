/*
 * Starts the rolling grammar screen as soon as the script runs.
 */
import { startRolling } from '@/practice/grammar/rolling/screen';

startRolling();
