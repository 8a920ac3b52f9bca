/*
 * Starts the sheet of a grammar point as soon as the script runs.
 */
import { showPoint } from '@/syllabus/point/screen';

showPoint();
