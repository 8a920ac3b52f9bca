import { drillFile } from '@/practice/at-build/drill-files';
import { type Level, rank } from '@/syllabus/base/official';

export { drills as guessesAt } from '@/practice/at-build/asked';

/** Drills begin at HSK 3. */
export const ofLevel = (level: Level) => (rank(level) < 3 ? {} : { [rank(level)]: drillFile(level) });
