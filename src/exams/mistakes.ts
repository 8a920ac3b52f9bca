/**
 * Mistakes are kept in the language of their sitting. Their papers have them in all languages, so whoever reads another one
 * by now has them told again from there.
 */
import { currentLocale } from '@/i18n/t';
import type { MistakeFacts } from '@/learner/wrong-answers';
import { loadScript } from '@/lib/page/load-script';
import type {} from '@/questions/components';
import { askedOf } from '@/questions/in-words';
import { say } from './result/texts';

/** What results and the error book show of a mistake. */
type Mistake = MistakeFacts & { mine: string; right: string; analysis: string; opts?: string[] };

declare global {
  interface Window {
    KorvaMistakes?: {
      /** Brings the papers of those mistakes that are in another language, and says whether there were any. */
      fetch(mistakes: MistakeFacts[]): Promise<boolean>;
      /** The mistake in the reader's language, as far as its paper is there. */
      tell<M extends Mistake>(mistake: M): M;
    };
  }
}

/** Papers whose script isn't named after them. */
const scripts: Record<string, string> = {
  hsk1_full: '/learn/hsk1-full-paper.js',
  hsk2_full: '/learn/hsk2-full-paper.js',
};

const questionOf = ({ qid = '' }: MistakeFacts) => window.ExamPapersV2?.questions?.[qid];

const isForeign = ({ asked }: MistakeFacts) => !!asked && asked.locale !== currentLocale();

export async function fetchPapers(mistakes: MistakeFacts[]): Promise<boolean> {
  const missing = mistakes.filter((mistake) => mistake.paper && isForeign(mistake) && !questionOf(mistake));
  if (!missing.length) return false;
  const load = (sources: string[]) => Promise.allSettled(sources.map((src) => loadScript(src)));
  // This one brings the short papers, and begins the registry anew.
  if (!window.ExamPapersV2) await load(['/learn/exam-papers-hsk1-hsk2.js', '/learn/question-engine.js']);
  const papers = new Set(missing.filter((mistake) => !questionOf(mistake)).map(({ paper }) => paper!));
  await load([...papers].map((paper) => scripts[paper] ?? `/learn/papers/${encodeURIComponent(paper)}.js`));
  return true;
}

export function tell<M extends Mistake>(mistake: M): M {
  const question = questionOf(mistake);
  const { QE } = window;
  if (!QE || !question || !isForeign(mistake)) return mistake;
  const { options, analysis } = QE.adapter.fromExamPaper(question, 'hsk', '');
  return {
    ...mistake,
    asked: askedOf(question, mistake.asked!.section, currentLocale()),
    mine: QE.answerText(question, mistake.answer) || say('noAnswer'),
    right: QE.rightText(question) || mistake.right,
    analysis: analysis || mistake.analysis,
    opts: mistake.opts?.length ? options.map(({ content }) => content) : mistake.opts,
  };
}
