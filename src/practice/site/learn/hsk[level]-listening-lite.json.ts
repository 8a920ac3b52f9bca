/*
 * Gives a level's listening file under the level's rank as the only key.
 */
import { listeningFile } from '@/practice/listening/at-build/files';
import { type Level, rank } from '@/syllabus/base/official';

export const ofLevel = (level: Level) => ({ [rank(level)]: listeningFile(level) });
