import { baseFiles, baseWords } from '@/syllabus/at-build/base';
import { officialWords, rank } from '@/syllabus/at-build/official';
import { pinyinOf } from '@/syllabus/at-build/pinyin';
import { recordingOf } from '@/syllabus/at-build/recordings';
import { fileOfWord, type WordUseRecord } from '@/syllabus/syllabus-record';

export const reads = baseFiles;

const written = new Map(baseWords().map((word) => [word.n, word]));

/** What the words mean and how they are used, a hundred words a file. A word that nobody has written yet has no entry. */
const files: Record<string, Record<number, WordUseRecord>> = {};
for (const { n, text } of officialWords) {
  files[fileOfWord(n)] ??= {};
  const word = written.get(n);
  if (!word) continue;
  files[fileOfWord(n)]![n] = {
    fr: word.fr,
    en: word.en,
    audio: recordingOf(text),
    sentences: word.sentences.map(({ source, zh, fr, en }) => ({
      zh,
      py: pinyinOf(source, rank(word.level), word),
      fr,
      en,
    })),
  };
}
export default files;
