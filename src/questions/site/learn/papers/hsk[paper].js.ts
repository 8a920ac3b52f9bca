/** The papers that are made from texts which they share, level by level. */
import { paperScript } from '@/questions/at-build/papers';
import { sharedPapers } from '@/questions/at-build/shared-papers';
import type { Level } from '@/syllabus/base/official';

export { papers as guessesAt } from '@/questions/at-build/asked';

export const reads = (level: Level) => [`src/questions/written/hsk${level}-*`, 'src/syllabus/everyday.txt'];

export const ofLevel = (level: Level) =>
  Object.fromEntries(
    Object.entries(sharedPapers(level)).map(([id, record]) => [id.slice(3), paperScript(id, record)]),
  );
