/** The exam papers as the server grades them, each question once. Papers that nobody can open yet cost nothing. */
import { isOpenPaper, openLevels } from '../open-papers';
import { readPapers } from './papers';
import { serverKey } from './server-key';
import { sharedPapers } from './shared-papers';

const { records: own } = await readPapers();
const papers = [own, ...openLevels.map(sharedPapers)]
  .flatMap((records) => Object.entries(records))
  .filter(([key]) => isOpenPaper(key));
// On a page all questions share one list of names, and the last one stands.
const records = Object.assign({}, ...papers.map(([, { questions }]) => questions));

const questions = new Map<string, ReturnType<typeof serverKey>>();
const headers = papers.map(([paper_key, { paper }]) => {
  const { name, exam_family, level, variant, pass_pct, sections } = paper;
  const ids = sections.flatMap((section) =>
    section.parts.flatMap(({ question_ids = [] }) => {
      for (const id of question_ids) questions.set(id, serverKey(records[id], section, `hsk${level}`));
      return question_ids;
    }),
  );
  return {
    paper_key,
    paper_meta: { name, exam_family: exam_family?.toLowerCase(), level, variant, pass_pct },
    questions: ids,
  };
});

export const rows = [
  ['exam_question', [...questions.values()]],
  ['exam_paper', headers],
];
