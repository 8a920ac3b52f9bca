/*
 * Starts the first lesson's screen on load, without awaiting it.
 */
import { showFirstLesson } from '@/lessons/first/screen';

void showFirstLesson();
