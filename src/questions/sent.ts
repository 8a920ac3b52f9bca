import type { ExamQuestionRecord, RawAnswer } from './record';

/** An answer as it travels to the server: true and false go by other letters there. */
export function sentAnswer({ scoring, interaction }: ExamQuestionRecord, answer: RawAnswer): RawAnswer {
  if ((scoring?.mode || interaction?.type) !== 'true_false') return answer;
  return answer === 'A' ? 'T' : answer === 'B' ? 'F' : answer;
}
