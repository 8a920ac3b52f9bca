/** Whether a translation says what its sentence means. One judge for all who ask for translations. */
import { hasChinese } from '@/lib/text';
import { partsOf } from '@/questions/explained';
import { addsSomething } from './added';
import { exchanges, inWordsOf, withoutTurns } from './apart';
import { changesQuestion } from './asking';
import { mixesClauses } from './clauses';
import { changesDenial, withoutHarmless } from './denial';
import { saidIn } from './keywords';
import { changesNumbers } from './numbers';
import { isTurned } from './order';
import { changesOwners, changesRoles, changesSides, changesSubjects } from './roles';
import { type Language, said } from './said';
import { hasOthers } from './strange';
import { fromPinyin } from './typed-pinyin';
import { unaccented } from './unaccented';

/** All that a translation has to say. `|` parts the words that say one thing, and `+` joins those of one expression. */
export type Meant = { keywords: string[]; isWhole: true };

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
  /** The keywords that nothing stands for. Whoever misses one of many may be right all the same. */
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

/** Of so many things, one may be said in words that nobody foresaw. */
const many = 4;

/** `everyday` are the first words that learners meet, in each language, as stems. */
export const createJudge =
  (everyday: Record<Language, string[]>) =>
  ({ materials = [], correct, grading = {}, analysis }: Translated, answer: string): Verdict => {
    const { keywords = [], isWhole, minHitRate } = grading;
    if (!isWhole) return byShare(keywords, minHitRate || usualShare, answer);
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
    const missing = [own, plainly[0]!, inWordsOf(model, own)]
      .map((one) => saidIn(one, keywords))
      .map((says) => keywords.filter((keyword) => !says(keyword)))
      .reduce((best, one) => (one.length < best.length ? one : best));
    const isWrong =
      missing.length > 1 ||
      (missing.length === 1 &&
        (keywords.length < many || hasOthers(own, keywords, everyday[own.language]))) ||
      changesDenial(own, given) ||
      changesQuestion(own, model) ||
      changesNumbers(own, given) ||
      changesSides(own, given, keywords) ||
      changesRoles(own, model) ||
      changesOwners(own, model) ||
      changesSubjects(own, model) ||
      isTurned(own, model, keywords) ||
      mixesClauses(plainly[0]!, plainly[2]!, keywords) ||
      addsSomething(own, given) ||
      exchanges(plainly[0]!, plainly.slice(1));
    return { isRight: !isWrong, missing };
  };
