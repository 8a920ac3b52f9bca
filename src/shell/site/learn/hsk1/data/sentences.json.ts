import { baseFiles, baseWords } from '@/syllabus/at-build/base';
import { pinyinOf } from '@/syllabus/at-build/pinyin';

export const reads = baseFiles;

/** How the words of HSK 1 are used; `n` is the number of the word. */
export default baseWords()
  .filter(({ level }) => level === '1')
  .flatMap((word) =>
    word.sentences.map(({ source, zh, fr, en }) => ({
      n: word.n,
      zh,
      py: pinyinOf(source, 1, word),
      fr,
      en,
    })),
  );
