/*
 * Starts the lesson player as soon as the script runs, without awaiting it.
 */
import { startLesson } from '@/lessons/player/player';

void startLesson();
