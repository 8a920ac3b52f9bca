/** A piece of a Chinese text, with its pinyin unless it is a sign or a foreign word. */
export type Piece = { text: string; pinyin?: string };

const plain = (pinyin: string) => pinyin.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** How many characters of `rest` a word of pinyin reads: one for each syllable, and the 儿 that only adds an r. */
function lengthOf(word: string, rest: string): number | undefined {
  if (rest.toLowerCase().startsWith(word.toLowerCase())) return word.length;
  let at = 0;
  // Within a word a new syllable begins with a consonant or an apostrophe.
  for (const syllable of plain(word).match(/[^aeiou]*[aeiou]+(?:(?:ng?)?r(?![aeiou]))?/g) ?? []) {
    if (!/^\p{Script=Han}/u.test(rest.slice(at))) return;
    at++;
    if (/.r$/.test(syllable) && !/^\W?er$/.test(syllable) && rest[at] === '儿') at++;
  }
  return at || undefined;
}

/** Parts a Chinese text into the words of its pinyin; gives nothing when the two don't fit together. */
export function wordsOf(text: string, pinyin: string): Piece[] | undefined {
  const pieces: Piece[] = [];
  let rest = text;
  const skip = () => {
    const [signs] = rest.match(/^[^\p{L}\p{N}]*/u)!;
    if (signs) pieces.push({ text: signs });
    rest = rest.slice(signs.length);
  };
  for (const word of pinyin.normalize('NFC').match(/[\p{L}\p{N}](?:[’'-]?[\p{L}\p{N}])*/gu) ?? []) {
    skip();
    const length = lengthOf(word, rest);
    if (!length) return;
    const own = rest.slice(0, length);
    pieces.push(/\p{Script=Han}/u.test(own) ? { text: own, pinyin: word } : { text: own });
    rest = rest.slice(length);
  }
  skip();
  return rest ? undefined : pieces;
}
