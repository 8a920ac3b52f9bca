/** Finds words that a sentence doesn’t have. */
import { plainly, wordsIn } from './keywords';
import { isPlain } from './plain-words';
import { type Said, wordsOf } from './said';
import { stemOf } from './stems';

/** Whether an answer has a word that learners know well, and that none of the keywords has. */
export function hasOthers(answer: Said, keywords: string[], everyday: string[]): boolean {
  const { language } = answer;
  const asked = wordsIn(keywords);
  const isStrange = (word: string) => !isPlain(word, language) && !asked.includes(word);
  if (language !== 'zh') {
    const stems = new Set(wordsOf(answer).map((word) => stemOf(word, language)));
    return everyday.some((word) => stems.has(word) && isStrange(word));
  }
  const rest = asked
    .sort((a, b) => b.length - a.length)
    .reduce((text, word) => text.replaceAll(word, ' '), plainly(answer.text));
  return everyday.some((word) => rest.includes(word) && isStrange(word));
}
