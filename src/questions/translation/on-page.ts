/** The judge of translations, for pages. */
import en from 'everyday:en';
import fr from 'everyday:fr';
import zh from 'everyday:zh';
import { createJudge, type Translated } from './judge';

export const judgeTranslation = createJudge({ fr, en, zh });

export const isTranslation = (item: Translated, answer: string): boolean =>
  judgeTranslation(item, answer).isRight;
