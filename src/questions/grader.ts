import type { MistakeFacts, UnifiedWrongRecord } from '@/learner/wrong-answers';
import * as sharedKeys from '@/lib/device/shared-keys';
import { isRecord, readList, type Store, safeStore, writeJson } from '@/lib/device/storage';
import { letter } from './in-words';
import type { RawAnswer } from './record';
import { judge } from './rule';
import { typeOf } from './types';
import type { Gradable } from './types/type';
import type { UnifiedQuestion } from './unified';

export type Verdict = {
  correct: boolean;
  /** No machine can judge this answer; it waits for a person. */
  pending: boolean;
  score: number;
  maxScore: number;
  detail: string;
  analysis: string;
  correctAnswer: unknown;
};

/** Questions of the placement test have the same members, with the explanation in a record. */
type GivenQuestion = Partial<Omit<UnifiedQuestion, 'analysis' | 'responseMode'>> & {
  responseMode: string;
  analysis?: string | { text?: string };
};

export function grade(given: GivenQuestion, answer: RawAnswer): Verdict {
  const { responseMode, type = '', options = [], partners = [], correct: key, analysis } = given;
  // In generated exercises, pinyin may be typed without its tones.
  const isTyped = responseMode === 'type_text' && type.includes('pinyin');
  const correct = isTyped && key ? { pinyin: key, tones: false } : key;
  const question = { options, partners, correct };
  const right = judge(typeOf(responseMode).rule(question), answer);
  return {
    correct: right === true,
    pending: right === null,
    score: right ? 1 : 0,
    maxScore: 1,
    detail: '',
    analysis: (typeof analysis === 'object' ? analysis.text : analysis) ?? '',
    correctAnswer: rightAnswer({ ...question, responseMode }),
  };
}

type Told = Gradable & { responseMode: string };

/** An answer as one reads it. */
export function answerInWords(question: Told, answer: RawAnswer): string {
  const type = typeOf(question.responseMode);
  const given = type.restore(answer, question);
  return given === undefined ? '' : type.inWords(given, question);
}

/** The right answer as one reads it. */
export const rightAnswer = (question: Told): string =>
  answerInWords(question, typeOf(question.responseMode).model(question));

/** A question as the error book keeps it, on the device and in the account. */
export function keptQuestion({ id, type, stem, options, correct, level, series, analysis }: UnifiedQuestion) {
  const place = options.findIndex((option) => option.key === correct);
  return {
    qid: id,
    type,
    scene: 'exam',
    cat: 'exam',
    stem,
    materials: [],
    options: options.map((option) => option.content),
    /** Only a question with one right option can be asked again there. */
    correct: place >= 0 ? letter(place) : '',
    level,
    series,
    analysis,
  };
}

export type WrongDetails = Pick<Verdict, 'score' | 'maxScore' | 'analysis' | 'correctAnswer'> &
  Pick<MistakeFacts, 'paper' | 'asked'> & { userAnswer: RawAnswer };

export type Wrong = [question: UnifiedQuestion, details: WrongDetails];

const wrongRecord = (
  [question, { userAnswer, correctAnswer, score, maxScore, analysis, paper, asked }]: Wrong,
  ts: number,
): UnifiedWrongRecord => ({
  ...keptQuestion(question),
  userAnswer: answerInWords(question, userAnswer),
  correctAnswer,
  score,
  maxScore,
  analysis,
  ts,
  paper,
  answer: userAnswer ?? null,
  asked,
});

/**
 * Keeps wrong answers for the error book, each in place of an earlier one to the same question. The book is long: a whole
 * exam writes it once.
 */
export function saveWrongs(wrongs: Wrong[], store: Store | undefined = safeStore(), now = Date.now()): void {
  const entries = new Map<unknown, UnifiedWrongRecord>();
  for (const wrong of wrongs) {
    try {
      const entry = wrongRecord(wrong, now);
      entries.delete(entry.qid);
      entries.set(entry.qid, entry);
    } catch (error) {
      // One that can't be told keeps no other out.
      console.warn('[grader]', error);
    }
  }
  if (!entries.size) return;
  const others = readList(store, sharedKeys.errorBook).filter(
    (kept) => !isRecord(kept) || !entries.has(kept['qid']),
  );
  writeJson(store, sharedKeys.errorBook, [...others, ...entries.values()]);
}
export const saveWrong = (...[question, details, ...more]: [...Wrong, store?: Store, now?: number]): void =>
  saveWrongs([[question, details]], ...more);
