import { plain } from '@/lib/text';

/** A piece of a Chinese text, with its pinyin unless it is a sign or a foreign word. */
export type Piece = { text: string; pinyin?: string };

/** How many characters a word of pinyin reads: one for each syllable, and the 儿 that only adds an r. */
function lengthOf(word: string, characters: string): number {
  let length = 0;
  // Within a word a new syllable begins with a consonant or an apostrophe.
  for (const syllable of plain(word).match(/[^aeiou]*[aeiou]+(?:(?:ng?)?r(?![aeiou]))?/g) ?? []) {
    length++;
    if (/.r$/.test(syllable) && !/^\W?er$/.test(syllable) && characters[length] === '儿') length++;
  }
  return length;
}

/** Parts a Chinese text into the words of its pinyin; gives nothing when the two don't fit together. */
export function wordsOf(text: string, pinyin: string): Piece[] | undefined {
  const pieces: Piece[] = [];
  let rest = text;
  const take = (length: number, word?: string) => {
    if (length) pieces.push({ text: rest.slice(0, length), pinyin: word });
    rest = rest.slice(length);
  };
  for (const word of pinyin.normalize('NFC').match(/[\p{L}\p{N}](?:[’'-]?[\p{L}\p{N}])*/gu) ?? []) {
    const [signs] = rest.match(/^\P{Script=Han}*/u)!;
    // Digits and foreign words stand in both.
    const same = signs.indexOf(word);
    if (same >= 0) {
      take(same + word.length);
      continue;
    }
    take(signs.length);
    const [characters] = rest.match(/^\p{Script=Han}*/u)!;
    const length = lengthOf(word, characters);
    if (!length || length > characters.length) return;
    take(length, word);
  }
  if (/\p{Script=Han}/u.test(rest)) return;
  take(rest.length);
  return pieces;
}
