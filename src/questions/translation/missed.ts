/** Shows a learner what a translation lacks. */
import { isLight } from './light-words';
import type { Language } from './said';
import { stemOf } from './stems';

export type Piece = { text: string; missed: boolean };

/** The model answer in pieces, with the words that say some of `missing`. */
export function markWords(model: string, language: Language, missing: string[]): Piece[] {
  const words = missing.flatMap((one) => one.split(/[|+]/));
  const pieces = model.split(language === 'zh' ? new RegExp(`((?:${words.join('|')})儿?)`) : /(\p{L}+)/u);
  const isMissed = (text: string) =>
    language === 'zh' || (!isLight(text, language) && words.includes(stemOf(text, language)));
  return pieces
    .map((text, i) => ({ text, missed: i % 2 === 1 && isMissed(text) }))
    .filter(({ text }) => text);
}
