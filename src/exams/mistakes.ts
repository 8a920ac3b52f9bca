/**
 * Mistakes are kept in the language of their sitting. Their papers have them in all languages, so whoever reads another one
 * by now has them told again from there.
 */
import { currentLocale, localised } from '@/i18n/t';
import { loadScript } from '@/lib/load-script';
import { answerInWords } from '@/questions/grader';
import { unify } from '@/questions/unified';
import { questionStem } from './engine/display';
import { say } from './result/texts';

/** What results and the error book show of a mistake. */
type Mistake = { q: string; mine: string; right: string; analysis: string; opts?: string[] };

declare global {
  interface Window {
    KorvaMistakes?: {
      /** Brings the papers of those mistakes that are in another language, and says whether there were any. */
      fetch(mistakes: { id?: string; q: string }[]): Promise<boolean>;
      /** The mistake in the reader's language, as far as its paper is there. */
      tell<M extends Mistake>(mistake: M, id?: string): M;
    };
  }
}

/** Brings the short papers, and begins the registry anew. */
const registryScript = '/learn/exam-papers-hsk1-hsk2.js';

const questionOf = (id = '') => window.ExamPapersV2?.questions?.[id];

/** The script that brings a question, by its id. */
export function scriptOf(id = ''): string | undefined {
  const [, level, code, number] = id.match(/^hsk(\d)_(?:(\d\w+)_[lrw]_\d+|[lrw]_p\d_(\d{3}))$/) ?? [];
  if (code) return `/learn/papers/hsk${level}_${code}.js`;
  if (!number) return undefined;
  return Number(number) > 100 ? registryScript : `/learn/hsk${level}-full-paper.js`;
}

export async function fetchPapers(mistakes: { id?: string; q: string }[]): Promise<boolean> {
  // The title of a question names its section.
  const sections = [say('secListening'), say('secReading'), say('secWriting')];
  const foreign = mistakes.filter(
    ({ id, q }) => !questionOf(id) && !sections.some((name) => q.includes(name)),
  );
  const scripts = foreign.flatMap(({ id }) => scriptOf(id) ?? []);
  if (!scripts.length) return false;
  if (!window.ExamPapersV2) scripts.unshift(registryScript);
  await Promise.allSettled([...new Set(scripts)].map((src) => loadScript(src, { async: false })));
  return true;
}

export function tell<M extends Mistake>(mistake: M, id?: string): M {
  const question = questionOf(id);
  if (!question) return mistake;
  const { q, mine, right, analysis, opts } = mistake;
  const unified = unify(question, 'hsk', '', currentLocale());
  const icon = q.match(/^\p{Extended_Pictographic}\uFE0F?(?= {2})/u)?.[0];
  /** A chosen option begins with its letter, and a missing answer with a bracket. */
  const answer = (text: string) => {
    const letter = text.match(/^[A-F](?=\.|$)/)?.[0];
    if (letter) return answerInWords(unified, letter);
    return /^[(（]/.test(text) ? say('noAnswer') : text;
  };
  return {
    ...mistake,
    q: questionStem(question, icon),
    mine: answer(mine),
    right: answer(right),
    analysis: localised(question.scoring.explanation) || analysis,
    opts: opts?.length ? unified.options.map(({ content }) => content) : opts,
  };
}
