import type { Part, Questions } from '../contract';

export const questions: Part<Questions> = () => {
  const ctxSources = () => ({ sents: [], turns: [], lyrics: [], questions: [], demo: false });
  return {
    distract: () => [],
    wordQ: () => undefined,
    grammarQ: () => undefined,
    buildQuiz: () => [],
    ctxSources,
    buildCtxItems: () => ({ items: [], sources: ctxSources() }),
    textWords: () => [],
  };
};
