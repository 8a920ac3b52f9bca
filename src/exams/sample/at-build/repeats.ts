/** No sample repeats what another paper says. */
import { splitAnnotated } from '@/questions/annotated';
import type { Entry } from '@/questions/at-build/entry';
import { unmarked, withGaps } from '@/questions/at-build/marks';
import { explainedTexts } from '@/questions/at-build/shared-papers';
import { checkedTexts } from '@/questions/at-build/texts';
import type { Problem } from '@/syllabus/at-build/check';
import { levels } from '../levels';
import { allQuestionsOf } from '../paper';
import { readSamples, sourceOf } from './papers';

/** Shorter ones may come by chance. */
const long = 8;
/**
 * Commas don't end a sentence and the stops are cut off, so 我们七点半吃晚饭。 gives eight characters and
 * counts, while 今天外边非常冷。 gives seven and is dropped.
 */
const sentencesIn = (text: string) =>
  text
    .split(/[。？！\n]|(?:^| )[男女]：/)
    .map((sentence) => sentence.trim())
    .filter((sentence) => sentence.length >= long);

export async function repeatsInSamples(): Promise<Problem[]> {
  // From each sentence to the place it was last seen: a later paper with the same sentence
  // replaces the earlier place, so a problem names one place at most.
  const taken = new Map<string, string>();
  const take = (text: string, place: string) => {
    for (const sentence of sentencesIn(text)) taken.set(sentence, place);
  };
  // Marks go and each gap is filled before the text is cut up, since a sentence with a hole in it
  // would never equal the whole one in a sample.
  for (const [name, blocks] of checkedTexts().texts)
    for (const { text, line } of blocks.flatMap(({ questions }) => questions))
      take(
        withGaps(unmarked(text).text, ([right = '']) => right),
        `${name}.txt:${line}`,
      );
  // What is heard or read may be absent, one text or a list of lines. Flattening levels these, and
  // joining with line breaks keeps neighbouring lines from running into one sentence.
  for (const [name, text] of explainedTexts)
    for (const { say, read } of Object.values(text).flat() as Entry[])
      take([say ?? [], read ?? []].flat(2).join('\n'), `${name}.ts`);

  const { records } = await readSamples();
  return levels.flatMap(({ num, file }) => {
    const told = allQuestionsOf(records[file]!).flatMap(({ passage, dialogue, question }) =>
      [passage, dialogue, question].flatMap((text) => text?.split('\n') ?? []),
    );
    // The set reports a sentence once per level, even if several questions share it.
    const sentences = new Set(told.flatMap((line) => sentencesIn(splitAnnotated(line).chinese)));
    return [...sentences].flatMap((sentence) => {
      const place = taken.get(sentence);
      return place ? { place: sourceOf(num), problem: `“${sentence}” stands in ${place}, too` } : [];
    });
  });
}
