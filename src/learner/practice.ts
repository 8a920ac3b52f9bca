import { dayKey } from '@/lib/day';

export type DayInput = Date | number | string;

/** A day as text; what names no day gives the empty text. */
export function isoDate(value?: unknown): string {
  if (!value) return '';
  if (typeof value === 'string' && /^\d{4}-\d{2}-\d{2}$/.test(value)) return value;
  const date = new Date(value as DayInput);
  return Number.isNaN(date.getTime()) ? '' : dayKey(date);
}

export type PracticeInput = {
  /** One record per key; by default one per level and day. */
  ref_key?: string;
  level?: number | string;
  day?: DayInput;
  date?: DayInput;
  /** 0 to 100. */
  progress?: number;
  duration_sec?: number;
  questions?: number;
  correct?: number;
  points?: number;
  cats?: unknown;
};

/** A practice as the device keeps it; `payload` is its row in the account. */
export function practiceCopy(input: PracticeInput) {
  const day = isoDate(input.day || input.date || new Date());
  const level = input.level || 1;
  const duration_sec = input.duration_sec || 0;
  const ref_key = input.ref_key || `quick-l${level}-${day}`;
  const payload = {
    record_type: 'practice',
    ref_key,
    progress: Math.min(100, Math.max(0, Number(input.progress ?? 0) || 0)),
    duration_sec,
    payload: {
      questions: input.questions || 0,
      correct: input.correct || 0,
      points: input.points || 0,
      level,
      cats: input.cats,
      duration_sec,
      day,
    },
  };
  return { ref_key, payload, saved_at: new Date().toISOString() };
}
