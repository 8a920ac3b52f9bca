import type { StudyDayFigures } from './study-stats';

const percentOf = (amount: number, whole: number) => Math.min(100, Math.round((100 * amount) / whole));

/**
 * How far the learner is in a level, out of the kept study record. Words count first; who has too few for one percent sees
 * the right answers instead, and never less than 1 % once started.
 */
export function levelProgress(record: Record<string, unknown>, level: string) {
  let questions = 0;
  let right = 0;
  let words = 0;
  for (const day of Object.values(record) as (Record<string, Bucket> | null)[]) {
    const bucket = day?.[level];
    questions += bucket?.q || 0;
    right += bucket?.ok ?? bucket?.q ?? 0;
    words += Object.keys(bucket?.words ?? {}).length;
  }
  const started = questions > 0 || words > 0;
  const percent = percentOf(words, level === '1' ? 300 : 500) || percentOf(right, 20) || 1;
  return { started, percent: started ? percent : 0 };
}

type Bucket = { q?: number; ok?: number; words?: Record<string, 1> } | null | undefined;

/** The three goals of a day: questions, words, minutes. */
export function dailyPlan({ questions, words }: StudyDayFigures, minutes: number) {
  const rows = [
    { name: 'q', amount: questions, goal: 20 },
    { name: 'w', amount: words, goal: 5 },
    { name: 'm', amount: minutes, goal: 10 },
  ];
  return rows.map(({ name, amount, goal }) => ({
    name,
    value: `${Math.min(amount, goal)} / ${goal}`,
    percent: percentOf(amount, goal),
    done: amount >= goal,
  }));
}
