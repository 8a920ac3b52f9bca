/** Makes what is heard, and tells which of its texts have no recording. */
import { lessonFiles } from '../src/lessons/at-build/files.ts';
import { picturesOf } from '../src/practice/at-build/pictures.ts';
import { storiesOf } from '../src/practice/at-build/stories.ts';
import { talksOf } from '../src/practice/at-build/talks.ts';
import { listeningFile } from '../src/practice/listening/at-build/files.ts';
import { readPapers } from '../src/questions/at-build/papers.ts';
import { nameOf, unrecorded } from '../src/syllabus/at-build/recordings.ts';
import { levels, rank } from '../src/syllabus/base/official.ts';

/** Lines for `texts.tsv`, each with a free name for its file. Exam papers and lessons come first. */
export async function toRecord(): Promise<string> {
  await readPapers();
  lessonFiles();
  for (const level of levels) {
    const number = rank(level);
    talksOf(number, 'fr');
    picturesOf(number, 'fr');
    storiesOf(level, number, 'fr');
    listeningFile(level);
  }
  return [...unrecorded].map((text) => `${nameOf(text)}.mp3\t${text}\n`).join('');
}
