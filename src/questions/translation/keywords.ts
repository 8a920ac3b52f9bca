/** The words of a model answer that carry its sense. `|` parts those that say the same, and digits stand for a number. */
import { hasChinese } from '@/lib/text';
import { shiftsOf } from './numbers';
import { numbersOf, said, unaccented } from './said';

/** Neither the shape of an apostrophe nor a blank between characters says anything. */
const folded = (text: string) =>
  unaccented(text.normalize('NFKC'))
    .replace(/[’‘]/g, "'")
    .replace(/(\p{Script=Han})\s+(?=\p{Script=Han})/gu, '$1');

/** Whether a text has a word or one that says the same. 睡觉 is there in 睡了一觉, too. */
export function hasKeyword(text: string, keyword: string): boolean {
  const plain = folded(text);
  const has = (word: string) =>
    plain.includes(word) || (hasChinese(word) && [...word].every((sign) => plain.includes(sign)));
  if (!/^\d+$/.test(keyword)) return folded(keyword).split('|').some(has);
  const answer = said(text);
  return numbersOf(answer).some(({ value }) => shiftsOf(answer).includes(Number(keyword) - value));
}

export const missingKeywords = (answer: string, keywords: string[]): string[] =>
  keywords.filter((keyword) => !hasKeyword(answer, keyword));

/** How a model answer writes what a keyword stands for: a number, or the beginning of a word. */
export const asInModel = (keyword: string, model: string): string =>
  numbersOf(said(model)).find(({ value }) => String(value) === keyword)?.text ?? keyword.split('|')[0]!;
