/** The papers of the sample exam, one for each level; those that aren't written yet have a header alone. */
import { splitAnnotated } from '@/questions/annotated';
import { checkPlain } from '@/questions/at-build/kinds';
import { readPapers } from '@/questions/at-build/papers';
import { readWritten } from '@/questions/at-build/written';
import type { Problem } from '@/syllabus/at-build/check';
import { rank } from '@/syllabus/base/official';
import { filesBelow, textOf } from '../../../../build/reads.ts';
import { type Level, levels } from '../levels';
import type { Hsk3SamplePaperRecord } from '../paper';
import type { SampleSource } from '../paper-source';
import { buildPlain } from './build-plain';
import { buildSample, type Fault } from './build-sample';
import { explained, plain } from './plans';

/** The file that the sample of a level is written in. */
export const sourceOf = (num: Level['num']) =>
  `src/exams/sample/level-${num}.${explained[num] ? 'ts' : 'txt'}`;

/** The sentences of the exam papers, and where each stands. */
async function takenSentences(): Promise<Map<string, string>> {
  // Each line of text is a key and the id of its question the value. Annotations are stripped
  // first, because `buildSample` looks up bare Chinese lines. If a line occurs in several
  // questions, the last one is named.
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

/** Where a part or a question begins in a formatted file. */
function lineOf(source: string, { part, question }: Fault): number {
  // Goes by indentation alone: a question opens with a brace after six spaces, a part with a
  // bracket after four. The source must keep this format for the lines to be right.
  const begins = question ? /^ {6}\{/ : /^ {4}\[/;
  const lines = source.split('\n').flatMap((line, i) => (begins.test(line) ? i + 1 : []));
  return lines[(question ?? part) - 1] ?? 1;
}

const headerOf = ({ num, name, duration }: Level) => ({
  title: `${name.replace('HSK', 'HSK 3.0')}练习卷`,
  by: {
    fr: { title: `HSK 3.0 · niveau ${num}` },
    en: { title: `HSK 3.0 · level ${num}` },
  },
  duration,
  totalScore: 100,
  passingScore: 60,
});

/**
 * Collects the records by file name, and the problems of all levels in one list. The levels run
 * one after another on purpose: they share `taken`, so a sentence of one explained level is also
 * found when a later one repeats it.
 */
export async function readSamples() {
  const records: Record<string, Hsk3SamplePaperRecord> = {};
  const problems: Problem[] = [];
  const taken = await takenSentences();
  for (const level of levels) {
    const { num, file } = level;
    const header = headerOf(level);
    // Set before anything can fail, so a level without a file, or with faults in its plain text,
    // still has its header and an empty list of sections.
    records[file] = { ...header, sections: [] };
    const path = sourceOf(num);
    if (!filesBelow(path).length) continue;
    // For an explained level this text only serves to find line numbers; the content comes from
    // the import below.
    const source = textOf(path);
    const tell = (line: number, problem: string) => problems.push({ place: `${path}:${line}`, problem });
    if (explained[num]) {
      const written = (await import(`../level-${num}.ts`)) as { default: SampleSource };
      const built = buildSample(written.default, Number(num), header, explained[num], taken);
      // Kept even when there are faults, unlike the plain papers below.
      records[file] = built.record;
      for (const fault of built.problems) tell(lineOf(source, fault), fault.problem);
    } else {
      // One flat list over all sections, in the same order in which `buildPlain` takes the blocks.
      const parts = Object.values(plain[num]!).flatMap((section) => section.parts);
      const blocks = readWritten(source);
      // `problems` already holds those of earlier levels, so only its growth tells whether this
      // text passed.
      const before = problems.length;
      checkPlain(blocks, parts, rank(`${num}`), tell);
      if (problems.length === before) records[file] = buildPlain(blocks, header, plain[num]!);
    }
  }
  return { records, problems };
}
