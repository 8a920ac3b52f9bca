/** Whether a translation says what its sentence means. One judge for all who ask for translations. */
import { hasChinese } from '@/lib/text';
import { partsOf } from '@/questions/explained';
import { saysMore } from './additions';
import { changesQuestion } from './asking';
import { denies } from './denial';
import { faultIn } from './form';
import { changesNumbers } from './numbers';
import { turnsRound } from './opposites';
import { mixesParts } from './parts';
import { changesPlaces } from './places';
import type { Reason } from './reasons';
import { type Language, type Said, said } from './said';
import { fromPinyin } from './typed-pinyin';
import { besideEach } from './ways';
import { belongsToOthers, changesSpeaker, meansOthers } from './who';

export type Translated = {
  /** The sentence to translate is the first of them. */
  materials?: object[];
  correct?: unknown;
  /** All ways to say it, as `ways.ts` has them, and their language. */
  grading?: { ways: string[]; language: Language };
  /** Here the pinyin of a Chinese sentence stands. */
  analysis?: { text: string };
};

export type Verdict = {
  isRight: boolean;
  /** What the answer doesn't say, each with all words that would do, joined by `|`. */
  missing: string[];
  /** Why it isn’t Chinese, though it says everything. */
  why?: Reason;
};

const changesDenial = (answer: Said, model: Said) => denies(answer) !== denies(model);
const changes = [changesDenial, changesNumbers, changesPlaces, mixesParts, turnsRound];

/** Whoever writes that many times as much says more. */
const most = 3;

export function judgeTranslation(
  { materials, correct, grading, analysis }: Translated,
  answer: string,
): Verdict {
  const { ways, language } = grading!;
  const inChinese =
    language === 'zh' && !hasChinese(answer) ? fromPinyin(answer, partsOf(analysis?.text ?? '')) : undefined;
  const own = said(inChinese ?? answer, language);
  const [question = {}] = materials ?? [];
  const foreseen = ways.map((way) => said(way.replace(/[[\]/]/g, ' '), language));
  const asked = language !== 'zh' && 'text' in question ? said(String(question.text), 'zh') : foreseen[0]!;
  const isOther =
    saysMore(own, foreseen) ||
    meansOthers(own, asked, foreseen) ||
    belongsToOthers(own, asked) ||
    (language !== 'zh' && changesSpeaker(own, asked, foreseen));
  const isQuestion = /[？?]/.test(String(correct));
  const says = (text: string) => {
    const model = said(text, language);
    return (
      own.text.length < most * model.text.length &&
      !changes.some((changes) => changes(own, model)) &&
      !(isQuestion && changesQuestion(own, model))
    );
  };
  const all = besideEach(ways, own);
  const [closest] = [...all].sort((a, b) => a.missing.length - b.missing.length);
  const right = all.flatMap(({ text, missing }) => (!missing.length && !isOther && says(text) ? text : []));
  const why = language === 'zh' && right.length ? faultIn(own.text, right, ways) : undefined;
  return { isRight: right.length > 0 && !why, missing: closest!.missing, ...(why && { why }) };
}

export const isTranslation = (item: Translated, answer: string): boolean =>
  judgeTranslation(item, answer).isRight;
