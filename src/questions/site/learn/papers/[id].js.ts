import { paperScript, readPapers } from '@/questions/at-build/papers';

export { papers as guessesAt } from '@/questions/at-build/asked';
export { paperFiles as reads } from '@/questions/at-build/papers';

const { records, problems } = await readPapers();
if (problems.length) throw Object.assign(new Error('the papers have faults'), { problems });

export default Object.fromEntries(
  Object.entries(records).flatMap(([id, record]) =>
    /^hsk\d_\d/.test(id) ? [[id, paperScript(id, record)]] : [],
  ),
);
