import type { ExamPapers, ExamQuestionRecord, PaperFileRecord } from './record';

/*
 * These functions are written into pages as they stand, beside the data that they take. So they use nothing from outside
 * themselves, and no syntax that old web views lack.
 */

/** The registry of a page, with the papers that are built in. Later scripts add to it. */
export function createRegistry(builtIn: Record<string, PaperFileRecord>): ExamPapers {
  const papers: ExamPapers['papers'] = {};
  const questions: ExamPapers['questions'] = {};
  const questionsByPaper: Record<string, ExamQuestionRecord[]> = {};
  for (const key of Object.keys(builtIn)) {
    const file = builtIn[key]!;
    papers[key] = file.paper;
    questionsByPaper[key] = Object.values(file.questions);
    Object.assign(questions, file.questions);
  }
  return {
    papers,
    questions,
    questionsByPaper,
    getPaper: (key) => (Object.hasOwn(papers, key) ? papers[key]! : null),
    registerInto(engine) {
      if (typeof engine?.registerQuestion !== 'function')
        throw new Error('ExamPapersV2.registerInto: engine.registerQuestion required');
      const refused: string[] = [];
      for (const id of Object.keys(questions)) {
        try {
          engine.registerQuestion(questions[id]!);
        } catch {
          refused.push(id);
        }
      }
      if (refused.length)
        console.warn(
          `ExamPapersV2.registerInto: skipped ${refused.length} legacy-schema question(s) (not in QE): ${refused.slice(0, 5).join(', ')}${refused.length > 5 ? ' ...' : ''}`,
        );
    },
  };
}

/** Adds one paper to the registry of the page, and makes whatever part of the registry is missing. */
export function addPaper(key: string, file: PaperFileRecord): void {
  const registry = (window.ExamPapersV2 = window.ExamPapersV2 || ({} as ExamPapers));
  registry.papers = registry.papers || {};
  registry.questions = registry.questions || {};
  registry.questionsByPaper = registry.questionsByPaper || {};
  registry.papers[key] = file.paper;
  registry.questionsByPaper[key] = Object.values(file.questions);
  Object.assign(registry.questions, file.questions);
}

/** Adds papers that come without a list of their questions. */
export function addPapers(added: Pick<ExamPapers, 'papers' | 'questions'>): void {
  const registry = (window.ExamPapersV2 = window.ExamPapersV2 || ({} as ExamPapers));
  registry.papers = Object.assign(registry.papers || {}, added.papers);
  registry.questions = Object.assign(registry.questions || {}, added.questions);
}
