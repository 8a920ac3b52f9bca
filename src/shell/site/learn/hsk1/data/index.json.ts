import { commonTexts, wordsOfLevel } from '@/syllabus/base';

export const reads = commonTexts;

/** The words of HSK 1. The native app keeps this file, and those beside it, for days without a network. */
export default wordsOfLevel('1').map(({ n, text, pinyin, fr, en }) => ({ n, zh: text, py: pinyin, fr, en }));
