/**
 * How a sample paper is written: what a writer decides, and nothing that the build can add. Sections and their parts follow
 * each other as in the exam; `level-1.ts` shows every kind of question. What makes a good question stands in
 * `src/questions/paper-format.ts` and holds here, but for one thing: a dialogue, whose lines begin with 男： or 女：, is read
 * by two voices, so that one may ask what the man or the woman does.
 */
import type { Explanation, Meaning } from '@/questions/paper-format';
import type { PictureName } from '@/questions/pictures';

/** What one hears, a turn each line, or what one reads. */
type Told = { say: string | string[]; read?: undefined } | { read: string; say?: undefined };

/** Does the picture fit? */
type Judged = { picture: PictureName; fits: boolean; ask?: undefined; answer?: undefined; wrong?: undefined };

/** Without `ask`, one fills the blank, written ____, or finds the reply. */
type Chosen = { ask?: string; answer: string; wrong: string[]; picture?: undefined; fits?: undefined };

export type SampleEntry = Told & (Judged | Chosen) & { meaning: Meaning; why: Explanation };

/** From level 3 on, one also writes, and chooses what is right. */
export type SampleSource = {
  listening: SampleEntry[][];
  reading: SampleEntry[][];
  writing?: SampleEntry[][];
};
