/** What the catalogue says of lessons and levels. */
import { s } from '@/lib/french';
import type { LessonEntry, LessonIndex, LessonLevel } from '../lesson';
import type { LessonSummary } from '../progress';

export type LessonState = 'coming' | 'locked' | 'done' | 'demo' | 'open';
type Summaries = Record<string, LessonSummary>;

/**
 * `opens` goes with the state, and the states that don't open carry a `why` for the learner.
 */
export const states: Record<LessonState, { label: string; sign: string; opens: boolean; why?: string }> = {
  coming: {
    label: 'À venir',
    sign: '⏳',
    opens: false,
    why: 'Leçon à venir : son contenu est en préparation.',
  },
  locked: {
    label: 'Verrouillée',
    sign: '🔒',
    opens: false,
    why: 'Leçon verrouillée : réussis d’abord l’examen de la leçon précédente.',
  },
  done: { label: 'Validée', sign: '★', opens: true },
  demo: { label: 'Démo', sign: '🧪', opens: true },
  open: { label: 'Disponible', sign: '▶', opens: true },
};

const isThere = ({ status }: LessonEntry) => status === 'available' || status === 'demo';

/**
 * The first case that fits wins, so the order matters: a passed lesson still counts as locked
 * while the one it requires isn't passed, and as coming if its status is neither available nor
 * demo.
 */
export function stateOf(entry: LessonEntry, done: Summaries): LessonState {
  if (!isThere(entry)) return 'coming';
  const { requires, formerly = '' } = entry;
  // A pass recorded under the `formerly` id counts as well as one under `requires`. An entry that
  // requires nothing is never locked.
  if (requires && !done[requires]?.passed && !done[formerly]?.passed) return 'locked';
  if (done[entry.id]?.passed) return 'done';
  return entry.status === 'demo' ? 'demo' : 'open';
}

/** The lesson to do now: the one that the learner is in, or the first that is open and not passed. Who is beyond the course has none. */
export function lessonToDo(levels: LessonLevel[], done: Summaries, here: string): LessonEntry | undefined {
  if (!here) return undefined;
  const open = levels
    .flatMap(({ lessons = [] }) => lessons)
    .filter((entry) => stateOf(entry, done) === 'open');
  // If the lesson the learner is in is passed, locked or a demo, it isn't in `open`, and the first
  // open one in course order is taken; with none open the result is undefined.
  return open.find(({ id }) => id === here) ?? open[0];
}

/** The level to show first: the learner's own. */
export const levelOf = ({ levels, default_level }: LessonIndex, own: string): string =>
  levels.find(({ level }) => level.charAt(0) === own.charAt(0))?.level ?? default_level;

export type Counts = { available: number; demo: number; coming: number };

function countsOf(levels: LessonLevel[]): Counts {
  const all = levels.flatMap(({ lessons = [] }) => lessons);
  const demo = all.filter(({ status }) => status === 'demo').length;
  const there = all.filter(isThere).length;
  // `there` includes demos, hence the subtraction: of 10 entries with 6 available and 1 demo,
  // `there` is 7, which gives 6, 1 and 3.
  return { available: there - demo, demo, coming: all.length - there };
}

export const totals = (levels: LessonLevel[]): string[] => {
  const { available, demo, coming } = countsOf(levels);
  return [
    `📚 ${available} leçon${s(available)} disponible${s(available)}`,
    `🧪 ${demo} démo`,
    `🗓️ ${coming} à venir`,
    `🎯 ${levels.length} niveaux`,
  ];
};

export function tabNote(level: LessonLevel): string {
  const { available, demo } = countsOf([level]);
  const there = available + demo;
  return there ? `${there} leçon${s(there)}` : 'à venir';
}

/**
 * Empty when no number of lessons is planned, which callers use to fall back on other text. The
 * words per lesson are added only if known: 20 and 15 give « 20 leçons prévues de 15 mots ».
 */
function planOf({ lessons_planned: planned, words_per_lesson: words }: LessonLevel): string {
  return planned ? `${planned} leçons prévues${words ? ` de ${words} mots` : ''}` : '';
}

export function levelInfo(level: LessonLevel): string {
  const { available, demo } = countsOf([level]);
  // A count of 0 is dropped by the filter just as an empty plan is, so « 0 démo » is never shown.
  const parts = [
    planOf(level),
    available && `${available} disponible${s(available)}`,
    demo && `${demo} démo`,
  ].filter(Boolean);
  return parts.join(' · ') || 'à venir';
}

/** One card for everything of a level that is still to come. */
export function comingCard(level: LessonLevel): { heading: string; line: string } {
  const { coming } = countsOf([level]);
  // The heading stays empty when lessons are planned but none is listed as coming; the plan in
  // `line` then speaks for itself.
  const heading = coming
    ? `${coming} leçon${s(coming)} à venir`
    : level.lessons_planned
      ? ''
      : 'D’autres leçons à venir';
  return {
    heading,
    line: planOf(level) || 'Le nombre de leçons de ce niveau n’est pas encore fixé.',
  };
}

/** What a level shows: among all levels only what can be opened, by itself every lesson. */
export function cardsOf(level: LessonLevel, alone: boolean): { lessons: LessonEntry[]; more: boolean } {
  const lessons = level.lessons ?? [];
  const { coming } = countsOf([level]);
  // `more` asks for the card of what is to come. By itself, a level shows its coming lessons one
  // by one, so the card is left for a level that has lessons, none of them coming, and no plan.
  // Among all levels it is missing only where lessons are listed, none is coming and a number is
  // planned.
  return alone
    ? { lessons, more: !coming && !level.lessons_planned && lessons.length > 0 }
    : { lessons: lessons.filter(isThere), more: coming > 0 || !lessons.length || !level.lessons_planned };
}
