import { listeningFile } from '@/practice/listening/at-build/files';
import { recordingFiles } from '@/syllabus/at-build/recordings';
import { grammarTextsOf, ownTextsOf } from '@/syllabus/base';
import { type Level, rank } from '@/syllabus/base/official';

export const reads = (level: Level) => [...ownTextsOf(level), ...grammarTextsOf(level), ...recordingFiles];
export const ofLevel = (level: Level) => ({ [rank(level)]: listeningFile(level) });
