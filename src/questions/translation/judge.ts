/** Whether a translation is right: it has enough of the words that carry the sense, and says nothing else. */
import { exchanges, withoutTurns } from './apart';
import { mixesClauses } from './clauses';
import { denies } from './denial';
import { missingKeywords } from './keywords';
import { type Language, numbersOf, type Said, said } from './said';

/** These are no numbers by themselves: midi, half, neuf. */
const vague =
  /midi|minuit|noon|midnight|mid-?day|moitié|half|半|demi|quart|second|aine$|dozen|neuf$|century|siècle/;

/** Eight in the evening is 20h. */
const onTheClock = /点|heure|\dh|\d h(?!\p{L})|o’clock|\d ?[ap]\.?m|(?<!\p{L})at /u;

/** Another number in the place of the one that was asked for. */
function changesNumbers(answer: Said, given: Said[]): boolean {
  const asked = given.flatMap(numbersOf).map(({ value }) => value);
  const named = numbersOf(answer);
  const shifts = onTheClock.test(answer.text) ? [0, 12, -12] : [0];
  const strange = named.filter(
    ({ value }) => value > 1 && !shifts.some((shift) => asked.includes(value + shift)),
  );
  const isMissing = asked.some((one) => !named.some(({ value }) => value === one));
  // “Both” is “tous les deux”.
  return strange.some(({ text, value }) => isMissing || (value > 2 && !vague.test(text)));
}

/** Whether an answer says no where all others say yes, or the other way round. 不贵 is also 便宜. */
function changesDenial(answer: Said, given: Said[]): boolean {
  const denials = (one: Said) => [denies(one), denies(withoutTurns(one))];
  const own = denials(answer);
  return !given.some((one) => denials(one).some((denial) => own.includes(denial)));
}

const than: Record<Language, RegExp> = { zh: /比/, fr: / qu(?:e |’)/, en: / than / };

/** Whether a comparison is turned round: 我比他高. */
function changesSides(answer: Said, given: Said[]): boolean {
  const side = (one: Said): Said => ({ ...one, text: one.text.split(than[one.language])[0]! });
  return (
    [answer, ...given].every(({ text, language }) => than[language].test(text)) &&
    exchanges(side(answer), given.map(side))
  );
}

type Translated = {
  /** What stands in the question or in the model answer is never held against a translation: “noon” may be 中午 or 12点. */
  materials?: object[];
  correct?: unknown;
  grading?: { keywords?: string[]; minHitRate?: number };
};

/** Enough of the keywords, where an item doesn't say how many. */
const usualShare = 0.7;

function hasKeywords({ grading }: Translated, answer: string): boolean {
  const keywords = grading?.keywords ?? [];
  const found = keywords.length - missingKeywords(answer, keywords).length;
  return keywords.length > 0 && found / keywords.length >= (grading?.minHitRate || usualShare);
}

export function isTranslation(item: Translated, answer: string): boolean {
  if (!hasKeywords(item, answer)) return false;
  const [question = {}] = item.materials ?? [];
  const given = [said('text' in question ? String(question.text) : ''), said(String(item.correct ?? ''))];
  const own = said(answer, given[1]!.language);
  // Where a word is missing, 没人 may say it in another way.
  const isWhole = !missingKeywords(answer, item.grading!.keywords!).length;
  return !(
    ((isWhole || !denies(own)) && changesDenial(own, given)) ||
    changesNumbers(own, given) ||
    changesSides(own, given) ||
    mixesClauses(own, given[1]!, item.grading!.keywords!) ||
    exchanges(withoutTurns(own), given.map(withoutTurns))
  );
}
