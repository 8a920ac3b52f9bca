import type { Part, Quiz } from '../contract';

export const quiz: Part<Quiz> = () => ({
  runQuiz() {},
  finishQuiz() {},
  wrongChips: () => null,
  renderTrainIntro() {},
  viewExos: () => null,
});
