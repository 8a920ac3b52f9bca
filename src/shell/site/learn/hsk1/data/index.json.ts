import { meaningsOfLevel } from '@/syllabus/base';

/** The words of HSK 1. The native app keeps this file, and those beside it, for days without a network. */
export default meaningsOfLevel('1').map(({ n, text, pinyin, fr, en }) => ({
  n,
  zh: text,
  py: pinyin,
  fr,
  en,
}));
