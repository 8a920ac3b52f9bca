import { readSamples } from '@/exams/sample/at-build/papers';

export { paperFiles as reads } from '@/questions/at-build/papers';

const { records, problems } = await readSamples();
if (problems.length)
  throw Object.assign(new Error('the sample papers have faults'), {
    problems: problems.map(({ place, problem }) => `${place}: ${problem}`),
  });

export default Object.fromEntries(
  Object.entries(records).map(([file, paper]) => [file.replace('.json', ''), paper]),
);
