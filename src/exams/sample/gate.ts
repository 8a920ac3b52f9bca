/** Only papers that are written can be opened. */
import type { SampleExam } from './exam';

export const isOpenLevel = (num: number | string): boolean => String(num) === '1';

/** However often it runs, the way to a level passes it once. */
export function keepToOpenLevels(exam: SampleExam | undefined): void {
  if (!exam || exam.__publicV1) return;
  const select = exam.selectLevel;
  exam.selectLevel = (num) => {
    if (isOpenLevel(num)) select(1);
  };
  exam.__publicV1 = true;
}
