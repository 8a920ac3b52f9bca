import { listeningFile } from '@/practice/listening/at-build/files';
import { grammarFiles } from '@/syllabus/at-build/base';
import { type Level, rank } from '@/syllabus/at-build/official';

export const reads = grammarFiles;
export const ofLevel = (level: Level) => ({ [rank(level)]: listeningFile(level) });
