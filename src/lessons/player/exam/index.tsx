import type { Exam, Part } from '../contract';

export const exam: Part<Exam> = () => ({
  viewExam: () => null,
  stopExamTimer() {},
  nextLessonInfo: () => undefined,
});
