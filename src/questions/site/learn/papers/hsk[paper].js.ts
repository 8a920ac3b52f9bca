/** The papers that are made from texts which they share. Those of a level come from the disk while its texts don't change. */
import { papers } from '@/questions/at-build/asked';
import { paperScript } from '@/questions/at-build/registry-script';
import { sharedPapers } from '@/questions/at-build/shared-papers';
import { stored, storedFor } from '@/syllabus/base/stored';

const levels = ['hsk2', 'hsk3', 'hsk5'];
const scriptsOf = (level: string) =>
  stored(import.meta.url, `papers-${level}`, () =>
    Object.entries(sharedPapers(level.slice(3))).map(([id, paper]) => [id.slice(3), paperScript(id, paper)]),
  );

export const guessesAt: typeof papers = (files) =>
  Object.assign(
    {},
    ...levels.map((level) => {
      const own = files.filter(([address]) => address.includes(`/${level}_`));
      return storedFor(own.join(), import.meta.url, `guesses-${level}`, () => papers(own));
    }),
  );

export default Object.fromEntries(levels.flatMap(scriptsOf)) as Record<string, string>;
