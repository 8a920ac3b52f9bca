/** The judge of translations, for pages. */
import en from 'everyday:en';
import fr from 'everyday:fr';
import zh from 'everyday:zh';
import { createJudge, type Translated } from './judge';

export const judgeTranslation = createJudge({ fr, en, zh });

export const isTranslation = (item: Translated, answer: string): boolean =>
  judgeTranslation(item, answer).isRight;

// The first verdict takes a phone long, so one is reached before anybody waits for it.
globalThis.requestIdleCallback?.(() => {
  for (const correct of ['我不在家。', 'Je ne suis pas chez moi.', 'I’m not at home.'])
    judgeTranslation({ correct, grading: { keywords: [], isWhole: true } }, correct);
});
