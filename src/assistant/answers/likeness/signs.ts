/** What a text is compared by: its words, and which of them stand side by side. */
import type { Language } from '@/lib/locale';
import { plain } from '@/lib/text';
import { stemOf } from '@/questions/translation/stems';
import { cut } from '@/syllabus/base/cut';

/** The same numbers and names never come again, but others do. */
const number = /^(?!一$)[\d零一二两三四五六七八九十百千万]+$/;
const name = /^\p{Script=Latin}/u;

const lettersOf = (text: string) => plain(text).replace(/œ/g, 'oe');

const stems = new Map<string, string>();
/** Its language stands first, since “main” is no « main ». */
function stem(word: string, language: 'fr' | 'en'): string {
  const key = `${language[0]}:${word}`;
  let known = stems.get(key);
  if (!known) {
    known = /\d/.test(word) ? '#' : `${language[0]}:${stemOf(word, language)}`;
    stems.set(key, known);
  }
  return known;
}

function* ofChinese(text: string): Generator<string> {
  let last = '';
  for (const piece of cut(text, 6)) {
    if (!/[\p{L}\d]/u.test(piece.text)) continue;
    const word = number.test(piece.text) ? '#' : name.test(piece.text) ? '@' : piece.text;
    yield word;
    if (word.length > 1) for (const sign of word) yield `·${sign}`;
    yield `${last}_${word}`;
    last = word;
  }
}

/** Long words are also told by their beginning, for those that were misspelt or never seen. */
const beginning = 5;

function* ofForeign(text: string, language: 'fr' | 'en'): Generator<string> {
  let last = '';
  for (const word of lettersOf(text).match(/[a-z]+|\d+/g) ?? []) {
    const own = stem(word, language);
    yield own;
    if (word.length > beginning) yield `${language[0]}~${word.slice(0, beginning)}`;
    yield `${last}_${own}`;
    last = own;
  }
}

export const signsOf = (text: string, language: Language): Set<string> =>
  new Set(language === 'zh' ? ofChinese(text) : ofForeign(text, language));
export const isPair = (sign: string): boolean => sign.includes('_');
/** Neither a pair nor a part of a word. */
export const isWord = (sign: string): boolean => !/[_~·]/.test(sign);
