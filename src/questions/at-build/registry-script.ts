/** A script that stores papers and questions in the registry of a page one by one, written out in full. */
import type { PaperFileRecord } from '../record';

const opening = `(function () {
  var global = window;
  global.ExamPapersV2 = global.ExamPapersV2 || {};
  global.ExamPapersV2.papers = global.ExamPapersV2.papers || {};
  global.ExamPapersV2.questions = global.ExamPapersV2.questions || {};
`;

/** Headers first, then the questions of one paper after the other. A paper may have questions only. */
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
