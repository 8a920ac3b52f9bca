/** Whether a translation says what its sentence means. One judge for all who ask for translations. */
import { hasChinese } from '@/lib/text';
import { partsOf } from '@/questions/explained';
import { changesQuestion } from './asking';
import { mixesClauses } from './clauses';
import { denies } from './denial';
import { changesNumbers } from './numbers';
import { belongsToOthers, changesPlaces, changesSides, meansOthers } from './people';
import { type Language, type Said, said } from './said';
import { fromPinyin } from './typed-pinyin';
import { unaccented } from './unaccented';
import { besideEach } from './ways';

export type Translated = {
  /** The sentence to translate is the first of them. */
  materials?: object[];
  correct?: unknown;
  grading?: {
    /** All ways to say it, as `ways.ts` has them, and their language. */
    ways?: string[];
    language?: Language;
    keywords?: string[];
    minHitRate?: number;
  };
  /** Here the pinyin of a Chinese sentence stands. */
  analysis?: { text?: string };
};

export type Verdict = {
  isRight: boolean;
  /** What the answer doesn't say, each with all words that would do, joined by `|`. */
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

export function judgeTranslation(
  { materials: [question = {}] = [], correct, grading = {}, analysis }: Translated,
  answer: string,
): Verdict {
  const { ways, language = 'zh', keywords = [], minHitRate } = grading;
  if (!ways) return byShare(keywords, minHitRate || usualShare, answer);
  const inChinese =
    language === 'zh' && !hasChinese(answer) ? fromPinyin(answer, partsOf(analysis?.text ?? '')) : undefined;
  const own = said(inChinese ?? answer, language);
  const asked = said('text' in question ? String(question.text) : '');
  const differs = (model: Said) =>
    denies(own) !== denies(model) ||
    changesNumbers(own, model) ||
    // Where one of them leaves out who is meant, it may be anybody.
    [asked, model].every((one) => meansOthers(own, one)) ||
    belongsToOthers(own, model) ||
    changesPlaces(own, model) ||
    changesSides(own, model) ||
    mixesClauses(own, model);
  const all = besideEach(ways, own);
  const isRight =
    all.some(({ missing, model }) => !missing.length && !differs(model)) &&
    !changesQuestion(own, said(String(correct), language));
  const [closest] = all.sort((a, b) => a.missing.length - b.missing.length);
  return { isRight, missing: closest!.missing };
}

export const isTranslation = (item: Translated, answer: string): boolean =>
  judgeTranslation(item, answer).isRight;
