/** A question as its writer wrote it. */
import { beyond } from '@/syllabus/at-build/cut';
import type { Entries, Explanation, Meaning, Template, Words } from '../paper-format';
import { type PictureName, pictures } from '../pictures';

/** Any entry, seen through the members that the kinds share. */
export type Entry = {
  say?: string | string[];
  read?: string;
  picture?: PictureName;
  fits?: boolean;
  others?: PictureName[];
  answer?: Words;
  wrong?: Words[];
  claim?: string;
  meaning?: Meaning;
  why: Explanation;
} & Partial<Pick<Entries['sentence_meaning_match'], 'means' | 'not' | 'first'>> &
  Partial<Pick<Entries['sentence_pair_match'], 'pairs'>>;

export const inChinese = (words: Words) => (typeof words === 'string' ? words : words.zh);

/** What one sees to be wrong with an entry by itself, and what to do. */
export function faultsOf(entry: Entry, template: Template, level: number): string[] {
  const { say, read, claim, answer, wrong, pairs, picture, others, why } = entry;
  const faults: string[] = [];

  const answers = [answer ?? [], wrong ?? []].flat().map(inChinese);
  const texts = [say ?? [], read ?? [], claim ?? [], answers, pairs ?? []].flat(2);
  const later = new Set(texts.flatMap((text) => beyond(text, level)).map(({ text }) => text));
  if (later.size)
    faults.push(
      `${[...later].map((word) => `“${word}”`).join(', ')} is beyond HSK ${level}; say it with words of the level, or add a name to src/syllabus/everyday.txt`,
    );
  for (const name of [picture ?? [], others ?? []].flat())
    if (!(name in pictures))
      faults.push(`there is no picture "${name}"; add it to src/questions/pictures.ts`);
  if (template === 'cloze_choice' && read?.split('____').length !== 2)
    faults.push('needs one blank, written ____');

  for (const language of ['fr', 'en', 'zh'] as const) {
    const text = why[language] ?? '';
    if (!text.trim()) faults.push(`the explanation in "${language}" is missing`);
    if (/\b(option|answer|réponse|choix) [A-F]\b|选项? ?[A-F]/.test(text))
      faults.push(
        `the explanation in "${language}" names a letter; the build sets the letters, so name the answer itself`,
      );
  }
  return faults;
}
