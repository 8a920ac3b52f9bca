import { currentLocale } from '@/i18n/t';
import { grade } from './grader';
import type { ExamQuestionRecord, RawAnswer } from './record';
import { isControl, isQuestion, unify } from './unified';
import { drawInteraction, drawMaterials } from './views';

/** Works on the questions of papers as they are, where the unified components are missing. */
export function questionEngine() {
  const questions = new Map<string, ExamQuestionRecord>();
  const unified = (question: ExamQuestionRecord) => unify(question, 'hsk', '', currentLocale());
  return {
    /** Called for every question of the page at its start, so it only looks whether the layers are there. */
    registerQuestion(question: ExamQuestionRecord): void {
      if (!isQuestion(question)) throw new Error(`QE: not a question: ${question?.id}`);
      questions.set(question.id, question);
    },
    getQuestion: (id: string) => questions.get(id),
    judge: (question: ExamQuestionRecord, answer: RawAnswer) => ({
      isCorrect: grade(unified(question), answer).correct,
    }),
    renderContent(content: ExamQuestionRecord['content']): HTMLElement {
      const element = document.createElement('div');
      drawMaterials(
        element,
        content.items.filter((item) => !isControl(item)),
      );
      return element;
    },
    renderInteraction(
      question: ExamQuestionRecord,
      { onChange }: { onChange(answer: RawAnswer): void },
    ): HTMLElement {
      const element = document.createElement('div');
      // Callers of the engine know true and false by their values.
      const valued = question.interaction.type === 'true_false';
      drawInteraction(element, unified(question), (answer) => onChange(valued ? answer === 'A' : answer));
      return element;
    },
  };
}
