/*
 * Starts the lesson page as soon as the script runs.
 */
import { showMyLesson } from './screen';

showMyLesson();
