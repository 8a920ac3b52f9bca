import type { UnifiedWrongRecord } from '@/learner/wrong-answers';
import { sharedKeys } from '@/lib/shared-keys';
import { isRecord, readList, type Store, safeStore, writeJson } from '@/lib/storage';
import { graderOf } from './grading';
import { letter, pairsText } from './in-words';
import type { RawAnswer } from './record';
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

/** Keywords and pairs as text; other answers are readable as they are. */
function inWords(answer: unknown): unknown {
  if (!isRecord(answer)) return answer;
  const { keywords } = answer;
  return Array.isArray(keywords) ? keywords.join(' / ') : pairsText(answer);
}

/** The right answer as one reads it. */
function readable({ options = [], correct }: Gradable): unknown {
  const content = options.find((option) => option.key === correct)?.content;
  return content && content !== correct ? `${correct}. ${content}` : inWords(correct);
}

export function grade(question: Gradable, answer: RawAnswer): Verdict {
  const { responseMode, type = '', options = [], analysis } = question;
  const key = type.includes('pinyin') && question.correct ? { pinyin: question.correct } : question.correct;
  // Words put in order may come as the keys of their options.
  const given =
    responseMode === 'order' && Array.isArray(answer)
      ? answer.map((one) => options.find((option) => option.key === one)?.content ?? one)
      : answer;
  const correct = graderOf(responseMode).grade(given, key);
  return {
    correct,
    pending: !key && responseMode === 'type_text' && typeof answer === 'string' && answer.trim() !== '',
    score: correct ? 1 : 0,
    maxScore: 1,
    detail: '',
    analysis: (typeof analysis === 'object' ? analysis.text : analysis) ?? '',
    correctAnswer: readable(question),
  };
}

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
    userAnswer: inWords(userAnswer) ?? '',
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
