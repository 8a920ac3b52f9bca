/** Only open levels can be chosen. */
import type { SampleExam } from './exam';
import { levelOf } from './levels';

/** Levels whose sample can be taken. Another one opens as soon as it stands here. */
export const openSamples = ['1'];

export const isOpenLevel = (num: number | string): boolean => openSamples.includes(String(num));

/** However often it runs, the way to a level passes it once. */
export function keepToOpenLevels(exam: SampleExam | undefined): void {
  if (!exam || exam.__publicV1) return;
  const select = exam.selectLevel;
  exam.selectLevel = (num) => {
    const level = isOpenLevel(num) && levelOf(num);
    if (level) select(level.num);
  };
  exam.__publicV1 = true;
}
