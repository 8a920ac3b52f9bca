/** The steps of a lesson, and how far a learner is in them. */
import bookA from 'icon:lucide/book-a';
import bookOpen from 'icon:lucide/book-open';
import graduationCap from 'icon:lucide/graduation-cap';
import music from 'icon:lucide/music';
import target from 'icon:lucide/target';
import type { LessonRecord } from '../lesson';
import type { LessonProgress, SessionProgress } from '../progress';
import type { Step, StepKey } from './contract';

/** The pass marks: a fraction for questions, a percentage for reading aloud. */
export const PASS = 0.8;
export const READ_PASS = 70;
export const DEFAULT_ID = 'lecon-1';

export const STEPS: readonly Step[] = [
  { k: 'lex', t: 'Vocabulaire', zh: '词语', d: 'Découvrir les mots et les entendre', ic: bookA },
  { k: 'texte', t: 'Texte', zh: '课文', d: 'Écouter, lire et comprendre', ic: bookOpen },
  { k: 'chanson', t: 'Chanson', zh: '歌曲', d: 'Chanter pour retenir', ic: music },
  { k: 'exos', t: 'Exercices', zh: '练习', d: 'Réviser les mots dans leur contexte', ic: target },
  { k: 'exam', t: 'Examen', zh: '考试', d: 'Valider la leçon et ouvrir la suivante', ic: graduationCap },
];

/** The step that a name in an address or on a button means. */
export const stepOf = (name: string): Step | undefined =>
  STEPS.find(({ k }) => k === (name === 'mots' || name === 'vocab' ? 'lex' : name));

/** A pass mark from a lesson's file, kept within reason; a missing one or 0 leaves the usual one. */
export function clampedPass(threshold: unknown): number {
  if (!threshold) return PASS;
  const mark = Number(threshold);
  return Number.isNaN(mark) ? PASS : Math.min(1, Math.max(0.3, mark));
}

export const sessionOf = (progress: LessonProgress, id: string): SessionProgress | undefined =>
  progress[id as `S${string}`];

/** The share of each step that is done, in percent. */
export function stepPct(step: string, lesson: LessonRecord, progress: LessonProgress): number {
  const towards = (best = 0) => Math.min(1, best / PASS);
  switch (step as StepKey) {
    case 'lex': {
      const sessions = lesson.sessions.filter(({ synth }) => !synth);
      const seen = sessions.flatMap(({ id, words }) =>
        words.filter(({ hanzi }) => sessionOf(progress, id)?.seen[hanzi]),
      ).length;
      const trained = sessions.reduce((sum, { id }) => sum + towards(sessionOf(progress, id)?.best), 0);
      const share = seen / (lesson.words.length || 1) + trained / (sessions.length || 1);
      return Math.round((100 * share) / 2);
    }
    case 'texte':
    case 'chanson':
      return progress._steps?.[step as 'texte' | 'chanson'] ? 100 : 0;
    case 'exos':
      return Math.round(100 * towards(progress._ctx?.best));
    case 'exam': {
      const { passed, best = 0 } = progress._exam ?? {};
      return passed ? 100 : Math.min(99, Math.round((100 * best) / clampedPass(lesson.exam.pass_threshold)));
    }
    default:
      return 0;
  }
}
