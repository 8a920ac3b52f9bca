/** Whether a translation is right: it has enough of the words that carry the sense, and says nothing else. */
import { exchanges, withoutTurns } from './apart';
import { mixesClauses } from './clauses';
import { changesDenial, denies } from './denial';
import { hasKeyword, missingKeywords } from './keywords';
import { changesNumbers } from './numbers';
import { changesRoles, changesSides } from './roles';
import { said } from './said';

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
  const keywords = item.grading!.keywords!;
  // In the words of the model, 舒服 isn't 不舒服, even where the question does without a “not”: uncomfortable.
  const isLikeModel = keywords.every((keyword) => hasKeyword(answer, keyword.split('|')[0]!));
  return !(
    changesDenial(own, isLikeModel && !denies(own) ? [given[1]!] : given) ||
    changesNumbers(own, given) ||
    changesSides(own, given, keywords) ||
    changesRoles(own, given[1]!) ||
    mixesClauses(own, given[1]!, keywords) ||
    exchanges(withoutTurns(own), given.map(withoutTurns))
  );
}
