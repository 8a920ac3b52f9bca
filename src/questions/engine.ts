import { currentLocale, localised } from '@/i18n/t';
import { collect, type Drawing, drawInteraction, drawMaterials } from './draw';
import { answerInWords, grade, rightAnswer, saveWrong, saveWrongs } from './grader';
import type { ExamQuestionRecord, RawAnswer } from './record';
import { type ResponseMode, typeOf, types } from './types';
import { isControl, isQuestion, modeOf, type UnifiedQuestion, unify } from './unified';

/** All that pages do with questions. The later components of a page are parts of it under names of their own. */
export function questionEngine() {
  const questions = new Map<string, ExamQuestionRecord>();
  const fromExamPaper = (question: ExamQuestionRecord, series: string, level: string) =>
    unify(question, series, level, currentLocale());
  const unified = (question: ExamQuestionRecord) => fromExamPaper(question, 'hsk', '');
  return {
    /** Called for every question of the page at its start, so it only looks whether the layers are there. */
    registerQuestion(question: ExamQuestionRecord): void {
      if (!isQuestion(question)) throw new Error(`QE: not a question: ${question?.id}`);
      questions.set(question.id, question);
    },
    getQuestion: (id: string) => questions.get(id),
    judge(question: ExamQuestionRecord, answer: RawAnswer) {
      const { correct, pending } = grade(unified(question), answer);
      return { isCorrect: correct, pending };
    },
    renderContent(content: ExamQuestionRecord['content']): HTMLElement {
      const element = document.createElement('div');
      drawMaterials(
        element,
        content.items.filter((item) => !isControl(item)),
      );
      return element;
    },
    /** Callers know an option by its value, where it has one. */
    renderInteraction(question: ExamQuestionRecord, { onChange, ...drawing }: Drawing): HTMLElement {
      const element = document.createElement('div');
      const shown = unified(question);
      const valued = (answer: RawAnswer) => {
        const place = shown.options.findIndex((option) => option.key === answer);
        return question.interaction.options?.[place]?.value ?? answer;
      };
      drawInteraction(element, shown, { ...drawing, onChange: (answer) => onChange?.(valued(answer)) });
      return element;
    },

    /** How such a question is called. */
    typeName: (question: ExamQuestionRecord) => localised(typeOf(modeOf(question)).name),
    answerText: (question: ExamQuestionRecord, answer: RawAnswer) => answerInWords(unified(question), answer),
    rightText: (question: ExamQuestionRecord) => rightAnswer(unified(question)),

    schema: { isQuestion },
    types: Object.keys(types) as ResponseMode[],
    adapter: { fromExamPaper },
    renderer: {
      renderMaterialsOnly: (container: Element, question: UnifiedQuestion) =>
        drawMaterials(container, question.materials),
      renderInteraction: drawInteraction,
      collect,
    },
    grader: { grade, saveWrong, saveWrongs },
  };
}
