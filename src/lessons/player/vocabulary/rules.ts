/** How far a learner is with the words of a lesson, and what is to be done now. */
import type { LessonSession, LessonWord } from '../../lesson';
import type { LessonProgress, SessionProgress } from '../../progress';
import { PASS, sessionOf } from '../rules';

/** What a search looks through. */
export const searchKey = (...texts: string[]): string => texts.join(' ').toLowerCase();

/** The id of an official word or point as learners read it: hsk1-00147 is “HSK 1, n° 147”. */
export const officialNumber = (id: string): string =>
  id.replace(/^hsk(\d)-(?:grammar-g)?0*(\d+)$/, 'HSK $1, n°\u00a0$2');

/** The session in whose record a word counts as seen. */
export const homeOf = (word: LessonWord, current?: LessonSession): string => word.sid ?? current?.id ?? 'S1';

export const isSeen = (word: LessonWord, progress: LessonProgress, current?: LessonSession): boolean =>
  [word.sid, current?.id].some((id) => id && sessionOf(progress, id)?.seen[word.hanzi]);

const percent = (share: number) => Math.round(100 * share);

export type SessionCard = { value: number | null; words: string; info: string; done: boolean };

/** What the card of a session says: how many of its words were seen, or how well its training went. */
export function sessionCard(
  { synth, words }: LessonSession,
  mode: 'mots' | 'vocab',
  { seen, best = 0, runs = 0 }: SessionProgress,
  points: number,
): SessionCard {
  const count = words.filter(({ hanzi }) => seen[hanzi]).length;
  const listsWords = mode === 'mots';
  const value = !listsWords
    ? percent(Math.min(1, best / PASS))
    : synth
      ? null
      : percent(count / (words.length || 1));
  return {
    value,
    words: synth
      ? `Révision mélangée : ${words.length} mots · ${points} points`
      : listsWords
        ? words.map(({ hanzi }) => hanzi).join(' · ')
        : 'Entraînement : sens, pinyin, phrase à trous.',
    info: listsWords
      ? `${count} / ${words.length} fiches vues`
      : runs
        ? `Meilleur score ${percent(best)} %`
        : 'Pas encore d’entraînement',
    done: value !== null && value >= 100,
  };
}

/**
 * Each session first shows its words, then asks them. What went badly comes again once all words are known; then the next step
 * waits.
 */
export type Now =
  | { kind: 'word'; word: LessonWord; session: LessonSession }
  | { kind: 'train'; session: LessonSession }
  | { kind: 'done' };

export function nowOf(sessions: LessonSession[], progress: LessonProgress): Now {
  const ordinary = sessions.filter(({ synth }) => !synth);
  for (const session of ordinary) {
    const word = session.words.find((one) => !isSeen(one, progress, session));
    if (word) return { kind: 'word', word, session };
    if (!sessionOf(progress, session.id)?.runs) return { kind: 'train', session };
  }
  const weak = ordinary.find(({ id }) => (sessionOf(progress, id)?.best ?? 0) < PASS);
  return weak ? { kind: 'train', session: weak } : { kind: 'done' };
}
