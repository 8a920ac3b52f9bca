import { baseFiles, baseWords } from '@/syllabus/at-build/base';

export const reads = baseFiles;

/** The words of HSK 1. The native app keeps this file, and those beside it, for days without a network. */
export default baseWords()
  .filter(({ level }) => level === '1')
  .map(({ n, text, pinyin, fr, en }) => ({ n, zh: text, py: pinyin, fr, en }));
