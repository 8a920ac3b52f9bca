/** All papers that are written, built and checked. */
import { basename } from 'node:path';
import type { LocalisedText } from '@/lib/locale';
import { filesBelow, remembered } from '../../../build/reads.ts';
import type { PaperParts, PaperSource } from '../paper-format';
import type { ExamPaperRecord, PaperFileRecord, PaperManifestRecord } from '../record';
import { buildPaper, inWords } from './build-paper';
import { codes, paperName, planOf, practiceNames, sectionsOf } from './plans';
import { sameJudgements } from './true-false';
import { isWritten } from './written';

const folder = 'src/questions/papers';

async function read() {
  const records: Record<string, PaperFileRecord> = {};
  const problems: string[] = [];
  const asked = new Map<string, string>();
  const themes = new Map<string, string>();
  const sources: Record<number, Record<string, PaperParts>> = {};
  for (const name of filesBelow(folder).map((file) => basename(file, '.ts'))) {
    const source = (await import(`../papers/${name}.ts`)) as { default: PaperSource };
    const id = name.replace('-', '_');
    const built = buildPaper(id, source.default, asked);
    records[id] = built.record;
    problems.push(...built.problems.map((fault) => inWords(`${folder}/${name}.ts`, fault)));
    const { theme, ...parts } = source.default;
    const { level } = planOf(id);
    for (const text of Object.values(theme ?? {})) {
      const other = themes.get(`${level} ${text}`);
      if (other) problems.push(`${name}: “${text}” is the theme of ${other} too; learners choose by it`);
      themes.set(`${level} ${text}`, name);
    }
    (sources[level] ??= {})[name] = parts;
  }
  for (const papers of Object.values(sources))
    problems.push(...sameJudgements(papers).map(({ problem }) => problem));
  if (records['hsk1']) Object.assign(records, practicePapers(records['hsk1'].paper));
  return { records, problems, asked };
}

/** The sections of a paper as papers of their own, which share its questions. */
const practicePapers = ({ sections, exam_family, level }: ExamPaperRecord) =>
  Object.fromEntries(
    sections.map((section): [string, PaperFileRecord] => {
      const paper = {
        name: practiceNames[section.key],
        exam_family,
        level,
        variant: 'practice',
        total_duration_min: 10,
        pass_pct: 60,
        sections: [section],
      };
      return [`hsk${level}_${section.key}`, { paper, questions: {} }];
    }),
  );

/** Read once, whatever the number of files made from them; a changed paper comes as a new module. */
export const readPapers = remembered((_: void) => read());

/** What the list tells of a paper whose questions it doesn't need. */
function listed(id: string, records: Record<string, PaperFileRecord>): ExamPaperRecord | undefined {
  const plan = planOf(id);
  return (
    records[id]?.paper ??
    (isWritten(plan.level)
      ? { ...plan.header, sections: sectionsOf(plan, ({ count }) => Array<string>(count)) }
      : undefined)
  );
}

/** The papers of the list, in its order, without their questions. */
export function manifest(records: Record<string, PaperFileRecord>): PaperManifestRecord[] {
  return Object.entries(codes).flatMap(([level, list]) =>
    list.split(' ').map((code) => {
      const id = `hsk${level}_${code}`;
      const paper = listed(id, records);
      const inSections = (paper?.sections ?? []).map(({ key, name, icon, minutes = 0, parts }) => ({
        key,
        minutes,
        name: name['zh-CN']!,
        icon,
        count: parts.reduce((sum, part) => sum + (part.question_ids?.length ?? 0), 0),
      }));
      return {
        id,
        level,
        // Named, but not written yet.
        ...(!paper && { disabled: true }),
        name: (paper?.name ?? paperName(Number(level), code)) as LocalisedText,
        title: paper?.title as LocalisedText | undefined,
        total_questions: inSections.reduce((sum, section) => sum + section.count, 0),
        total_duration_min: paper?.total_duration_min ?? 0,
        // Every listening question can be spoken from its text.
        hasAudio: true,
        sections: inSections,
      };
    }),
  );
}
