import { commonTexts, readSame, wordsOfLevel } from '@/syllabus/base';
import { candidate, meanAlike } from '@/syllabus/items/pool';

export const alikeFiles = commonTexts;

/** Each word of HSK 1 with those after it whose meaning would do for it as well: "爱 喜欢". */
export function alikeWords(): string[] {
  const same = readSame();
  const words = wordsOfLevel('1').map(candidate);
  return words.flatMap((word, index) => {
    const others = words.slice(index + 1).filter((other) => meanAlike(word, other, same));
    return others.length ? [[word, ...others].map(({ text }) => text).join(' ')] : [];
  });
}
