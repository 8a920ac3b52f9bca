/** Scripts that store papers and questions in the registry of a page. */
import type { PaperFileRecord } from '../record';
import { addPaper } from '../registry';

/** Adds one paper. */
export const paperScript = (key: string, file: PaperFileRecord) =>
  `(${addPaper})(${JSON.stringify(key)}, ${JSON.stringify(file)});\n`;

const opening = `(function () {
  var global = window;
  global.ExamPapersV2 = global.ExamPapersV2 || {};
  global.ExamPapersV2.papers = global.ExamPapersV2.papers || {};
  global.ExamPapersV2.questions = global.ExamPapersV2.questions || {};
`;

/**
 * Adds papers and questions one by one, written out in full: headers first, then the questions of one paper after the other.
 * A paper may have questions only.
 */
export function registryScript(files: Partial<PaperFileRecord>[], indent = ''): string {
  const statement = (list: string, record: { id?: string }) =>
    `  global.ExamPapersV2.${list}["${record.id}"] = ${JSON.stringify(record, null, 2).replaceAll('\n', `\n${indent}`)};\n`;
  return [
    opening,
    ...files.flatMap(({ paper }) => (paper ? statement('papers', paper) : [])),
    ...files.flatMap(({ questions = {} }) =>
      Object.values(questions).map((question) => statement('questions', question)),
    ),
    '})();\n',
  ].join('\n');
}
