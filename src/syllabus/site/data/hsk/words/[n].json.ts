import { recordingOf } from '@/syllabus/at-build/recordings';
import { wordsOfLevel } from '@/syllabus/base';
import { type Level, rank } from '@/syllabus/base/official';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { fileOfWord, type WordUseRecord } from '@/syllabus/syllabus-record';

/** What words mean and how they are used, by their numbers: a hundred words a file, all of one level. */
export function ofLevel(level: Level) {
  const files: Record<string, Record<number, WordUseRecord>> = {};
  for (const word of wordsOfLevel(level)) {
    const sentences = word.sentences.map(({ source, zh, fr, en }) => ({
      zh,
      py: pinyinOf(source, rank(level), word),
      fr,
      en,
    }));
    const file = (files[fileOfWord(word.n)] ??= {});
    file[word.n] = { fr: word.fr, en: word.en, audio: recordingOf(word.text), sentences };
  }
  return files;
}
