/** The papers of the sample exam, one for each level; those that nobody can open yet have a header alone. */
import { splitAnnotated } from '@/questions/annotated';
import { readPapers } from '@/questions/at-build/papers';
import level1 from '../level-1';
import { levels } from '../levels';
import type { Hsk3SamplePaperRecord } from '../paper';
import { buildSample } from './build-sample';

/** The sentences of the exam papers, and where each stands. */
async function takenSentences(): Promise<Map<string, string>> {
  const { records } = await readPapers();
  const questions = Object.values(records).flatMap((file) => Object.values(file.questions));
  return new Map(
    questions.flatMap(({ id, content }) =>
      content.items.flatMap((item): [string, string][] => {
        if (item.kind === 'image') return [];
        const text = item.kind === 'text' ? splitAnnotated(item.text).chinese : item.label;
        return text.split('\n').map((line) => [line, id]);
      }),
    ),
  );
}

export async function readSamples() {
  const records: Record<string, Hsk3SamplePaperRecord> = {};
  const problems: string[] = [];
  for (const { num, name, file, duration } of levels) {
    const header = {
      title: `${name.replace('HSK', 'HSK 3.0')}练习卷`,
      by: {
        fr: { title: `HSK 3.0 · niveau ${num}` },
        en: { title: `HSK 3.0 · level ${num}` },
      },
      duration,
      totalScore: 100,
      passingScore: 60,
    };
    if (num !== 1) {
      records[file] = { ...header, sections: [] };
      continue;
    }
    const built = buildSample(level1, { ...header, minutes: duration / 2 }, await takenSentences());
    records[file] = built.record;
    problems.push(...built.problems);
  }
  return { records, problems };
}
