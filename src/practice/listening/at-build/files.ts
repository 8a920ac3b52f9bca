/** The sentences of each level for the listening practice. */

import { recordingOf } from '@/syllabus/at-build/recordings';
import { sentencesOfLevel } from '@/syllabus/at-build/sentences';
import type { Level } from '@/syllabus/base/official';
import type { ListeningFile } from '../bank';

/** From here on each character more makes a sentence one step harder. */
const easy = 3;

export const listeningFile = (level: Level): ListeningFile => ({
  level: `hsk${level.replace('-', '')}`,
  sentences: sentencesOfLevel(level).map(({ id, zh, pinyin, fr, en, words }) => ({
    id,
    zh,
    pinyin,
    en,
    fr,
    refId: recordingOf(zh) ?? '',
    difficulty: Math.max(1, zh.length - easy),
    words,
  })),
});
