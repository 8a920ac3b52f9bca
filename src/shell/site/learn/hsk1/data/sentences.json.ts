import { wordsOfLevel } from '@/syllabus/base';
import { pinyinOf } from '@/syllabus/base/pinyin';

/** How the words of HSK 1 are used; `n` is the number of the word. */
export default wordsOfLevel('1').flatMap((word) =>
  word.sentences.map(({ source, zh, fr, en }) => ({
    n: word.n,
    zh,
    py: pinyinOf(source, 1, word),
    fr,
    en,
  })),
);
