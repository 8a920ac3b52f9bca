/** Words that could be defended in place of one that a question asks for. */
import { lexicon } from '@/syllabus/base/lexicon';

/** Measure words, particles and prepositions: what a sentence means doesn't tell which of two is missing in it. */
const helperKind = (text: string) =>
  lexicon
    .get(text)
    ?.classes.replace(/（.*/, '')
    .match(/量|助|介/)?.[0];

/** `same` tells whether two words pass for one another. */
export function rivalsOf(word: string, asked: string[], same: (a: string, b: string) => boolean): string[] {
  const kind = helperKind(word);
  return asked.filter(
    (other) => other !== word && (same(word, other) || (kind && kind === helperKind(other))),
  );
}
