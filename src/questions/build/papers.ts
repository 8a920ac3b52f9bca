/** All papers that are written, built and checked. */
import { readdirSync } from 'node:fs';
import type { PaperSource } from '../paper-format';
import type { PaperFileRecord } from '../record';
import { buildPaper } from './build-paper';

const folder = 'src/questions/papers';

export async function readPapers() {
  const records: Record<string, PaperFileRecord> = {};
  const problems: string[] = [];
  for (const name of readdirSync(folder)
    .map((file) => file.replace('.ts', ''))
    .sort()) {
    const source = (await import(`../papers/${name}.ts`)) as { default: PaperSource };
    const id = name.replace('-', '_');
    const built = buildPaper(id, source.default, `${folder}/${name}.ts`);
    records[id] = built.record;
    problems.push(...built.problems);
  }
  return { records, problems };
}

/** Written into a page as it stands, so it may use nothing from outside itself. */
function register(file: PaperFileRecord) {
  const registry = (window.ExamPapersV2 =
    window.ExamPapersV2 || ({} as NonNullable<typeof window.ExamPapersV2>));
  registry.papers = registry.papers || {};
  registry.questions = registry.questions || {};
  registry.questionsByPaper = registry.questionsByPaper || {};
  const key = file.paper.id!;
  registry.papers[key] = file.paper;
  registry.questionsByPaper[key] = Object.values(file.questions);
  Object.assign(registry.questions, file.questions);
}

/** The script that adds one paper to the registry of a page. */
export function paperScript(file: PaperFileRecord): string {
  return `(${register})(${JSON.stringify(file)});\n`;
}
