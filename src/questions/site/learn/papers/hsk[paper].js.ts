/** The papers that are made from texts which they share. What didn't change comes from the disk. */
import { papers } from '@/questions/at-build/asked';
import { paperScript } from '@/questions/at-build/registry-script';
import { sharedPapers } from '@/questions/at-build/shared-papers';
import { stored } from '@/syllabus/base/stored';

const everyday = 'src/syllabus/everyday.txt';
export const reads = ['src/questions/written', everyday];

const scriptsOf = (level: string) =>
  stored(import.meta.url, `papers-${level}`, [`src/questions/written/hsk${level}-*`, everyday], () =>
    Object.entries(sharedPapers(level)).map(([id, record]) => [id.slice(3), paperScript(id, record)]),
  );

export const guessesAt: typeof papers = (files) =>
  stored(import.meta.url, 'papers-guesses', reads, () => papers(files));

export default Object.fromEntries(['2', '3', '5'].flatMap(scriptsOf)) as Record<string, string>;
