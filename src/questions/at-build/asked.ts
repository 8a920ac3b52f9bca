import { runInNewContext } from 'node:vm';
import type { ExamPapers } from '../record';
import { unify } from '../unified';
import { askedAs, guessing } from './guesses';

/** The questions of the script of a paper as learners see them, to be guessed at. */
export const papers = guessing((content) => {
  const window: { ExamPapersV2?: ExamPapers } = {};
  runInNewContext(content, { window, console: { log: () => undefined } });
  return Object.values(window.ExamPapersV2!.questions).flatMap((question) =>
    (['fr', 'en'] as const).flatMap((locale) => {
      const unified = unify(question, '', '', locale);
      const [level] = question.id.split('_');
      // Whoever guesses its first piece hasn't put a sentence in order.
      if (unified.responseMode === 'order') return [];
      return askedAs(`papers for ${locale}, ${level}, ${unified.type}`, unified);
    }),
  );
});
