/*
 * Reads the sample papers and exports them keyed by file name without its ending, but only if none
 * of them has a fault. It also turns the questions of a paper into options with the place of the
 * right one, for the guessing check.
 */
import { readSamples } from '@/exams/sample/at-build/papers';
import { allQuestionsOf, type Hsk3SamplePaperRecord, optionOf, wayToAnswer } from '@/exams/sample/paper';
import { guessing } from '@/questions/at-build/guesses';

/** The questions as learners see them, to be guessed at. */
export const guessesAt = guessing((content) =>
  allQuestionsOf(JSON.parse(content) as Hsk3SamplePaperRecord).flatMap((question) => {
    // A written answer has no options to guess among, so it adds nothing. A judged question has
    // the fixed pair true and false, and an answer of true gives place 0. Otherwise the answer is
    // a letter: B among A, B, C gives place 1.
    const way = wayToAnswer(question);
    if (way === 'write') return [];
    const options = way === 'judge' ? ['true', 'false'] : question.options!.map((one) => optionOf(one).text);
    const keys = way === 'judge' ? options : question.options!.map((one) => optionOf(one).letter);
    return {
      kind: `samples, ${options.length} answers`,
      options,
      right: [keys.indexOf(String(question.answer))],
    };
  }),
);

const { records, problems } = await readSamples();
// One fault stops the export of all papers, and the error lists every problem with its place.
if (problems.length)
  throw Object.assign(new Error('the sample papers have faults'), {
    problems: problems.map(({ place, problem }) => `${place}: ${problem}`),
  });

export default Object.fromEntries(
  Object.entries(records).map(([file, paper]) => [file.replace('.json', ''), paper]),
);
