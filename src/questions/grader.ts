import type { UnifiedWrongRecord } from '@/learner/wrong-answers';
import { sharedKeys } from '@/lib/shared-keys';
import { isRecord, readList, type Store, safeStore, writeJson } from '@/lib/storage';
import { letter } from './in-words';
import type { RawAnswer } from './record';
import { judge } from './rule';
import { typeOf } from './types';
import type { Asked } from './types/type';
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
type Gradable = Partial<Omit<UnifiedQuestion, 'analysis' | 'responseMode'>> & {
  responseMode: string;
  analysis?: string | { text?: string };
};

export function grade(given: Gradable, answer: RawAnswer): Verdict {
  const { responseMode, type = '', options = [], partners = [], correct: key, analysis } = given;
  // In generated exercises, pinyin may be typed without its tones.
  const correct = type.includes('pinyin') && key ? { pinyin: key, tones: false } : key;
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

type Told = Asked & { responseMode: string };

/** An answer as one reads it. */
export function answerInWords(question: Told, answer: RawAnswer): string {
  const type = typeOf(question.responseMode);
  const given = type.restore(answer, question);
  return given === undefined ? '' : type.inWords(given, question);
}

/** The right answer as one reads it. */
export const rightAnswer = (question: Told): string =>
  answerInWords(question, typeOf(question.responseMode).model(question));

export type WrongDetails = Pick<Verdict, 'score' | 'maxScore' | 'analysis' | 'correctAnswer'> & {
  userAnswer: RawAnswer;
};

/** Keeps a wrong answer for the error book, in place of an earlier one to the same question. */
export function saveWrong(
  question: UnifiedQuestion,
  { userAnswer, correctAnswer, score, maxScore, analysis }: WrongDetails,
  store: Store | undefined = safeStore(),
  now = Date.now(),
): void {
  const place = question.options.findIndex((option) => option.key === question.correct);
  const entry: UnifiedWrongRecord = {
    qid: question.id,
    type: question.responseMode === 'true_false' ? 'true_false' : question.type,
    scene: 'exam',
    cat: 'exam',
    stem: question.stem,
    materials: [],
    options: question.options.map((option) => option.content),
    correct: place >= 0 ? letter(place) : '',
    userAnswer: answerInWords(question, userAnswer),
    correctAnswer,
    score,
    maxScore,
    level: question.level,
    series: question.series,
    analysis,
    ts: now,
  };
  const list = readList(store, sharedKeys.errorBook);
  const last = list.find((kept): kept is UnifiedWrongRecord => isRecord(kept) && kept['qid'] === entry.qid);
  if (last) entry.earlier = [last.stem ?? '', ...(last.earlier ?? [])].filter((text) => text !== entry.stem);
  writeJson(store, sharedKeys.errorBook, [...list.filter((kept) => kept !== last), entry]);
}
