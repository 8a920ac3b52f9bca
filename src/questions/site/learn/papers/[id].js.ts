/*
 * Makes a script for each numbered paper, and fails as a whole if reading the papers found any
 * problem, so no script comes from a faulty set.
 */
import { readPapers } from '@/questions/at-build/papers';
import { paperScript } from '@/questions/at-build/registry-script';

export { papers as guessesAt } from '@/questions/at-build/asked';

const { records, problems } = await readPapers();
// The list travels on the error, so whoever catches it can show each problem.
if (problems.length) throw Object.assign(new Error('the papers have faults'), { problems });

/**
 * A digit must follow the underscore: `hsk3_1` would pass, `hsk1_full` and `hsk1_listening` don't.
 */
export default Object.fromEntries(
  Object.entries(records).flatMap(([id, record]) =>
    /^hsk\d_\d/.test(id) ? [[id, paperScript(id, record)]] : [],
  ),
);
