/** Words that would be right as well, and therefore are no wrong answers. */
import type { LessonWord } from '../../lesson';

/** Whether one word can be defended where the other is asked for. */
export const alike = (a: LessonWord, b: LessonWord): boolean =>
  a.hanzi === b.hanzi || a.like.includes(b.hanzi) || b.like.includes(a.hanzi);

/** Classes whose words stand in the same places of a sentence: things and people, what is said of them, and the rest. */
const kinds = ['名代数', '动形', '副介连量助叹前后'];
const kindOf = ({ pos }: LessonWord) => kinds.findIndex((classes) => pos && classes.includes(pos[0]!));

const empty = new Set('un une le la les de du des en et se ou to the an of or in at on'.split(' '));
const wordsOf = (text: string) =>
  (text.toLowerCase().match(/\p{L}{2,}/gu) ?? []).filter((word) => !empty.has(word));

/** Whether a translation says what a word means, in whatever form: « connaître » in « ils ne nous connaissent pas ». */
export function says(translation: string, meaning: string): boolean {
  const said = wordsOf(translation).map((word) => word.slice(0, 4));
  return wordsOf(meaning.replace(/\(.*?\)/g, '')).some((word) => said.includes(word.slice(0, 4)));
}

/**
 * Whether a word can also stand in the gap that another one leaves. Where both fit the sentence, its translation has to
 * tell the missing one, and only that.
 */
export function fitsToo(
  other: LessonWord,
  missing: LessonWord,
  translation: string,
  meaningOf: (word: LessonWord) => string,
): boolean {
  if (alike(other, missing) || other.hanzi.includes(missing.hanzi) || missing.hanzi.includes(other.hanzi))
    return true;
  return (
    kindOf(other) === kindOf(missing) &&
    (!says(translation, meaningOf(missing)) || says(translation, meaningOf(other)))
  );
}
