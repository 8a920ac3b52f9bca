/** Shows a learner what a translation lacks. */

import { wordsIn } from './keywords';
import { isPlain } from './plain-words';
import { said } from './said';
import { stemOf } from './stems';

export type Piece = { text: string; missed: boolean };

/** The model answer in pieces, with the words that say some keywords. */
export function markWords(model: string, keywords: string[]): Piece[] {
  if (!keywords.length) return [{ text: model, missed: false }];
  const { language } = said(model);
  if (language === 'zh') {
    const words = keywords.map((keyword) => keyword.split('|')[0]!).join('|');
    return model
      .split(new RegExp(`((?:${words})儿?)`))
      .map((text, i) => ({ text, missed: i % 2 === 1 }))
      .filter(({ text }) => text);
  }
  const stems = new Set(wordsIn(keywords));
  return model
    .split(/(\p{L}+)/u)
    .map((text, i) => ({
      text,
      missed: i % 2 === 1 && !isPlain(text, language) && stems.has(stemOf(text, language)),
    }))
    .filter(({ text }) => text);
}
