/** Whether a translation says what its sentence means. One judge for all who ask for translations. */
import { hasChinese } from '@/lib/text';
import { partsOf } from '@/questions/explained';
import { exchanges, inWordsOf, withoutTurns } from './apart';
import { changesChoice, changesQuestion } from './asking';
import { mixesClauses } from './clauses';
import { compare, type Meant } from './compare';
import { changesDenial, denies, withoutHarmless } from './denial';
import { changesNumbers } from './numbers';
import { changesOwners, changesRoles, changesSides, changesSubjects } from './roles';
import { type Language, said } from './said';
import { fromPinyin } from './typed-pinyin';
import { unaccented } from './unaccented';

export type Translated = {
  /** What stands in the question or in the model answer is never held against a translation: “noon” may be 中午 or 12点. */
  materials?: object[];
  correct?: unknown;
  grading?: Partial<Meant> & { minHitRate?: number };
  /** Here the pinyin of a Chinese sentence stands. */
  analysis?: { text?: string };
};

export type Verdict = {
  isRight: boolean;
  /** The keywords that nothing stands for. Whoever misses few of them may be right all the same. */
  missing: string[];
};

/** Questions of others have keywords alone, and say how many of them make an answer right. */
function byShare(keywords: string[], share: number, answer: string): Verdict {
  const plain = (text: string) =>
    unaccented(text.normalize('NFKC')).replace(/(\p{Script=Han})\s+(?=\p{Script=Han})/gu, '$1');
  const missing = keywords.filter((keyword) => !plain(answer).includes(plain(keyword)));
  const found = keywords.length - missing.length;
  return { isRight: found > 0 && found / keywords.length >= share, missing };
}
const usualShare = 0.7;

/** Whoever leaves out more doesn't say the same. */
const most = 0.6;

/** `everyday` are the first words that learners meet, in each language, as stems. */
export function createJudge(everyday: Record<Language, string[]>) {
  const sets: Partial<Record<Language, Set<string>>> = {};
  const wordsOf = (language: Language) => (sets[language] ??= new Set(everyday[language]));

  return ({ materials = [], correct, grading = {}, analysis }: Translated, answer: string): Verdict => {
    const { keywords = [], besides, minHitRate } = grading;
    if (besides === undefined) return byShare(keywords, minHitRate || usualShare, answer);
    const [question = {}] = materials;
    const model = said(String(correct ?? ''));
    const given = [said('text' in question ? String(question.text) : ''), model];
    const inChinese =
      model.language === 'zh' && !hasChinese(answer)
        ? fromPinyin(answer, partsOf(analysis?.text ?? ''))
        : undefined;
    const own = said(inChinese ?? answer, model.language);
    const plainly = [own, ...given].map((one) => withoutTurns(withoutHarmless(one)));
    // 不贵 says 便宜, and 便宜 says 不贵.
    const { missing, strange, isReplaced, isTurned, isReworded } = [own, plainly[0]!, inWordsOf(model, own)]
      .map((one) => compare(one, model, { keywords, besides }, wordsOf(own.language)))
      .reduce((best, one) => (one.missing.length < best.missing.length ? one : best));
    // In the words of the model, 舒服 isn't 不舒服, even where the question does without a “not”: uncomfortable.
    const isLikeModel = !missing.length && !denies(own);
    const isWrong =
      missing.length > most * keywords.length ||
      strange.length > 1 ||
      isReplaced ||
      isTurned ||
      ((!isReworded || !missing.length) && changesDenial(own, isLikeModel ? [model] : given)) ||
      changesQuestion(own, model) ||
      changesChoice(own, given) ||
      changesNumbers(own, given) ||
      changesSides(own, given, keywords) ||
      changesRoles(own, model) ||
      changesOwners(own, model) ||
      changesSubjects(own, model) ||
      mixesClauses(plainly[0]!, plainly[2]!, keywords) ||
      exchanges(plainly[0]!, plainly.slice(1));
    return { isRight: !isWrong, missing };
  };
}
